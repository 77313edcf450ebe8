/*
 * Holds the looks of the four tag types. Normal and capsule share one box and one text, and differ
 * in the radius alone. The ribbon's text lies over its icon without taking up room, so the icon
 * gives that box its size. The banner has no `alignSelf`, so a parent can stretch it to its full
 * width.
 */
import {createSheet} from '@/kit/theme'

/**
 * `as const` keeps the literal types. As plain strings, these values would be refused by
 * `createSheet`.
 */
const wrapper = {
  alignSelf: 'flex-start',
  maxWidth: '100%',
  height: '$tag_normal_wrap_height',
  paddingHorizontal: '$tag_normal_wrap_padding_horizontal',
  borderRadius: '$tag_normal_wrap_border_radius',
  backgroundColor: '$tag_normal_wrap_bg_color',
} as const

/**
 * The line is as high as the box, which centres a single line from top to bottom.
 */
const text = {
  fontSize: '$tag_normal_text_font_size',
  lineHeight: '$tag_normal_wrap_height',
  color: '$color_link',
  textAlign: 'center',
} as const

// The component picks the box and the text of each type by their names.
export const styles = createSheet({
  normalWrapper: wrapper,
  normalText: text,

  capsuleWrapper: {...wrapper, borderRadius: '$tag_normal_wrap_height'},
  capsuleText: text,

  subscriptWrapper: {position: 'relative'},
  subscriptText: {
    position: 'absolute',
    top: 0,
    left: 6,
    width: 28,
    fontSize: 10,
    lineHeight: 16,
    color: '#fff',
    textAlign: 'center',
  },

  bannerWrapper: {
    height: '$tag_banner_wrap_height',
    paddingHorizontal: '$tag_banner_wrap_padding_horizontal',
    backgroundColor: '$tag_banner_wrap_bg_color',
  },
  bannerText: {
    fontSize: '$tag_banner_text_font_size',
    lineHeight: '$tag_banner_wrap_height',
    color: '$tag_banner_text_color',
    textAlign: 'center',
  },
})
