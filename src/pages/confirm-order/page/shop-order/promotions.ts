import type {CalculatedLine, CalculatedOrder, MatchedBenefit} from '@/api/trade/checkout'
import {campaignText} from '@/components/cart/rows/campaign-text'
import {ACTIVITY_KEY_TYPE, GIFT_SEND_TYPE} from '@/constants/campaign'

/** Groups a shop's lines by promotion, followed by those without any. Each line shows only once. */
export function groupLines({renderTradeOrderLineRspVOList, shopBenefitGroupList}: CalculatedOrder) {
  const lines = renderTradeOrderLineRspVOList ?? []
  const placed = new Set<CalculatedLine>()
  const take = (keys?: (number | string)[] | null) =>
    (keys ?? []).flatMap((key) => {
      const line = lines.find((one) => String(one.uniqueKey) === String(key) && !placed.has(one))
      if (!line) return []
      placed.add(line)
      return line
    })
  const groups = (shopBenefitGroupList ?? []).map((group) => ({
    benefit: group.matchedShopBenefit,
    selected: group.giftSelectedQty ?? 0,
    lines: take(group.tradeOrderLineSet),
    gifts: take(group.giftTradeOrderLineSet),
  }))
  return {groups, others: lines.filter((line) => !placed.has(line))}
}

/** Tells what a promotion gives this order. Only the cart tells what more goods would bring. */
export function benefitText({satisfied, playDescription, display, giftSendType}: MatchedBenefit, selected = 0) {
  if (!satisfied) return playDescription ?? ''
  const {key, details} = display ?? {}
  if (key === ACTIVITY_KEY_TYPE.composeFixedDiscount) return ''
  const {fee, needFee, quantity, discount} = details ?? {}
  const isByFee = key !== ACTIVITY_KEY_TYPE.composeFixedPrice && !!(fee || needFee)
  const figures = isByFee ? {fee, needFee, discount} : {quantity, discount}
  return campaignText({satisfied, giftSendType, display: {key, details: figures}}, selected)
}

/** Tells whether a promotion does nothing for the order until the buyer chooses some of its goods in the cart. */
export const isInvitation = ({display, giftSendType}: MatchedBenefit, selected = 0) =>
  !selected && (display?.key === ACTIVITY_KEY_TYPE.exchange || giftSendType === GIFT_SEND_TYPE.customerChoose)

/** Tells whether the buyer may take more gifts. They are chosen in the cart. */
export function hasGiftsLeft({satisfied, display}: MatchedBenefit) {
  const {limitedQuantity: allowed, validGiftQuantity: taken} = display?.details ?? {}
  return !!satisfied && allowed != null && taken != null && taken < allowed
}
