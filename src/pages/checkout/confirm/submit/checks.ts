import type {RenderedOrder, TradeRenderResult} from '@/api/trade/checkout'
import {isLimitReached} from '@/components/product/purchase-list/quality-limit'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {MOBILE_NUMBER_REG} from '@/constants/patterns'
import type {MessageId} from '@/locales/zh-cn'
import type {CheckoutCommonData} from '@/services/checkout'
import {showOTC} from '@/utils/medicine'
import type {CheckoutParams} from '../params'

const {online, quickonline, pickup} = ORDER_DELIVERY_METHOD

/**
 * What the check of its goods says of an order, as `checkProduct` takes it. The last goods that aren't plainly allowed
 * decide; a mere warning counts where nothing else is said.
 */
export function qualityFlagOf(orders: RenderedOrder[]) {
  const flags = orders.flatMap(({renderTradeOrderLineRspVOList}) =>
    (renderTradeOrderLineRspVOList ?? []).flatMap(({qualityLimitFlag}) => qualityLimitFlag ?? []),
  )
  const refusal = flags.findLast((flag) => flag === 'RED' || flag === 'NO_ADULT' || isLimitReached(flag))
  return refusal ?? (flags.includes('YELLOW') ? 'YELLOW' : 'GREEN')
}

/** Whether it holds medicines on prescription. Those of a demand are known only from the answer. */
export function hasPrescription({route, redirect}: CheckoutParams, {renderTradeOrderTOList}: CheckoutCommonData) {
  if (route.from === 'prescription-list' && renderTradeOrderTOList) {
    const lines = renderTradeOrderTOList[0]?.renderTradeOrderLineRspVOList ?? []
    return lines.some(({shopSku}) => showOTC(shopSku?.shopItem?.medicineType))
  }
  return !!redirect.orderLineList?.some(({item}) => showOTC(item?.medicineType))
}

export function mobileFault(mobile: string | null | undefined): MessageId | undefined {
  if (!mobile) return 'trade.preorder.error.mobileRequired'
  return MOBILE_NUMBER_REG.test(mobile) ? undefined : 'trade.preorder.error.mobileInvalid'
}

interface Entry {
  answer: TradeRenderResult
  slot: CheckoutCommonData
  params: CheckoutParams
}

/** What the buyer has still to say before the order can be placed. */
export function missingIn({answer, slot, params}: Entry): MessageId | undefined {
  const {visibleTO: visible, renderTradeContractRspVO} = answer
  const {selectedDeliveryMethod: method, deliveryTimeMap = {}} = slot
  if (visible?.isNeedRegister) {
    const {name, sex, contactDetails, age} = slot.medicineInfo ?? {}
    const isFilled = [name, sex?.[0], contactDetails, age].every((field) => field || field === 0)
    if (!isFilled) return 'trade.preorder.error.medicineBuyer'
  }
  if (visible?.isSpecialNeedRegister) {
    const {image, industry, bodyTemperature} = slot.buyerInformation ?? {}
    if (!image?.length || !industry?.length || !bodyTemperature?.length)
      return 'trade.preorder.error.medicineRegistration'
  }
  const needsTime = (renderTradeContractRspVO?.renderTradeOrderTOList ?? []).some(
    ({rapidDeliveryTime, shop}) => rapidDeliveryTime && !deliveryTimeMap[String(shop?.id)]?.hashKey,
  )
  if (method === quickonline && needsTime) return 'trade.preorder.error.deliveryTimeRequired'
  if (method === pickup && visible?.reservedPhoneNumberVisible) {
    const fault = mobileFault(slot.pickupMobile)
    if (fault) return fault
  }
  const isSent = method === online || method === quickonline
  if (!params.isBalance && isSent && visible?.addressInfoIsVisible && !slot.selectedAddress) {
    return 'trade.preorder.error.addressRequired'
  }
  return hasPrescription(params, slot) && !slot.baseData ? 'trade.preorder.error.prescriptionRequired' : undefined
}

/** What the buyer has simply not got to yet. The rest are faults. */
export const isHint = (missing: MessageId) =>
  missing === 'trade.preorder.error.addressRequired' || missing === 'trade.preorder.error.prescriptionRequired'
