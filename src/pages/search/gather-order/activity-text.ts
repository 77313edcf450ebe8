/*
 * Turns a campaign's figures into one short line: what to add for the next benefit, or what the
 * cart has earned. The campaign's key picks an entry of texts, stateOf derives a state from the
 * figures, and both together pick a message. The benefit is then formatted as money, as a count or
 * as a rate and put into that message. Where a step finds nothing, the result is undefined, and
 * the caller shows no line.
 */
import type {CampaignFigures, CartCampaign, Figure} from '@/api/trade/cart-campaigns'
import {ACTIVITY_KEY_TYPE} from '@/constants/campaign'
import type {MessageId} from '@/locales/zh-cn'
import {discountFigure, t} from '@/services/intl'
import {formatThreshold} from '@/utils/price'

const money = (value: Figure) => (value == null ? '' : formatThreshold(value))
/**
 * Fractions are cut off, not rounded, so 2.9 gives "2". Zero gives "0", which is truthy, so a
 * benefit of 0 pieces still gets its message.
 */
const count = (value: Figure) => (value == null ? '' : String(Math.trunc(value)))

/**
 * How close the cart is to the campaign's threshold, which is an amount or a number of pieces. "any" means that there
 * is no threshold.
 */
type State = 'any' | 'fee' | 'quantity' | 'feeReached' | 'quantityReached'
/**
 * A campaign may leave out states. getActivityText returns undefined for those, as for a
 * percentage campaign that lacks a number of pieces.
 */
type Texts = Partial<Record<State, MessageId>>

/** `benefit` tells whether the campaign gives money, or a number of pieces or coupons. */
const texts: Partial<Record<string, Texts & {benefit: 'money' | 'count'}>> = {
  [ACTIVITY_KEY_TYPE.deduction]: {
    benefit: 'money',
    any: 'member.search.deductionAnySatisfied',
    fee: 'member.search.noSatisfiedDeductionFee',
    quantity: 'member.search.noSatisfiedDeductionQuantity',
    feeReached: 'member.search.satisfiedFee',
    quantityReached: 'member.search.satisfiedDeductionQuantity',
  },
  [ACTIVITY_KEY_TYPE.percent]: {
    benefit: 'money',
    any: 'member.search.deductionAnySatisfied',
    fee: 'member.search.noSatisfiedPercentFee',
    feeReached: 'member.search.satisfiedFee',
    quantityReached: 'member.search.satisfiedPercentQuantity',
  },
  [ACTIVITY_KEY_TYPE.exchange]: {
    benefit: 'count',
    fee: 'member.search.noSatisfiedExchangeFee',
    quantity: 'member.search.noSatisfiedExchangeQuantity',
    feeReached: 'member.search.satisfiedExchangeFee',
    quantityReached: 'member.search.satisfiedExchangeQuantity',
  },
  [ACTIVITY_KEY_TYPE.freeGift]: {
    benefit: 'count',
    any: 'member.search.anyGiftQtySatisfied',
    fee: 'member.search.noSatisfiedFreeGiftFee',
    quantity: 'member.search.noSatisfiedFreeGiftQuantity',
    feeReached: 'member.search.satisfiedFreeGiftFee',
    quantityReached: 'member.search.satisfiedFreeGiftQuantity',
  },
  [ACTIVITY_KEY_TYPE.fullRebate]: {
    benefit: 'count',
    fee: 'member.search.noSatisfiedFullRebateFee',
    quantity: 'member.search.noSatisfiedFullRebateQuantity',
    feeReached: 'member.search.satisfiedFullRebateFee',
    quantityReached: 'member.search.satisfiedFullRebateQuantity',
  },
  [ACTIVITY_KEY_TYPE.composeFixedPrice]: {
    benefit: 'money',
    fee: 'member.search.noSatisfiedFixedPriceFee',
    quantity: 'member.search.noSatisfiedFixedPriceQuantity',
    feeReached: 'member.search.satisfiedFixedPriceFee',
    quantityReached: 'member.search.satisfiedFixedPriceQuantity',
  },
}

/** These messages show a percentage instead of an amount. */
const discountTexts: MessageId[] = ['member.search.noSatisfiedPercentFee', 'member.search.satisfiedPercentQuantity']

function stateOf({fee, needFee, quantity, needQuantity}: CampaignFigures, isReached: boolean): State {
  // An amount goes before a number of pieces, and figures that are zero or missing don't count.
  // needQuantity is cut to whole pieces first, as it is for display, so 0.5 alone means "any".
  const counted = fee || needFee ? 'fee' : quantity || Math.trunc(needQuantity ?? 0) ? 'quantity' : 'any'
  return counted === 'any' || !isReached ? counted : `${counted}Reached`
}

/**
 * Tells what the cart still lacks for the campaign, or what it has earned. Undefined for unknown campaigns and missing
 * figures.
 */
export function getActivityText({satisfied, display}: Pick<CartCampaign, 'satisfied' | 'display'> = {}) {
  const details = display?.details ?? {}
  const kind = texts[display?.key ?? '']
  const state = stateOf(details, !!satisfied)
  const message = kind?.[state]
  if (!kind || !message) return undefined

  // Without a threshold the benefit is already earned, even if satisfied is false. So {discount:
  // 5} shows 5 and doesn't look for nextDiscount.
  const isReached = state === 'any' || !!satisfied
  const benefit = isReached ? details.discount : details.nextDiscount
  const rate = isReached ? details.discountRatio : details.nextDiscountRatio
  const gain = kind.benefit === 'count' ? count(benefit) : money(benefit)
  // A percentage campaign uses both forms: the rate while an amount is missing, but the money
  // saved once the amount is reached.
  const discount = discountTexts.includes(message) ? discountFigure(rate) : gain
  // Without the benefit, as in {needFee: 5}, the message would have a gap.
  if (!discount) return undefined
  return t(message, {
    fee: money(isReached ? details.fee : details.needFee),
    quantity: isReached ? (details.quantity ?? '') : count(details.needQuantity),
    discount,
  })
}
