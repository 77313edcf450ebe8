/*
 * The margin of -11 cancels the padding of 11, so the press area grows but the layout doesn't.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  button: {padding: 11, margin: -11},
  icon: {color: '$colorTextSecondary'},
})
