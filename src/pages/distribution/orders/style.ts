/*
 * Styles the order card. The small secondary text is one object that both the attributes and the
 * quantity spread, so a change there reaches both.
 */
import {createStyle} from '@/utils/style'

const note = {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'} as const

/**
 * The foot wraps when the buyer and the reward don't fit side by side. The reward then grows over
 * its own line, and only so does its right alignment still reach the card's edge. In the goods,
 * the name takes the free width and leaves the price its own.
 */
export const styles = createStyle({
  goods: {flexDirection: 'row', gap: 8},
  facts: {flex: 1, gap: 4},
  pair: {flexDirection: 'row', gap: 12},
  name: {flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: '$colorText'},
  attributes: {...note, flex: 1},
  note: {...note, fontVariant: ['tabular-nums']},

  summary: {fontSize: 13, lineHeight: 20, textAlign: 'right', color: '$colorText', fontVariant: ['tabular-nums']},

  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingTop: 12,
    borderTopWidth: 0.5,
    borderTopColor: '$colorBorder',
  },
  buyer: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8},
  buyerName: {flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},
  reward: {
    flexGrow: 1,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'right',
    color: '$colorText',
    fontVariant: ['tabular-nums'],
  },
})
