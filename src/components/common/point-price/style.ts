/*
 * Aligns amounts and units of different sizes on their baseline, and wraps them if space runs out.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline'},
  unit: {marginHorizontal: 1, color: '$gray'},
  amount: {fontWeight: '600', color: '$colorTextRed', fontVariant: ['tabular-nums']},
})
