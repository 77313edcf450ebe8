import {t} from '@/services/intl'
import {ordersOf} from '../../shared/goods'
import {amount} from '../amounts'
import type {Answered} from '../context'
import type {CheckoutParams} from '../params'
import {textsOf} from '../submit/texts'

/** What the order costs the buyer in points, money and gift cards. */
function priceOf({answer}: Answered, {isPointsMall}: CheckoutParams) {
  const {needPayAmt, actualNeedPayPoints} = answer.renderTradeContractRspVO ?? {}
  const points = isPointsMall && actualNeedPayPoints
  const cards = answer.priceInfo?.benefitDiscountFee
  return [
    points && t('itemDetail.distribution.order.point', {v: points}),
    (needPayAmt || !points) && amount(needPayAmt),
    cards && `${t('trade.preorder.table.cardLabel')} ${amount(cards)}`,
  ]
    .filter(Boolean)
    .join('\n')
}

/** The new price in words, if it isn't the one that the buyer has seen. An unknown price is no news. */
export function priceNews(shown: Answered, now: Answered, params: CheckoutParams) {
  const price = priceOf(now, params)
  if (now.answer.renderTradeContractRspVO?.needPayAmt == null || price === priceOf(shown, params)) return undefined
  const {label} = textsOf({orders: ordersOf(now.answer), params})
  return `${t('trade.preorder.table.changed', {what: t(label)})}\n${price}`
}
