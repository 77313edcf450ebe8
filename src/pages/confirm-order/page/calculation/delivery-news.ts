import type {CalculatedOrder} from '@/api/trade/checkout'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import type {CheckoutCommonData} from '@/services/checkout'
import {t} from '@/services/intl'
import {errorModal} from '@/utils/dialogs'
import {ordersOf} from '../../shared/goods'
import type {Answered} from '../context'
import {describeSlot, isFree, isSameSlot, slotsOf, timeTexts} from '../delivery/time-slots'
import type {CheckoutParams} from '../params'
import {hasTime, isChilled, methodTitles} from './methods'

const {online, pickup} = ORDER_DELIVERY_METHOD

/** The order may go to another person now, so the message stays until the buyer has read it. */
export const showAddressIsGone = () => errorModal(t('common.modal.tipTitle'), t('trade.preorder.addressGone'))

/**
 * Tells buyers who expect a delivery if the goods can only be collected, as when the order is too small for the store's
 * riders. `opening` are the choices from before the first answer.
 */
export function showOnlyPickup(
  {answer, choices, ways}: Answered,
  opening: CheckoutCommonData,
  {input}: CheckoutParams,
) {
  const isExpected = opening.selectedDeliveryMethod === pickup || input.overCoveredArea
  if (isExpected || choices.selectedDeliveryMethod !== pickup || ways.includes(online)) return
  const reasons = ordersOf(answer).map(({orderPrompt}) => orderPrompt)
  Toast.info([t(methodTitles[pickup]), ...reasons].filter(Boolean).join('\n'))
}

const shopIdOf = ({shop}: CalculatedOrder) => String(shop?.id)

/**
 * Tells the buyer if an answer has replaced the way or time of delivery that they saw or have chosen since. `wanted` are
 * the buyer's choices, and `now` is what the answer has made of them. If the earliest time has only moved on by a
 * little, a toast says so, and otherwise a dialog. Its last line is `price`, the news about the price. Returns a function
 * that closes the message, if there is one.
 */
export function showDeliveryNews(
  shown: Answered,
  wanted: CheckoutCommonData,
  now: CheckoutCommonData,
  params: CheckoutParams,
  price = '',
) {
  const {selectedDeliveryMethod: method, deliveryTimeMap = {}, renderTradeOrderTOList: orders = []} = now
  const titleOf = (what: MessageId) => t('trade.preorder.table.changed', {what: t(what)})
  if (method && method !== wanted.selectedDeliveryMethod) {
    return errorModal(titleOf('trade.preorder.table.freightLabel'), `${t(methodTitles[method])}\n${price}`.trim())
  }

  const last = ordersOf(shown.answer)
  const isNew = (order: CalculatedOrder) => !last.some((one) => shopIdOf(one) === shopIdOf(order))
  const changes = last.flatMap((order) => {
    const time = wanted.deliveryTimeMap?.[shopIdOf(order)]
    if (!time?.hashKey || !hasTime(order, shown, params)) return []
    // Another store has times of its own. That matters only to buyers who had chosen a time.
    const isChosen = !isSameSlot(time, order.immediateDeliveryTime)
    const next = orders.find((one) => shopIdOf(one) === shopIdOf(order)) ?? (isChosen && orders.find(isNew))
    if (!next) return []
    const newTime = deliveryTimeMap[shopIdOf(next)]
    // The time of chilled goods shows nowhere else, so a toast isn't enough.
    const isLittle = !isChosen && time.day === newTime?.day && !isChilled(order)
    return isSameSlot(time, newTime) ? [] : {next, newTime, isLittle}
  })
  if (!changes.length) return undefined
  const texts = timeTexts[method === pickup ? 'pickup' : 'delivery']
  const lines = changes.map(({next, newTime}) => {
    const text = newTime ? describeSlot(newTime, undefined) : t(slotsOf(next).some(isFree) ? texts.missing : texts.none)
    return orders.length > 1 ? `${next.shop?.shopName}\n${text}` : text
  })
  const title = titleOf(texts.label)
  const text = `${lines.join('\n')}\n${price}`.trim()
  return changes.every(({isLittle}) => isLittle) ? Toast.info(`${title}\n${text}`) : errorModal(title, text)
}
