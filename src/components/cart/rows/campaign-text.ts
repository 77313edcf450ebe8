import type {CampaignFigures, CartCampaign, Figure} from '@/api/trade/cart-campaigns'
import {ACTIVITY_KEY_TYPE, GIFT_SEND_TYPE} from '@/constants/campaign'
import type {MessageId} from '@/locales/zh-cn'
import {discountFigure, t} from '@/services/intl'
import {formatThreshold} from '@/utils/price'

/** The part of a text's id after "common.activityText.". */
type Text = MessageId extends infer Id ? (Id extends `common.activityText.${infer Name}` ? Name : never) : never

/** The texts for a threshold in yuan, and for one in pieces. */
interface Texts {
  fee?: Text
  quantity: Text
}

interface Kind {
  /** The benefit is an amount in yuan, not a number of pieces or coupons. */
  isMoney?: true
  unmet: Texts
  /** The texts for a benefit that repeats with every further threshold. */
  unmetCycle?: Texts
  met: Texts
  noThreshold?: Text
  /** The texts for the next threshold, shown after one that is met. */
  more: {both?: Text; fee?: Text; quantity: Text}
}

const kinds: Partial<Record<string, Kind>> = {
  [ACTIVITY_KEY_TYPE.deduction]: {
    isMoney: true,
    unmet: {fee: 'deductionFeeNotSatisfied', quantity: 'deductionQuantityNotSatisfied'},
    unmetCycle: {fee: 'deductionPerFeeNotSatisfied', quantity: 'deductionPerQuantityNotSatisfied'},
    met: {fee: 'deductionFeeSatisfied', quantity: 'deductionQuantitySatisfied'},
    noThreshold: 'deductionAnySatisfied',
    more: {both: 'deductionMoreFeeAndQuantity', fee: 'deductionMoreFee', quantity: 'deductionMoreQuantity'},
  },
  [ACTIVITY_KEY_TYPE.percent]: {
    isMoney: true,
    unmet: {fee: 'percentFeeNotSatisfied', quantity: 'percentQuantityNotSatisfied'},
    met: {fee: 'percentFeeSatisfied', quantity: 'percentQuantitySatisfied'},
    noThreshold: 'deductionAnySatisfied',
    more: {both: 'percentMoreFeeAndQuantity', fee: 'percentMoreFee', quantity: 'percentMoreQuantity'},
  },
  [ACTIVITY_KEY_TYPE.exchange]: {
    unmet: {fee: 'exchangeFeeNotSatisfied', quantity: 'exchangeQtyNotSatisfied'},
    unmetCycle: {fee: 'exchangePerFeeNotSatisfied', quantity: 'exchangePerQtyNotSatisfied'},
    met: {fee: 'exchangeFeeSatisfied', quantity: 'exchangeQtySatisfied'},
    noThreshold: 'anyExchangeQtySatisfied',
    more: {both: 'exchangeMoreFeeAndQuantity', fee: 'exchangeMoreFee', quantity: 'exchangeMoreQuantity'},
  },
  [ACTIVITY_KEY_TYPE.freeGift]: {
    unmet: {fee: 'freeGiftFeeNotSatisfied', quantity: 'freeGiftQtyNotSatisfied'},
    met: {fee: 'freeGiftFeeSatisfied', quantity: 'freeGiftQtySatisfied'},
    noThreshold: 'anyGiftQtySatisfied',
    more: {both: 'freeGiftMoreFeeAndQuantity', fee: 'freeGiftMoreFee', quantity: 'freeGiftMoreQuantity'},
  },
  [ACTIVITY_KEY_TYPE.fullRebate]: {
    unmet: {fee: 'fullRebateFeeNotSatisfied', quantity: 'fullRebateQuantityNotSatisfied'},
    met: {fee: 'fullRebateFeeSatisfied', quantity: 'fullRebateQuantitySatisfied'},
    noThreshold: 'anyFullRebateSatisfied',
    more: {both: 'fullRebateMoreFeeAndQuantity', fee: 'fullRebateMoreFee', quantity: 'fullRebateMoreQuantity'},
  },
  [ACTIVITY_KEY_TYPE.composeFixedPrice]: {
    isMoney: true,
    unmet: {quantity: 'composeFixedPriceNotSatisfied'},
    met: {quantity: 'composeSatisfied'},
    more: {quantity: 'composeFixedPriceExchangeMoreQuantity'},
  },
  [ACTIVITY_KEY_TYPE.composeFixedDiscount]: {
    isMoney: true,
    unmet: {quantity: 'composeFixedPriceNotSatisfied'},
    met: {quantity: 'composeSatisfied'},
    more: {
      both: 'composeFixedPriceExchangeMoreFeeAndQuantity',
      fee: 'composeFixedPriceExchangeMoreFee',
      quantity: 'composeFixedPriceExchangeMoreQuantity',
    },
  },
}

const wholeCount = (figure: Figure) => (figure == null ? '' : Math.trunc(figure))

/**
 * Describes a campaign's threshold, its benefit, and what the next threshold brings. `selected` is the number of its
 * gifts or exchange goods in the cart. The result is empty for kinds without texts.
 */
export function campaignText(
  {satisfied: isMet = false, display, giftSendType}: Pick<CartCampaign, 'satisfied' | 'display' | 'giftSendType'>,
  selected = 0,
) {
  const kind = kinds[display?.key ?? '']
  if (!kind) return ''
  const figures = display?.details ?? {}

  const say = (name: Text, benefit?: Figure) => {
    const gain = kind.isMoney ? formatThreshold(benefit) : wholeCount(benefit)
    return t(`common.activityText.${name}`, {
      fee: formatThreshold(figures.fee),
      quantity: figures.quantity,
      needFee: formatThreshold(figures.needFee),
      needQuantity: wholeCount(figures.needQuantity),
      nextDiscountRatio: discountFigure(figures.nextDiscountRatio),
      selected,
      // The texts use several names for the benefit.
      discount: gain,
      nextDiscount: gain,
      limit: gain,
      fullRebateCouponsQuantity: gain,
    })
  }
  const picksGifts = display?.key === ACTIVITY_KEY_TYPE.freeGift && giftSendType === GIFT_SEND_TYPE.customerChoose
  const chosen = isMet && picksGifts ? say('freeGiftChooses') : ''

  const hasFee = !!(figures.fee || figures.needFee)
  const hasQuantity = !!figures.quantity
  // A reduction without a threshold applies at once, even if `satisfied` is false.
  if (kind.noThreshold && !hasFee && !hasQuantity && (isMet || kind.isMoney))
    return say(kind.noThreshold, figures.discount) + chosen

  const texts = isMet ? kind.met : (figures.useMode === 'CYCLE' && kind.unmetCycle) || kind.unmet
  // A combination has the same price before and after it is complete.
  const benefit = isMet || !kind.noThreshold ? figures.discount : figures.nextDiscount
  const byFee = hasFee && texts.fee
  const text = say(byFee || texts.quantity, benefit)
  const whole = byFee && hasQuantity ? insertSecond(text, say('andQuantity')) : text
  if (!isMet) return whole
  const next = nextOf(kind, figures)
  return whole + chosen + (next ? say(next, figures.nextDiscount) : '')
}

/** Adds the second threshold: "满100元，减10元" becomes "满100元，且满2件，减10元". */
const insertSecond = (text: string, clause: string) => text.replace(/，|, /, (comma) => clause + comma)

function nextOf({more}: Kind, {nextDiscount, needFee, needQuantity}: CampaignFigures) {
  if (!nextDiscount) return undefined
  const quantity = wholeCount(needQuantity)
  return (needFee && quantity && more.both) || (needFee && more.fee) || (quantity && more.quantity) || undefined
}
