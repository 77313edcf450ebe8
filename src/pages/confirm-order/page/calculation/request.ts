import {partition} from 'es-toolkit/array/partition'
import type {CalculatedOrder, CalculationRequest, ChosenInvoice, RequestedLine} from '@/api/trade/checkout'
import {ORDER_CHANNEL_B2C, TOUCH_POINT_TYPE} from '@/constants/channel'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {system} from '@/platform/system'
import type {CheckoutCommonData} from '@/services/checkout'
import type {CheckoutLine} from '@/services/checkout/input'
import {subtract} from '@/utils/arithmetic'
import {getRewardTag} from '@/utils/product'
import type {CheckoutParams} from '../params'
import {toFulfillment} from './methods'

export const commonOf = ({tradeType, input, route}: CheckoutParams) => ({
  orderSource: input.orderSource ?? route.orderSource,
  tradeType,
  tradeSource: {
    channel: {channelCode: ORDER_CHANNEL_B2C},
    touchPoint: {touchPointCode: system.isIOS ? TOUCH_POINT_TYPE.ios : TOUCH_POINT_TYPE.android},
  },
  ...(input.disableItemCoupon === false && {disableItemCoupon: false as const}),
})

/** "GW" stands for buyers whom a partner has sent through the page `OpenGateway`. */
export const saleChannelOf = (referral: string | undefined) => (referral === 'GW' ? 'ROVUD_EZOZ' : referral)

export function calculationRequestOf(
  params: CheckoutParams,
  slot: CheckoutCommonData,
  referral?: string,
): CalculationRequest {
  const {input, route, isNearby, isPointsMall, isBalance} = params
  const {selectedDeliveryMethod: method} = slot
  const {chosenShopCouponList, ...coupons} = slot.selectedCoupons ?? {}
  const common = {
    ...commonOf(params),
    ...coupons,
    // A backend may take an empty list for a refusal of all coupons.
    ...(chosenShopCouponList?.length && {chosenShopCouponList}),
    deliveryTypeChangeInfo: slot.deliveryTypeChangeInfo ?? input.deliveryTypeChangeInfo,
  }
  const {selectedPoint, enablePointDeduction, deliveryTimeMap = {}, shopAndPurchaseMap, selectedCards} = slot
  const useCommission = slot.wantsCommission
  if (isBalance) {
    const fulfillmentType = method && toFulfillment(method)
    return {
      ...common,
      id: route.tradeContractId,
      fulfillmentType,
      enablePointDeduction,
      useCommission,
      ...slot.latestChange,
    }
  }

  const hasTimes = isNearby || isPointsMall || Object.values(deliveryTimeMap).some(Boolean)
  return {
    ...common,
    preSellPayTypeDict: input.preSellPayTypeDict,
    activityTag: input.activityTag,
    isGroupPurchasing: input.isGroupPurchasing,
    groupPurchasingId: input.groupPurchasingId,
    renderTradeOrderLineReqVO: linesOf(params, slot).map((line) => ({
      ...line,
      shopSkuId: sentIdOf(line, slot) || undefined,
    })),
    selectedAddress: slot.selectedAddress ?? input.locationList ?? null,
    fulfillmentType: toFulfillment(method ?? firstWayOf(input.distributeMode)),
    buyerSelectedInvoiceList: invoicesOf(slot),
    enablePointDeduction: selectedPoint !== 0 && enablePointDeduction !== false,
    usedPointNum: selectedPoint || null,
    useCommission,
    ...(selectedCards && {benefitParams: selectedCards}),
    shopExpectedDeliveryTime: hasTimes ? hashKeysOf(deliveryTimeMap) : null,
    ...(Object.keys(shopAndPurchaseMap ?? {}).length > 0 && {shopAndPurchaseMap}),
    ...(referral && {saleChannel: saleChannelOf(referral)}),
    ...slot.latestChange,
  }
}

const hashKeysOf = (times: NonNullable<CheckoutCommonData['deliveryTimeMap']>) =>
  Object.fromEntries(Object.entries(times).map(([shopId, slot]) => [shopId, slot?.hashKey]))

/** The first way of delivery that the goods allow. Riders count as shipping. */
function firstWayOf(modes: string[] = []) {
  const {online, city, rapid, cold} = ORDER_DELIVERY_METHOD
  return modes.some((mode) => mode === city || mode === rapid || mode === cold) ? online : (modes.at(-1) ?? online)
}

/**
 * The lines to order: those with which the checkout was opened, unless a prescription or the stock has changed them.
 */
const linesOf = ({input}: CheckoutParams, slot: CheckoutCommonData): RequestedLine[] =>
  slot.renderTradeOrderLineReqVO?.length ? slot.renderTradeOrderLineReqVO : (input.orderLineList ?? []).map(toLine)

/** The lines with which the checkout was opened, without those that are no longer ordered. */
export function openersLinesIn(params: CheckoutParams, slot: CheckoutCommonData) {
  const ids = new Set(linesOf(params, slot).map(({shopSkuId}) => String(shopSkuId)))
  return (params.input.orderLineList ?? []).filter(({skuShopRelation}) => ids.has(String(skuShopRelation?.id)))
}

/**
 * The id to send for a line. After a change to another type of shop this is the general code, which all shops share.
 * After a switch of stores it is the new store's SKU.
 */
function sentIdOf({shopSkuId = ''}: RequestedLine, {deliveryTypeChangeInfo, afterChangeMap}: CheckoutCommonData) {
  const {generalCodeWithSkuMap = {}, beforeTradeType, afterTradeType} = deliveryTypeChangeInfo ?? {}
  const code = Object.keys(generalCodeWithSkuMap).find(
    (one) => String(generalCodeWithSkuMap[one]) === String(shopSkuId),
  )
  const id = (beforeTradeType !== afterTradeType && code) || shopSkuId
  return afterChangeMap?.[id] ?? id
}

/**
 * The lines that can still be bought, with the quantities that are left. The keys of `left` are the ids that were sent.
 * Lines with the same id share its quantity: bought goods come before gifts and exchange purchases.
 */
export function linesLeft(left: Record<string, number | string>, params: CheckoutParams, slot: CheckoutCommonData) {
  const rest = {...left}
  const [rewards, bought] = partition(linesOf(params, slot), ({businessType}) => !!getRewardTag(businessType))
  return [...bought, ...rewards].flatMap((line) => {
    const id = sentIdOf(line, slot)
    const most = rest[id] ?? 0
    const quantity = Math.min(line.tradeQty ?? 0, Number(most))
    rest[id] = subtract(most, quantity)
    return quantity ? {...line, tradeQty: quantity, orderedQty: quantity} : []
  })
}

/** Whether the order would lack a prescribed medicine, or some of its pieces. */
export const lacksMedicine = (left: Record<string, number | string>, slot: CheckoutCommonData) =>
  !!slot.renderTradeOrderLineReqVO?.some(
    (line) =>
      slot.baseData?.medicineIds?.includes(line.shopSkuId ?? '') &&
      Number(left[sentIdOf(line, slot)] ?? 0) < (line.tradeQty ?? 0),
  )

function toLine(line: CheckoutLine): RequestedLine {
  return {
    shopSkuId: line.skuShopRelation?.id,
    tradeQty: line.tradeQty,
    orderedQty: line.orderedQty,
    campaignId: line.campaignId,
    businessType: line.itemBusinessTypeDict,
    lineGroupTypeDict: line.lineGroupTypeDict,
    noUsePlatformCampaigns: line.noUsePlatformCampaigns,
    noUseShopCampaigns: line.noUseShopCampaigns,
    chosenShopBenefit: line.chosenShopBenefit,
    cartLineId: line.cartLineId,
    ostrelBenefitId: line.ostrelBenefitId,
    chosenPlatformBenefit: line.chosenPlatformBenefit,
    giftSendType: line.giftSendType,
    bundledCode: line.bundledCode,
    tradeContactOrderLineBusinessType: line.__pellmarExtendFields?.tradeContactOrderLineBusinessType,
    distributeRewardMode: line.distributeRewardMode,
    distributorId: line.distributorId,
    ...(line.diySkuList && {childPreviewTradeContractLineReq: line.diySkuList.map(toLine)}),
  }
}

/** The invoices that the buyer wants. A shop whose entry has no id gets no invoice. */
export const invoicesOf = ({selectedInvoices = {}, renderTradeOrderTOList = []}: CheckoutCommonData): ChosenInvoice[] =>
  Object.entries(selectedInvoices).flatMap(([shopId, invoice]) =>
    invoice?.id === undefined ? [] : {shop: shopOf(renderTradeOrderTOList, shopId), invoice},
  )

const shopOf = (orders: CalculatedOrder[], shopId: string) => orders.find(({shop}) => String(shop?.id) === shopId)?.shop
