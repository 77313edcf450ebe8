import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // Each row draws a line above itself. The group cuts off the line of the first row.
  group: {paddingVertical: 0, gap: 0, overflow: 'hidden'},
  row: {minHeight: 56, marginVertical: 0, marginTop: -1, borderTopWidth: 1, borderTopColor: '$colorBorder'},

  hotline: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  label: {flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},
  number: {height: 44, flexDirection: 'row', alignItems: 'center', gap: 6},
  numberText: {fontSize: 14, lineHeight: 20, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  version: {paddingVertical: 8, fontSize: 13, lineHeight: 20, color: '$colorTextSecondary', textAlign: 'center'},
  phone: {color: '$primaryDeep'},
})
