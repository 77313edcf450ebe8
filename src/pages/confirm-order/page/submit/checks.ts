import type {CalculatedOrder, Calculation} from '@/api/trade/checkout'
import {withSize} from '@/components/common/product-name/shorten'
import {qualityLimitOf} from '@/components/product/purchase-list/quality-limit'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import type {MessageId} from '@/locales/zh-cn'
import type {CheckoutCommonData} from '@/services/checkout'
import {isFromAbroad} from '@/utils/product'
import {ordersOf} from '../../shared/goods'
import type {Checkout} from '../context'
import {mobileFault} from '../delivery/mobile-fault'
import {isFree, isOver, slotsOf, timeTexts} from '../delivery/time-slots'
import type {CheckoutParams} from '../params'
import {hasPrescription} from '../registration/prescription'
import {isByRider} from '../calculation/methods'

const {pickup, quickonline} = ORDER_DELIVERY_METHOD

const linesIn = (orders: CalculatedOrder[]) =>
  orders.flatMap(({renderTradeOrderLineRspVOList}) => renderTradeOrderLineRspVOList ?? [])

export const purchaseLimitOf = (orders: CalculatedOrder[]) =>
  qualityLimitOf(linesIn(orders), ({shopSku}) =>
    withSize(shopSku?.shopItem?.itemName ?? '', shopSku?.attributes?.map(({attrVal}) => attrVal).join(' ')),
  )

/**
 * Customs need the buyer's verified name if any of the goods come from abroad. The trade type alone doesn't tell that,
 * because the order can have other goods too. A presale's balance belongs to an order that has been placed.
 */
export const needsVerifiedName = ({params, orders}: Pick<Checkout, 'params' | 'orders'>) =>
  !params.isBalance && (params.isCbe || linesIn(orders).some(({shopSku}) => isFromAbroad(shopSku?.shopItem)))

interface Entry {
  answer: Calculation
  slot: CheckoutCommonData
  params: CheckoutParams
}

/** The message about what the buyer still has to fill in before the order can be placed. */
export function missingIn({answer, slot, params}: Entry): MessageId | undefined {
  const {visibleTO: visible} = answer
  const {selectedDeliveryMethod: method, deliveryTimeMap = {}} = slot
  // A balance doesn't send the registers again.
  if (!params.isBalance && visible?.isNeedRegister) {
    const {name, sex, contactDetails, age} = slot.medicineInfo ?? {}
    const isFilled = [name, sex?.[0], contactDetails, age].every((field) => field || field === 0)
    if (!isFilled) return 'trade.preorder.error.medicineBuyer'
  }
  if (!params.isBalance && visible?.isSpecialNeedRegister) {
    const {image, industry, bodyTemperature} = slot.buyerInformation ?? {}
    if (!image?.length || !industry?.length || !bodyTemperature?.length)
      return 'trade.preorder.error.medicineRegistration'
  }
  const withoutTime = ordersOf(answer).find(
    (order) =>
      isByRider(order, method, params) &&
      order.rapidDeliveryTime &&
      !deliveryTimeMap[String(order.shop?.id)]?.hashKey &&
      // A store that offers no times doesn't hold up the parcels of the same order.
      (method === quickonline || (visible?.deliveryTimeVisible && slotsOf(order).some(isFree))),
  )
  if (withoutTime) return timeTexts.delivery[slotsOf(withoutTime).some(isFree) ? 'missing' : 'none']
  if (method === pickup && visible?.reservedPhoneNumberVisible) {
    const fault = mobileFault(slot.pickupMobile)
    if (fault) return fault
  }
  if (!params.isBalance && method !== pickup && visible?.addressInfoIsVisible && !slot.selectedAddress) {
    return 'trade.preorder.error.addressRequired'
  }
  return hasPrescription(params, slot) && !slot.baseData ? 'trade.preorder.error.prescriptionRequired' : undefined
}

/** Tells whether a delivery or pick-up time on the screen has passed. */
export function isTimeOver({answer, slot: {deliveryTimeMap = {}}, params}: Entry) {
  const times = ordersOf(answer).map(({shop}) => deliveryTimeMap[String(shop?.id)])
  return !params.isBalance && times.some((time) => time && isOver(time))
}

/** Tells whether something was only left out so far. All other messages are about mistakes. */
export const isHint = (missing: MessageId) =>
  missing === 'trade.preorder.error.addressRequired' || missing === 'trade.preorder.error.prescriptionRequired'
