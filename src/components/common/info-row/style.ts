import {createStyle} from '@/utils/style'

// Rows that can be pressed reach 6 points over their edges, to the middle of the gap between two rows.

export const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  fact: {alignItems: 'flex-start'},
  control: {minHeight: 44, paddingVertical: 6, marginVertical: -6},
  labels: {flexShrink: 1, maxWidth: '60%', marginRight: 4, gap: 2},
  onlyLabels: {flex: 1, gap: 2},
  values: {flex: 1, minWidth: '40%', alignItems: 'flex-end'},
  plain: {alignItems: 'stretch'},
  shortValue: {maxWidth: '40%'},
  text: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  quiet: {color: '$colorTextSecondary'},
  hint: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  value: {maxWidth: '100%', textAlign: 'right', fontVariant: ['tabular-nums']},
  copy: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 6,
    margin: -6,
    paddingRight: 12,
    marginRight: -12,
  },
  rule: {width: 1, height: 12, backgroundColor: '$colorBorder'},
  copyText: {fontSize: 13, lineHeight: 20, color: '$primaryDeep'},
})
