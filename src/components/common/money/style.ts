/*
 * Digits are equally wide, so amounts in a column line up.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  amount: {color: '$colorTextRed', fontVariant: ['tabular-nums']},
  whole: {fontWeight: '600'},
})
