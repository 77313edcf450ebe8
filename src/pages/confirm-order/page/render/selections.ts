import {omit} from 'es-toolkit/object/omit'
import type {ReceiveAddress} from '@/api/basic/address'
import type {
  CouponChoices,
  OfferedCoupon,
  RenderedOrder,
  ShopCouponChoice,
  TradeRenderRequest,
  TradeRenderResult,
} from '@/api/trade/checkout'
import {BENEFIT_TYPE} from '@/constants/campaign'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import type {CheckoutCommonData, DeliveryMethod} from '@/services/checkout'
import {ordersOf} from '../../shared/goods'
import {isSameSlot, slotsOf} from '../delivery/time-slots'
import type {CheckoutParams} from '../params'

interface Applied {
  answer: TradeRenderResult
  request: TradeRenderRequest
  /** The buyer's addresses, the default one first. */
  addresses: ReceiveAddress[]
  method: DeliveryMethod | undefined
}

/**
 * The choices that led to an answer's amounts: the buyer's own where the backend has accepted them, and otherwise those
 * that the backend has made.
 */
export function choicesAfter(
  {answer, request, addresses, method}: Applied,
  params: CheckoutParams,
  slot: CheckoutCommonData,
): Partial<CheckoutCommonData> {
  const contract = answer.renderTradeContractRspVO ?? {}
  const orders = ordersOf(answer)
  const hasBeans = answer.visibleTO?.memberPointsIsVisible && contract.canUsePoints?.length
  const {renderTradeOrderLineReqVO, deliveryTypeChangeInfo, afterChangeMap, enablePointDeduction, wantsCommission} =
    slot
  return {
    // The backend doesn't repeat these choices, but its answer takes them into account.
    renderTradeOrderLineReqVO,
    deliveryTypeChangeInfo,
    afterChangeMap,
    enablePointDeduction,
    wantsCommission,
    selectedDeliveryMethod: method,
    selectedAddress: addresses.length ? (contract.selectedAddress ?? addresses[0]) : null,
    deliveryTimeMap: timesFor(orders, method, params, slot),
    selectedCoupons: couponsFor(answer, request),
    selectedPoint: hasBeans ? contract.usedPointNum : null,
    selectedCards: cardsFor(answer, slot),
    useCommission: contract.useCommission,
    renderTradeOrderTOList: orders,
  }
}

/** The delivery times by shop. Until the buyer chooses a time, a store's riders come as soon as they can. */
function timesFor(
  orders: RenderedOrder[],
  method: DeliveryMethod | undefined,
  {isNearby}: CheckoutParams,
  {deliveryTimeMap = {}}: CheckoutCommonData,
) {
  if (!isNearby || method === ORDER_DELIVERY_METHOD.pickup) return deliveryTimeMap
  return Object.fromEntries(
    orders.map(({shop, immediateDeliveryTime}) => {
      const id = String(shop?.id)
      return [id, deliveryTimeMap[id] ?? immediateDeliveryTime ?? null]
    }),
  )
}

/** The chosen delivery times without those that a store no longer offers. Undefined if all are still offered. */
export function timesLeft(
  answer: TradeRenderResult,
  {deliveryTimeMap = {}}: CheckoutCommonData,
): CheckoutCommonData['deliveryTimeMap'] {
  const gone = ordersOf(answer).flatMap((order) => {
    const id = String(order.shop?.id)
    const offered = [...slotsOf(order), order.immediateDeliveryTime]
    const isGone =
      slotsOf(order).length && deliveryTimeMap[id] && !offered.some((one) => isSameSlot(one, deliveryTimeMap[id]))
    return isGone ? id : []
  })
  return gone.length ? omit(deliveryTimeMap, gone) : undefined
}

/**
 * The gift cards in use. An empty list means that the buyer has unticked all, and undefined that they have never
 * chosen.
 */
function cardsFor({benefitInfo}: TradeRenderResult, {selectedCards}: CheckoutCommonData) {
  const inUse = (benefitInfo?.availableList ?? []).flatMap(({activity, benefitId}) =>
    activity?.checked
      ? {activityId: activity.id, benefitId, shopId: activity.shopId ?? '', benefitType: BENEFIT_TYPE.card}
      : [],
  )
  return inUse.length || selectedCards ? inUse : undefined
}

export const couponId = (entry: OfferedCoupon | undefined) => ({couponId: entry?.coupon?.id})
export const couponIds = (entries: OfferedCoupon[]) => entries.map(({coupon}) => coupon?.id)
const ticked = (entries: OfferedCoupon[]) => entries.find(({checked}) => checked)

function couponsFor(answer: TradeRenderResult, request: Pick<TradeRenderRequest, keyof CouponChoices>): CouponChoices {
  const {availablePlatformCouponList} = answer.renderTradeContractRspVO ?? {}
  const declined = new Set(
    request.chosenShopCouponList?.flatMap(({shop, noUseShopCoupon}) => (noUseShopCoupon ? shop?.id : [])),
  )
  return {
    ...(availablePlatformCouponList?.length &&
      platformCoupon(availablePlatformCouponList, request.noUsePlatformCoupon)),
    chosenShopCouponList: ordersOf(answer).flatMap(({shop, availableShopCouponList}): ShopCouponChoice[] => {
      const offered = availableShopCouponList ?? []
      const chosen = ticked(offered)
      if (chosen) return [{shop, noUseShopCoupon: false, chosenBenefit: couponId(chosen)}]
      if (!offered.length || !declined.has(shop?.id)) return []
      return [{shop, noUseShopCoupon: true, chosenBenefit: null, availableShopCouponIdList: couponIds(offered)}]
    }),
  }
}

function platformCoupon(offered: OfferedCoupon[], isDeclined = false): CouponChoices {
  const chosen = ticked(offered)
  if (chosen) return {chosenPlatformCoupon: couponId(chosen), noUsePlatformCoupon: false}
  if (!isDeclined) return {}
  return {chosenPlatformCoupon: null, noUsePlatformCoupon: true, availablePlatformCouponIdList: couponIds(offered)}
}
