import type {OrderAddress} from '../basic/address'
import type {InvoiceTitle} from '../basic/invoice'
import {post} from '../endpoint'
import type {PagedResult} from '../types'
import type {OrderShop, PresaleInfo} from './checkout'

// Amounts are in yuan, times in milliseconds. The backend leaves out the fields that an order doesn't need.

type Amount = number | null

export interface ServerOperation {
  operation: string
}

export interface BoughtSku {
  /** The id of the SKU in the shop that has sold it. */
  id?: number
  shopId?: number
  shopItemId?: number
  skuName?: string | null
  /** Evaluated lines have their name here, and not in `skuName`. */
  name?: string | null
  image?: string | null
  attributes?: {attrKey?: string; attrVal: string}[] | null
  specification?: string | null
  /** An `ITEM_BUSINESS_TYPE_DICT`. "WEIGH" goods are sold by weight, in `marketingUnit`. */
  businessType?: string | null
  marketingUnit?: string | null
  adjustStep?: number | null
  /** True if several SKUs are sold as one. */
  isGroup?: boolean | null
  /** True if the medicine needs a prescription. */
  rxFlag?: boolean | null
  validMedicalInsuranceItem?: boolean | null
  skuStatusDict?: string | null
  skuStatus?: string | null
  salePrc?: number | null
  prc?: {value?: number | null} | null
  // The next three fields decide the medicine's label. After-sales have them here, and orders in `shopItem`.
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

/** A code that the buyer shows in a store, or that redeems a gift card. */
export interface OrderLineVoucher {
  id: number
  couponCode?: string | null
  /** Whoever knows this password can spend the gift card. */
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
  /** A "GROUP_MAIN" line stands for several others, which are "GROUP_CHILD" lines. */
  groupType?: string | null
  /** Goods that are sold by weight have decimals here. */
  tradeQty?: number | null
  deliveredQty?: number | null
  canReverseQty?: number | null
  canCancelQty?: number | null
  availableReverseTypes?: string[] | null
  priceInfo?: {displayUnitAmt?: Amount; taxAmt?: Amount; pointUnitAmt?: number | null} | null
  memberPrice?: Amount
  shopType?: string | null
  itemBusinessType?: string | null
  shopSku?: BoughtSku | null
  operationList?: ServerOperation[] | null
  tradeOrderLineCoupon?: OrderLineVoucher[] | null
}

export type SellingShop = OrderShop & {tradeType?: string | null; mobile?: string | null}

export interface Spot {
  lat?: number | string | null
  lon?: number | string | null
}

export interface TradeOrder {
  id: number
  orderCode?: string
  tradeType?: string | null
  /** "COLD_CHAIN_SELF_RAPID" means that the store's own riders keep the goods cold. */
  orderType?: string | null
  /** The order's state, as `utils/order-status` reads it. */
  displayStatus?: string | null
  payStatus?: string | null
  fulfillmentType?: string | null
  /** The time at which the goods should arrive, such as "2026-12-27 14:00-15:00". */
  fulfillmentDate?: string | null
  itemBusinessType?: string | null
  /** `isVirtualOrder` reads this code. */
  bizCode?: string | null
  shop?: SellingShop | null
  tradeOrderLineList?: TradeOrderLine[] | null
  operationList?: ServerOperation[] | null
  availableReverseTypes?: string[] | null
  skuTotalCount?: number | null
  bondedWarehouse?: string | null
  salesPlatform?: string | null
  /** "INTERNAL" goods were bought in the staff's own mall. */
  tradeSource?: {channel?: {code?: string | null} | null} | null
  archivedTime?: number | null
  tradeOrderCommentStatus?: string | null

  // The payment
  tradeContractId?: number
  /** Identifies the payment that is due, or the last one. */
  tradeId?: string
  /** True if the orders of several shops are paid and cancelled together. A buying group is something else. */
  isInGroup?: boolean | null
  /** True if the buyer has already taken the balance of a presale through the checkout. */
  notFirstTime?: boolean | null
  /** Milliseconds until the unpaid order is closed. */
  payDeadlineMillis?: number | null
  needPayAmt?: Amount
  paidAmt?: Amount
  paymentRecord?: {payProductCode?: string | null; gatewaySerialNo?: string | null}[] | null
  medicalInsuranceOrder?: boolean | null
  medicalInsuranceOrderPay?: boolean | null
  medicalType?: string | null

  // The costs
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
  /** The amount that gift cards have paid. */
  benefitDiscount?: Amount
  pointDiscountAmount?: Amount
  commissionAmt?: Amount
  shipCommissionAmt?: Amount
  stockOutRefundAmt?: Amount
  /** The amount that the medical insurance has paid. `thirdAmt` is the rest, paid or not. */
  ebaoAmt?: Amount
  thirdAmt?: Amount
  /** Only orders in the points mall have this field and the next. */
  pointPriceType?: string | null
  actualNeedPayPoints?: number | null
  extraInfo?: {virtualCoinAmount?: Amount} | null
  activityList?: object[] | null

  // The delivery
  /** The id of the parcel, if it is handed over at the door. */
  shipmentInfoId?: number
  receiveAddress?: OrderAddress | null
  warehouseLocation?: Spot | null
  riderPosition?: Spot | null
  /** The distance that the rider still has to go, in metres. */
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

  // Special kinds of orders
  preSaleInfo?: PresaleInfo | null
  groupPurchasingStatus?: string | null
  groupPurchasingDetailList?: {groupPurchasingDetailStatus?: string | null; icon?: string | null}[] | null
  groupPurchasingAggregationInfo?: {groupId?: number | null} | null
  serviceRemainingTimes?: number | null
  expirationTime?: number | null
}

export interface OrderQuery {
  pageNo: number
  pageSize: number
  isArchived?: boolean
  /** A part of an order's number, or of the name of a product or shop. */
  fuzzyValue: {value?: string}
  /** "ALL_ORDER", or a state from `ORDER_TABS`. */
  searchStatus?: {value: string}
  nonCurrentSalesPlatform?: boolean
}

export const postApiTradeOrderPage = post<PagedResult<TradeOrder> | null, OrderQuery>('/api/trade/order/page')
export const postApiTradeOrderDetail = post<TradeOrder | null, {tradeOrderId: number; isArchived?: boolean}>(
  '/api/trade/order/detail',
)

/** Cancels all orders that are to be paid together. */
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

/** Puts the goods that can still be bought into the cart. If there are none, the answer is false. */
export const postApiTradeOrderBuyAgain = post<unknown, {tradeOrderId: number}>('/api/trade/order/buy-again', {
  payloadIn: 'query',
  refusal: 'trade.order.operationFailed',
})

export const postApiTradeOrderModifyAddress = post<unknown, {tradeOrderId: number; address: OrderAddress}>(
  '/api/trade/order/update/address',
)
export const postApiTradeOrderSupplementalInvoice = post<
  unknown,
  {tradeOrderId: number | undefined; invoice: InvoiceTitle}
>('/api/trade/order/supplemental-invoice')
