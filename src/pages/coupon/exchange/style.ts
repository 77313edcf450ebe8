/*
 * Gives a button round ends, with a radius of half its height.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  button: {height: 44, marginTop: 24, marginHorizontal: '$pageMargin', borderRadius: 22},
  text: {fontSize: 16, lineHeight: 22, color: '$white'},
})
