/*
 * Styles an amount; `tabular-nums` gives its digits one common width.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  fee: {color: '$colorTextRed', fontVariant: ['tabular-nums']},
  whole: {fontWeight: '600'},
})
