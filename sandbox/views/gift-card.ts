/*
 * Shows a gift card as a benefit, with its face value and what is left on it, both in yuan.
 */
import {toYuan} from '../money'
import type {GiftCard} from '../records/trade'
import {balanceOf} from '../trade/balances'

export const cardView = (card: GiftCard) => ({
  id: card.id,
  benefitId: card.id,
  resourceId: card.number,
  activity: {id: 860, startAt: card.startAt, expiredAt: card.endAt, extra: {useRemark: card.useRemark}},
  display: {details: {discount: toYuan(card.value)}},
  available: toYuan(balanceOf(card)),
})
