/*
 * Holds the styles for the sheet, the amount and the notes of the application.
 */
import {createStyle} from '@/utils/style'

export const DIGIT_WIDTH = 10

/**
 * At its least height of 44, amountRow takes up only 32 in the layout, because of the two margins
 * of -6.
 */
export const styles = createStyle({
  sheet: {paddingHorizontal: '$pageMargin'},

  amountRow: {flexDirection: 'row', alignItems: 'center', minHeight: 44, marginVertical: -6},
  label: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},
  amount: {fontSize: 16, color: '$primaryDeep', fontVariant: ['tabular-nums']},
  field: {height: 44, padding: 0, textAlign: 'right'},
  note: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', textAlign: 'right'},
})
