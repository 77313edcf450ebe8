import type {ReceiveAddress} from '../basic/address'
import type {InvoiceTitle} from '../basic/invoice'
import {post} from '../endpoint'
import type {PagedResult} from '../types'
import type {OrderShop, PresaleInfo} from './checkout'

// Amounts are yuan, moments milliseconds. The backend leaves out whatever an order doesn't have.

type Amount = number | string | null

/** What may be done with an order, a parcel or a line right now. */
export interface ServerOperation {
  operation: string
}

/** A pack as it was bought. */
export interface BoughtSku {
  /** Its id in the shop that sold it. */
  id?: number
  shopId?: number
  shopItemId?: number
  skuName?: string | null
  /** Of an evaluated line, in place of `skuName`. */
  name?: string | null
  image?: string | null
  attributes?: {attrKey?: string; attrVal: string}[] | null
  specification?: string | null
  /** An `ITEM_BUSINESS_TYPE_DICT`. "WEIGH" is sold by weight, in `marketingUnit`. */
  businessType?: string | null
  marketingUnit?: string | null
  adjustStep?: number | null
  /** Several packs that are sold as one. */
  isGroup?: boolean | null
  /** Needs a prescription. */
  rxFlag?: boolean | null
  validMedicalInsuranceItem?: boolean | null
  skuStatusDict?: string | null
  skuStatus?: string | null
  salePrc?: number | null
  prc?: {value?: number | null} | null
  // What `getMedicineTypeTag` reads. After-sales have it here, orders in `shopItem`.
  medicineType?: string | null
  transportMethod?: string | null
  isDtp?: boolean | null
  shopItem?: {
    itemName?: string | null
    itemCode?: string | null
    mainImage?: string | null
    specification?: string | null
    medicineType?: string | null
    transportMethod?: string | null
    isDtp?: boolean | null
  } | null
}

/** A code that the buyer uses in a store, or that redeems a gift card. */
export interface OrderLineVoucher {
  id: number
  /** Its serial number. */
  couponCode?: string | null
  /** Whoever has it can spend the card. */
  couponsPassword?: string | null
  isUsed?: boolean | null
  useTime?: number | null
  expirationTime?: number | null
}

export interface TradeOrderLine {
  id: number
  tradeOrderLineCode?: string
  status?: string | null
  /** An `ORDER_LINE_BIZ_TYPE`. */
  businessType?: string | null
  /** A `CAMPAIGN_SUB_TYPE`. "PRESELL" on the first line makes the whole order a presale. */
  campaignSubType?: string | null
  preSaleEventType?: string | null
  /** "GROUP_MAIN" stands for several lines, each a "GROUP_CHILD". */
  groupType?: string | null
  /** Has decimals for goods by weight. */
  tradeQty?: number | null
  deliveredQty?: number | null
  /** What can still be sent back, or cancelled before it is sent. */
  canReverseQty?: number | null
  canCancelQty?: number | null
  availableReverseTypes?: string[] | null
  priceInfo?: {displayUnitAmt?: Amount; taxAmt?: Amount; pointUnitAmt?: number | null} | null
  memberPrice?: Amount
  /** A `SHOP_TYPE`. */
  shopType?: string | null
  itemBusinessType?: string | null
  shopSku?: BoughtSku | null
  operationList?: ServerOperation[] | null
  tradeOrderLineCoupon?: OrderLineVoucher[] | null
}

/** Who has delivered something, or will: in a store, its address and number. */
export type SellingShop = OrderShop & {tradeType?: string | null; mobile?: string | null}

export interface Spot {
  lat?: number | string | null
  lon?: number | string | null
}

/** One shop's order, as its buyer sees it. */
export interface TradeOrder {
  id: number
  orderCode?: string
  /** A `TRADE_TYPE`. */
  tradeType?: string | null
  /** "COLD_CHAIN_SELF_RAPID": the store's own riders keep it cold. */
  orderType?: string | null
  /** What `getBuyerOrderStatus` knows. */
  displayStatus?: string | null
  /** "PAID" once it is. */
  payStatus?: string | null
  /** "SITE_SHIPPING" or "SITE_PICK_UP". */
  fulfillmentType?: string | null
  /** When it is to be there: "2026-12-27 14:00-15:00". */
  fulfillmentDate?: string | null
  itemBusinessType?: string | null
  /** See `isVirtualOrder`. */
  bizCode?: string | null
  shop?: SellingShop | null
  tradeOrderLineList?: TradeOrderLine[] | null
  operationList?: ServerOperation[] | null
  availableReverseTypes?: string[] | null
  skuTotalCount?: number | null
  bondedWarehouse?: string | null
  salesPlatform?: string | null
  /** "INTERNAL": bought in the staff's own mall. */
  tradeSource?: {channel?: {code?: string | null} | null} | null
  archivedTime?: number | null
  tradeOrderCommentStatus?: string | null

  // Its payment.
  tradeContractId?: number
  /** Names the payment that is due, or the last one. */
  tradeId?: string
  /** Several shops' orders that are paid and cancelled together. Not a buying group. */
  isInGroup?: boolean | null
  /** The balance of a presale was begun before. */
  notFirstTime?: boolean | null
  /** Milliseconds until it closes. */
  payDeadlineMillis?: number | null
  needPayAmt?: Amount
  paidAmt?: Amount
  paymentRecord?: {payProductCode?: string | null; gatewaySerialNo?: string | null}[] | null
  medicalInsuranceOrder?: boolean | null
  medicalInsuranceOrderPay?: boolean | null
  medicalType?: string | null

  // What it comes to.
  skuAmt?: Amount
  needPaySkuAmt?: Amount
  displaySkuAmt?: Amount
  taxAmt?: Amount
  shippingAmt?: Amount
  realShippingAmt?: Amount
  shippingDiscountAmt?: Amount
  platformShippingDiscount?: Amount
  shopDiscountAmt?: Amount
  shopCouponDiscountAmt?: Amount
  platformDiscountAmt?: Amount
  platformCouponDiscountAmt?: Amount
  /** Paid with gift cards. */
  benefitDiscount?: Amount
  pointDiscountAmount?: Amount
  commissionAmt?: Amount
  shipCommissionAmt?: Amount
  stockOutRefundAmt?: Amount
  /** Paid by the medical insurance, and the rest. */
  ebaoAmt?: Amount
  thirdAmt?: Amount
  /** Of the points mall. */
  pointPriceType?: string | null
  actualNeedPayPoints?: number | null
  extraInfo?: {virtualCoinAmount?: Amount} | null
  activityList?: object[] | null

  // Its way to the buyer.
  /** Its parcel, if it is handed over at the door. */
  shipmentInfoId?: number
  receiveAddress?: ReceiveAddress | null
  warehouseLocation?: Spot | null
  riderPosition?: Spot | null
  /** Of the rider, in metres. */
  distance?: number | string | null
  pickUpCode?: string | null
  pickupPhone?: string | null
  buyerNote?: string | null
  invoice?: (Partial<InvoiceTitle> & {invoiceContent?: string | null}) | null
  timeline?: {
    orderedTime?: number | null
    paidTime?: number | null
    depositPaidTime?: number | null
    balancePaidTime?: number | null
    fulfilledTime?: number | null
  } | null

  // Of what is special.
  preSaleInfo?: (PresaleInfo & {balancePaymentEndTime?: number | null}) | null
  /** A `GROUP_PURCHASING_STATUS`. */
  groupPurchasingStatus?: string | null
  groupPurchasingDetailList?: {groupPurchasingDetailStatus?: string | null; icon?: string | null}[] | null
  groupPurchasingAggregationInfo?: {groupId?: number | null} | null
  /** How often a service can still be used, and until when. */
  serviceRemainingTimes?: number | null
  expirationTime?: number | null
}

export interface OrderQuery {
  pageNo: number
  pageSize: number
  isArchived?: boolean
  /** Part of an order's number, or of the name of a product or shop. */
  fuzzyValue: {value?: string}
  /** "ALL_ORDER", or a state; the `ORDER_TABS` have them. */
  searchStatus?: {value: string}
  /** Only orders from other platforms. */
  nonCurrentSalesPlatform?: boolean
}

export const postApiTradeOrderPage = post<PagedResult<TradeOrder> | null, OrderQuery>('/api/trade/order/page')
export const postApiTradeOrderDetail = post<TradeOrder | null, {tradeOrderId: number; isArchived?: boolean}>(
  '/api/trade/order/detail',
)

/** Cancels all that is to be paid together. */
export const postApiTradeOrderCancel = post<unknown, {tradeContractId: number | undefined}>('/api/trade/order/cancel', {
  payloadIn: 'query',
})

/** Cancels an order that is paid already. */
export const postApiTradeOrderReject = post<unknown, {tradeOrderId: number}>(
  '/api/trade/order/close/order/after/paid',
  {payloadIn: 'query'},
)

export const postApiTradeOrderDelete = post<unknown, {tradeOrderId: number}>('/api/trade/order/delete/order', {
  payloadIn: 'query',
})

/** Puts what can still be bought into the cart. Null and false: nothing is in it. */
export const postApiTradeOrderBuyAgain = post<unknown, {tradeOrderId: number}>('/api/trade/order/buy-again', {
  payloadIn: 'query',
})

/** Has changed it if the answer is empty. */
export const postApiTradeOrderModifyAddress = post<unknown, {tradeOrderId: number; address: ReceiveAddress}>(
  '/api/trade/order/update/address',
)
/** Asks for an invoice of an order that is finished. */
export const postApiTradeOrderSupplementalInvoice = post<
  unknown,
  {tradeOrderId: number | undefined; invoice: InvoiceTitle}
>('/api/trade/order/supplemental-invoice')
