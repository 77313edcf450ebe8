/*
 * Styles for a centred picture, 136 by 136, with its caption, and for a profile text.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  code: {alignSelf: 'center', alignItems: 'center', gap: 8},
  picture: {width: 136, height: 136},
  caption: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  profile: {fontSize: 14, lineHeight: 22, color: '$colorTextSecondary'},
})
