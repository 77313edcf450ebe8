/*
 * Styles for an entry of the usage record.
 */
import {createStyle} from '@/utils/style'

/**
 * Only the order number may shrink, so a long one wraps and the amount stays whole. Digits of
 * equal width keep the amounts steady from row to row.
 */
export const styles = createStyle({
  row: {
    gap: 4,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: '$colorBorder',
    backgroundColor: '$white',
  },
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  order: {flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},
  amount: {flexShrink: 0, fontSize: 18, lineHeight: 24, color: '$primaryDeep', fontVariant: ['tabular-nums']},
  back: {fontSize: 12},
  detail: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
})
