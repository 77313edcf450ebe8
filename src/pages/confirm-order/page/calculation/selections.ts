import {omit} from 'es-toolkit/object/omit'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import type {ReceiveAddress} from '@/api/basic/address'
import type {
  CalculatedOrder,
  Calculation,
  CalculationRequest,
  CouponChoices,
  OfferedCoupon,
  ShopCouponChoice,
} from '@/api/trade/checkout'
import {BENEFIT_TYPE} from '@/constants/campaign'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import type {CheckoutCommonData} from '@/services/checkout'
import {ordersOf} from '../../shared/goods'
import {isFree, isSameSlot, slotsOf} from '../delivery/time-slots'
import type {CheckoutParams} from '../params'
import {isByRider} from './methods'

interface Applied {
  answer: Calculation
  request: CalculationRequest
  /** The buyer's addresses, the default one first. Undefined if they failed to load. */
  addresses: ReceiveAddress[] | undefined
}

/**
 * The choices that led to an answer's amounts: the buyer's own where the backend has accepted them, and otherwise those
 * that the backend has made. Only the coupons that it has chosen are left out.
 */
export function choicesAfter(
  {answer, request, addresses}: Applied,
  slot: CheckoutCommonData,
  params: CheckoutParams,
): CheckoutCommonData {
  const contract = answer.renderTradeContractRspVO ?? {}
  const orders = ordersOf(answer)
  const hasBeans = answer.visibleTO?.memberPointsIsVisible && contract.canUsePoints?.[0]
  const {selectedDeliveryMethod, renderTradeOrderLineReqVO, deliveryTypeChangeInfo, afterChangeMap} = slot
  const {enablePointDeduction, wantsCommission} = slot
  return {
    latestChange: undefined,
    // The backend doesn't repeat these choices, but its answer takes them into account. Even an undefined one has to be
    // here, because it replaces a later choice that the buyer takes back.
    selectedDeliveryMethod,
    renderTradeOrderLineReqVO,
    deliveryTypeChangeInfo,
    afterChangeMap,
    enablePointDeduction,
    wantsCommission,
    selectedAddress:
      addresses?.length === 0 ? null : (addressIn(answer, params) ?? slot.selectedAddress ?? addresses?.[0] ?? null),
    deliveryTimeMap: timesFor(orders, slot, params),
    selectedCoupons: ownCoupons(answer, request),
    selectedPoint: hasBeans ? contract.usedPointNum : null,
    selectedCards: cardsFor(answer, slot),
    useCommission: contract.useCommission,
    renderTradeOrderTOList: orders,
  }
}

/**
 * The address for which the backend has calculated the order. Undefined if it has done so for a region. The order of a
 * balance has an address without an id.
 */
export function addressIn({renderTradeContractRspVO: contract}: Calculation, {isBalance}: CheckoutParams) {
  const address = contract?.selectedAddress
  return isBalance || address?.id ? address : undefined
}

/** The times by shop. Until the buyer chooses one, a store's riders come as soon as they can. Parcels have no time. */
function timesFor(
  orders: CalculatedOrder[],
  {selectedDeliveryMethod: method, deliveryTimeMap = {}}: CheckoutCommonData,
  params: CheckoutParams,
) {
  if (method === ORDER_DELIVERY_METHOD.pickup) return deliveryTimeMap
  return Object.fromEntries(
    orders.map((order) => {
      const id = String(order.shop?.id)
      return [id, isByRider(order, method, params) ? (deliveryTimeMap[id] ?? earliestOf(order)) : null]
    }),
  )
}

const earliestOf = ({immediateDeliveryTime: time}: CalculatedOrder) => (time && isFree(time) ? time : null)

/** The chosen delivery times without those that are over or full, or that a store no longer offers. */
export function timesLeft(answer: Calculation, {deliveryTimeMap = {}}: CheckoutCommonData) {
  const gone = ordersOf(answer).flatMap((order) => {
    const id = String(order.shop?.id)
    const time = deliveryTimeMap[id]
    const isOffered = [...slotsOf(order).filter(isFree), earliestOf(order)].some((one) => isSameSlot(one, time))
    return time && !isOffered ? id : []
  })
  return omit(deliveryTimeMap, gone)
}

/**
 * The gift cards in use. An empty list means that the buyer has unticked all, and undefined that they have never
 * chosen.
 */
function cardsFor({benefitInfo}: Calculation, {selectedCards}: CheckoutCommonData) {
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

/**
 * The coupons that the buyer has chosen or declined. The backend's own choice is left out: after the next change another
 * coupon may be worth more.
 */
function ownCoupons(answer: Calculation, asked: CouponChoices): CouponChoices {
  const {chosenPlatformCoupon, chosenShopCouponList, ...used} = couponsIn(answer, asked)
  const isAsked = ({shop, noUseShopCoupon, chosenBenefit}: ShopCouponChoice) =>
    noUseShopCoupon ||
    asked.chosenShopCouponList?.some((one) => one.shop?.id === shop?.id && isEqual(one.chosenBenefit, chosenBenefit))
  return {
    ...used,
    chosenPlatformCoupon: isEqual(chosenPlatformCoupon, asked.chosenPlatformCoupon) ? chosenPlatformCoupon : null,
    chosenShopCouponList: chosenShopCouponList?.filter(isAsked),
  }
}

/** The coupons that the answer's amounts include, and those that the buyer has declined. */
export function couponsIn(answer: Calculation, request: CouponChoices): CouponChoices {
  const orders = ordersOf(answer)
  const offeredBy = (shop: ShopCouponChoice['shop']) =>
    orders.find((order) => order.shop?.id === shop?.id)?.availableShopCouponList ?? []
  const used = orders.flatMap(({shop}): ShopCouponChoice[] => {
    const chosen = ticked(offeredBy(shop))
    return chosen ? [{shop, noUseShopCoupon: false, chosenBenefit: couponId(chosen)}] : []
  })
  // What the buyer has declined stays declined while there is no coupon, or while another shop has the goods.
  const declined = (request.chosenShopCouponList ?? [])
    .filter(({shop, noUseShopCoupon}) => noUseShopCoupon && !ticked(offeredBy(shop)))
    .map((choice) => ({...choice, availableShopCouponIdList: couponIds(offeredBy(choice.shop))}))
  return {
    ...platformCoupon(answer.renderTradeContractRspVO?.availablePlatformCouponList ?? [], request.noUsePlatformCoupon),
    chosenShopCouponList: [...used, ...declined],
  }
}

function platformCoupon(offered: OfferedCoupon[], isDeclined = false): CouponChoices {
  const chosen = ticked(offered)
  if (chosen) return {chosenPlatformCoupon: couponId(chosen), noUsePlatformCoupon: false}
  if (!isDeclined) return {}
  return {chosenPlatformCoupon: null, noUsePlatformCoupon: true, availablePlatformCouponIdList: couponIds(offered)}
}
