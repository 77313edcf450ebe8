/*
 * Lays out the exchange form in rows with text on the left and the control on the right, and the
 * rule in small print below.
 */
import {createStyle} from '@/utils/style'

/**
 * `flexShrink` lets long texts wrap before they push the control out. Tabular figures keep their
 * width when the balance changes.
 */
export const styles = createStyle({
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  label: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '500', color: '$colorText'},
  field: {minWidth: 56},
  balance: {marginBottom: -12, paddingVertical: 2, borderTopWidth: 1, borderTopColor: '$colorBorder'},
  detail: {
    flexShrink: 1,
    paddingVertical: 8,
    fontSize: 13,
    lineHeight: 18,
    color: '$colorTextSecondary',
    fontVariant: ['tabular-nums'],
  },
  all: {justifyContent: 'center', height: 44, paddingLeft: 12},
  allText: {fontSize: 13, lineHeight: 18, fontWeight: '500', color: '$primaryDeep'},
  rule: {
    marginTop: 12,
    marginHorizontal: 24,
    fontSize: 13,
    lineHeight: 18,
    color: '$colorTextSecondary',
  },
})
