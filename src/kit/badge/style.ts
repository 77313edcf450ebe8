/*
 * Holds the badge's styles and the named colours of its dot. The dot and the bubble share `mark`
 * and hang over the top right corner of the wrapper by their negative offsets.
 */
import {createSheet} from '@/kit/theme'

/**
 * The absolute position keeps the mark from moving or widening the children.
 */
const mark = {
  position: 'absolute',
  borderWidth: 1,
  borderStyle: 'solid',
  borderColor: '$badge_border_color',
  backgroundColor: '$badge_background_color',
} as const

export const styles = createSheet({
  wrapper: {flexDirection: 'row'},
  dot: {...mark, top: -4, right: -4, width: 8, height: 8, borderRadius: 4},
  textDom: {
    ...mark,
    top: -5,
    right: -11,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    minWidth: '$badge_height + 2', // The border takes 2 of the height.
    height: '$badge_height + 2',
    paddingHorizontal: 3,
    borderRadius: '$badge_border_radius',
  },
  domText: {
    fontSize: '$badge_font_size',
    lineHeight: '$badge_line_height',
    color: '$color_text_base_inverse',
  },
})

/**
 * A name that is missing here is used as a colour itself.
 */
export const dotColorMap: Record<string, string> = {
  red: '#DF3409',
  orange: '#FEAB00',
  blue: '#035BE3',
  green: '#34B37E',
}
