/*
 * Styles the income page and its cards, which share the caption style. A fact is half as wide as
 * its row, so the facts wrap two by two. Only a row gap is set, since a column gap would make two
 * halves too wide for one line.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  subtotal: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    minHeight: 32,
    paddingHorizontal: '$pageMargin',
  },

  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  reward: {flexShrink: 0},
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 8,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: '$colorBorder',
  },
  fact: {width: '50%'},
  caption: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  value: {fontSize: 12, lineHeight: 18, color: '$colorText', fontVariant: ['tabular-nums']},
  green: {color: '$colorTextGreen'},
})
