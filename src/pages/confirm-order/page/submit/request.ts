/*
 * Builds the bodies of two requests from the last calculated answer and the buyer's choices:
 * `createRequestOf` for a new order, `balanceRequestOf` for the balance of a presale. Goods, shops
 * and the trade source come from the answer, so that what is sent is what was last calculated,
 * while notes, delivery, invoices and points come from the slot. Both use the same helpers for the
 * pickup phone and for a shop's part of the order.
 */
import type {CalculatedOrder, Calculation, PresaleConfirmRequest, TradeOrderCreateRequest} from '@/api/trade/checkout'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import type {CheckoutCommonData} from '@/services/checkout'
import {ordersOf} from '../../shared/goods'
import type {CheckoutParams} from '../params'
import {pointsCardIn} from '../points-member'
import {commonOf, invoicesOf, saleChannelOf} from '../calculation/request'
import {couponsIn} from '../calculation/selections'
import {memberPriceOf} from '../shop-order/member-price'

const {pickup, online} = ORDER_DELIVERY_METHOD

/**
 * The slot can still hold a number when the buyer has changed to shipping, so the delivery method
 * decides whether it is sent.
 */
const pickupPhoneOf = ({selectedDeliveryMethod, pickupMobile}: CheckoutCommonData) =>
  selectedDeliveryMethod === pickup ? (pickupMobile ?? null) : null

/**
 * Notes are keyed by the shop's id as a string. If the answer has no `shopId`, as for shop 302 in
 * the tests, `shop.id` takes its place.
 */
const shopOrderOf = (
  {sellerId, shopId, shop}: CalculatedOrder,
  {buyerNotes, selectedDeliveryMethod}: CheckoutCommonData,
) => ({
  remark: buyerNotes?.[String(shop?.id)],
  sellerId,
  shopId: shopId ?? shop?.id,
  fulfillmentType: selectedDeliveryMethod ?? online,
})

export function createRequestOf(
  answer: Calculation,
  slot: CheckoutCommonData,
  {route}: CheckoutParams,
  referral?: string,
): TradeOrderCreateRequest {
  const {visibleTO: visible, renderTradeContractRspVO: contract} = answer
  // Forms that are filled in are sent only if the answer asks for them. Otherwise `medicineInfo`
  // is null, and the key `buyerInformation` is missing.
  const {medicineInfo, buyerInformation} = slot
  return {
    pickupPhone: pickupPhoneOf(slot),
    tradeOrderReqList: ordersOf(answer).map((order) => ({
      ...shopOrderOf(order, slot),
      tradeOrderLineReqList: (order.renderTradeOrderLineRspVOList ?? []).map((line) => {
        // Null means that there is no member price, and the key is then left out. A price of 0 is
        // still sent, which a mere check for truthiness would drop.
        const memberPrice = memberPriceOf(line)
        return {
          shopSkuId: line.shopSkuId,
          sellerId: order.sellerId,
          tradeQty: line.tradeQty,
          ...(memberPrice !== null && {memberPrice}),
        }
      }),
    })),
    medicineInfo: visible?.isNeedRegister && medicineInfo ? {...medicineInfo, sex: medicineInfo.sex?.[0]} : null,
    selectedAddress: slot.selectedAddress,
    ...(visible?.isSpecialNeedRegister && {
      buyerInformation: {
        ...buyerInformation,
        isHighRiskSojourn: buyerInformation?.isHighRiskSojourn === 'true',
        image: buyerInformation?.image?.[0],
        industry: buyerInformation?.industry?.[0],
        bodyTemperature: buyerInformation?.bodyTemperature?.[0],
      },
    }),
    buyerSelectedInvoiceList: invoicesOf(slot),
    ...couponsIn(answer, slot.selectedCoupons ?? {}),
    usedPointNum: slot.selectedPoint ?? 0,
    id: contract?.id,
    tradeSource: contract?.tradeSource,
    useCommission: slot.wantsCommission ?? slot.useCommission,
    ...pointsCardIn(slot),
    ...(route.messageId && {messageId: route.messageId, source: route.source}),
    ...(referral && {salePlatform: referral, saleChannel: saleChannelOf(referral)}),
  }
}

export function balanceRequestOf(
  answer: Calculation,
  slot: CheckoutCommonData,
  params: CheckoutParams,
): PresaleConfirmRequest {
  // `id` and `tradeSource` stand after the spreads, so the contract from the route prevails over
  // an id that a spread might bring.
  return {
    pickupPhone: pickupPhoneOf(slot),
    tradeOrderReqList: ordersOf(answer).map((order) => ({
      ...shopOrderOf(order, slot),
      tradeOrderLineReqList: (order.renderTradeOrderLineRspVOList ?? []).map(({shopSkuId}) => ({shopSkuId})),
    })),
    buyerSelectedInvoiceList: invoicesOf(slot),
    ...commonOf(params),
    ...couponsIn(answer, slot.selectedCoupons ?? {}),
    usedPointNum: slot.selectedPoint ?? 0,
    id: params.route.tradeContractId,
    tradeSource: answer.renderTradeContractRspVO?.tradeSource,
  }
}
