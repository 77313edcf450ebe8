/*
 * Styles for the notice. Padding makes one line of the phone link 22 + 2 × 11 = 44 high to press,
 * and the negative margin cancels the extra space.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  picture: {width: 220, height: 220},
  phone: {paddingVertical: 11, marginVertical: -11},
  phoneText: {fontSize: 15, lineHeight: 22, color: '$gray', textAlign: 'center'},
})
