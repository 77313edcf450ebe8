/*
 * Holds the styles of the loading indicator and its overlay. The entries for text direction and
 * theme are looked up by prop value, so their names must match the props.
 */
import {createSheet} from '@/kit/theme'

/**
 * The icon is drawn before the text, so `top` and `left` reverse the axis to put the text first.
 */
export const styles = createSheet({
  layer: {justifyContent: 'center', alignItems: 'center', backgroundColor: 'transparent'},
  wrapper: {justifyContent: 'center', alignItems: 'center'},
  toast: {
    pointerEvents: 'none',
    minWidth: 90,
    maxWidth: 248,
    minHeight: 90,
    padding: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, .7)',
  },
  covered: {opacity: 0},
  bottom: {flexDirection: 'column'},
  top: {flexDirection: 'column-reverse'},
  right: {flexDirection: 'row'},
  left: {flexDirection: 'row-reverse'},
  turning: {justifyContent: 'center', alignItems: 'center'},
  text: {margin: 4, textAlign: 'center'},
  largeText: {fontSize: 12, lineHeight: 16},
  normalText: {fontSize: 10, lineHeight: 14},
  default: {color: '$color_text_secondary'},
  reverse: {color: '#FFFFFF'},
})
