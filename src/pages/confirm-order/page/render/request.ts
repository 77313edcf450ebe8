import type {ChosenInvoice, RenderedOrder, RenderLineRequest, TradeRenderRequest} from '@/api/trade/checkout'
import {ORDER_CHANNEL_B2C, TOUCH_POINT_TYPE} from '@/constants/channel'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {system} from '@/platform/system'
import type {CheckoutCommonData} from '@/services/checkout'
import type {CheckoutLine} from '@/services/checkout/input'
import type {CheckoutParams} from '../params'
import {toFulfillment} from './methods'

/** What every request of a checkout says. */
export const commonOf = ({tradeType, input, route}: CheckoutParams) => ({
  orderSource: input.orderSource ?? route.orderSource,
  tradeType,
  tradeSource: {
    channel: {channelCode: ORDER_CHANNEL_B2C},
    touchPoint: {touchPointCode: system.isIOS ? TOUCH_POINT_TYPE.ios : TOUCH_POINT_TYPE.android},
  },
  ...(input.disableItemCoupon === false && {disableItemCoupon: false as const}),
})

/** The partner through whom the buyer has come. */
export const saleChannelOf = (referral: string | undefined) => (referral === 'GW' ? 'ROVUD_EZOZ' : referral)

/** How the checkout stands, as its choices tell. */
export function renderRequestOf(
  params: CheckoutParams,
  slot: CheckoutCommonData,
  referral?: string,
): TradeRenderRequest {
  const {input, route, isNearby, isPointsMall, isBalance} = params
  const {selectedDeliveryMethod: method} = slot
  const common = {
    ...commonOf(params),
    ...slot.selectedCoupons,
    deliveryTypeChangeInfo: slot.deliveryTypeChangeInfo ?? input.deliveryTypeChangeInfo,
  }
  const {selectedPoint, enablePointDeduction, deliveryTimeMap = {}, shopAndPurchaseMap, selectedCards} = slot
  const useCommission = slot.wantsCommission
  if (isBalance) {
    const fulfillmentType = method && toFulfillment(method)
    return {...common, id: route.tradeContractId, fulfillmentType, enablePointDeduction, useCommission}
  }

  const hasTimes = isNearby || isPointsMall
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
  }
}

const hashKeysOf = (times: NonNullable<CheckoutCommonData['deliveryTimeMap']>) =>
  Object.fromEntries(Object.entries(times).map(([shopId, slot]) => [shopId, slot?.hashKey]))

/** By what the goods allow: riders count as shipping too. */
function firstWayOf(modes: string[] = []) {
  const {online, city, rapid, cold} = ORDER_DELIVERY_METHOD
  return modes.some((mode) => mode === city || mode === rapid || mode === cold) ? online : (modes.at(-1) ?? online)
}

/** What is ordered: what the opener has brought, or what a prescription or the stock has left of it. */
const linesOf = ({input}: CheckoutParams, slot: CheckoutCommonData): RenderLineRequest[] =>
  slot.renderTradeOrderLineReqVO?.length ? slot.renderTradeOrderLineReqVO : (input.orderLineList ?? []).map(toLine)

/** Those of the opener's lines that are still ordered. */
export function openersLinesIn(params: CheckoutParams, slot: CheckoutCommonData) {
  const ids = new Set(linesOf(params, slot).map(({shopSkuId}) => String(shopSkuId)))
  return (params.input.orderLineList ?? []).filter(({skuShopRelation}) => ids.has(String(skuShopRelation?.id)))
}

/** For another type of shop the general code, in which all shops agree; then the SKU of a store chosen since. */
function sentIdOf({shopSkuId = ''}: RenderLineRequest, {deliveryTypeChangeInfo, afterChangeMap}: CheckoutCommonData) {
  const {generalCodeWithSkuMap = {}, beforeTradeType, afterTradeType} = deliveryTypeChangeInfo ?? {}
  const code = Object.keys(generalCodeWithSkuMap).find(
    (one) => String(generalCodeWithSkuMap[one]) === String(shopSkuId),
  )
  const id = (beforeTradeType !== afterTradeType && code) || shopSkuId
  return afterChangeMap?.[id] ?? id
}

/** The lines that can still be bought, with so many as are left. These go by the ids that were sent. */
export const linesLeft = (left: Record<string, number>, params: CheckoutParams, slot: CheckoutCommonData) =>
  linesOf(params, slot).flatMap((line) => {
    const quantity = left[sentIdOf(line, slot)]
    return quantity ? {...line, tradeQty: quantity, orderedQty: quantity} : []
  })

function toLine(line: CheckoutLine): RenderLineRequest {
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

/** A shop without a title is one that the buyer wants no invoice of. */
export const invoicesOf = ({selectedInvoices = {}, renderTradeOrderTOList = []}: CheckoutCommonData): ChosenInvoice[] =>
  Object.entries(selectedInvoices).flatMap(([shopId, invoice]) =>
    invoice?.id === undefined ? [] : {shop: shopOf(renderTradeOrderTOList, shopId), invoice},
  )

const shopOf = (orders: RenderedOrder[], shopId: string) => orders.find(({shop}) => String(shop?.id) === shopId)?.shop
