/*
 * Styles the row of a record, including the colours of its amount.
 */
import {createStyle} from '@/utils/style'

/**
 * `green`, `red` and `grey` are looked up by the row's `tone`, so their names must match its
 * values. The reason shrinks and the amount doesn't, so a long reason is cut before the number is.
 */
export const styles = createStyle({
  row: {
    justifyContent: 'center',
    gap: 4,
    minHeight: 70,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: '$colorBorder',
    backgroundColor: '$white',
  },
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12},
  reason: {flexShrink: 1, maxWidth: '70%', fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorText'},
  amount: {flexShrink: 0, fontSize: 16, lineHeight: 22, fontWeight: '500', fontVariant: ['tabular-nums']},
  green: {color: '$colorTextGreen'},
  red: {color: '$colorTextRed'},
  grey: {color: '$colorTextSecondary'},
  detail: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
})
