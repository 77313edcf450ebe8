import type {OrderAddress} from '@/api/basic/address'
import type {InvoiceTitle} from '@/api/basic/invoice'
import type {CalculationRequest, TimeSlot} from '@/api/trade/checkout'
import type {PayChannel, PAYMENT_STATUS} from '@/constants/payment'
import type {Fen} from '../money'

/** A checkout as it was last shown. Its id becomes the contract's id, so that it can be ordered only once. */
export interface Draft {
  id: number
  request: CalculationRequest
  /**
   * The amounts that the checkout showed. The buyer is never charged others. `price` includes what is paid with gift
   * cards, or only later.
   */
  price: Fen
  due: Fen
  spent: Contract['spent']
}

/** All orders of one checkout, one for each shop. They are paid together. */
export interface Contract {
  id: number
  code: string
  userId: number
  createdAt: number
  orderIds: number[]
  /**
   * Usually a single amount. A presale with a deposit adds the balance once the buyer has confirmed it, and a medical
   * insurance splits off the share that it pays itself.
   */
  dues: Due[]
  /** The oldest first. */
  payments: Payment[]
  /** The checkout in which a presale with a deposit was bought. The balance is worked out from it. */
  presale?: CalculationRequest
  /**
   * Set once a medical insurance was asked for its shares. With `keepsAccount`, the buyer's savings there are not used.
   */
  insurance?: {channel: PayChannel; keepsAccount?: boolean}
  /** The moment in which the contract was cancelled, or expired without a payment. */
  closedAt?: number
  /** What the buyer has given besides money, and has not got back. */
  spent: {couponIds: number[]; beans: number; points: number; commission: Fen; cardIds: number[]}
}

/**
 * The amounts that were paid in other ways than with money. Beans and points count with their worth, even if the price
 * itself was in points.
 */
export type PaidOtherwise = Record<'beans' | 'points' | 'cards' | 'commission', Fen>

export interface Due {
  id: number
  /** The app pays the amount under this name. */
  payKey: string
  amount: Fen
  paidAt?: number
}

export interface Payment {
  id: number
  dueId: number
  /** A value of `PAY_CHANNEL_ENUM`. */
  channel: string
  amount: Fen
  status: (typeof PAYMENT_STATUS)[keyof typeof PAYMENT_STATUS]
  startedAt: number
  updatedAt: number
  codeShownAt?: number
}

/** The part of a contract that one shop sells. */
export interface Order {
  id: number
  code: string
  contractId: number
  userId: number
  shopId: number
  lines: OrderLine[]
  delivery: 'SITE_SHIPPING' | 'SITE_PICK_UP'
  /** The way in which the store's riders deliver: "RAPID", "CITY" or "COLD_CHAIN_SELF_RAPID". */
  riders?: string
  timeSlot?: TimeSlot
  address?: OrderAddress | null
  pickupPhone?: string | null
  remark?: string
  invoice?: InvoiceTitle
  groupId?: number
  fullFreight: Fen
  /** The part of the freight that is paid in money. */
  freight: Fen
  /** The amount that is paid in money: `freight`, and the `paid` of all lines. */
  total: Fen
  /** What has paid for the lines and the freight besides money. */
  paidOtherwise: PaidOtherwise
  /** The stages since the payment, the oldest first. `statusOf` in trade/orders tells how the order stands. */
  steps: {stage: OrderStage; at: number}[]
  parcels: Parcel[]
  /** The order stays as it is until somebody acts on it. */
  isResting?: boolean
  /** The moment from which a resting order goes on. */
  wokenAt?: number
  /** The moment in which the paid order was cancelled, or all of it refunded. */
  cancelledAt?: number
  /** Points that the buyer has earned so far. `null` if they had no member card when the order was completed. */
  earnedPoints?: number | null
  /** The buyer has been to the store for the order's services. */
  servicesUsedAt?: number
  isPostponed?: boolean
  isDeleted?: boolean
  archivedAt?: number
  /** The order was placed in the staff's own mall. */
  isInHouse?: boolean
  /** The buyer placed the order outside of the app, on this platform. */
  platform?: 'ALIPAY'
  /** The platform on which the order was placed, if this mall's store only delivers it. */
  channel?: {code: string; name: string}
  /** The store's staff have approved the prescription. */
  isAudited?: boolean
  /** The store's staff have checked the goods piece by piece. */
  isReviewed?: boolean
  /** `code` is a courier's tracking number. */
  carrier?: {name: string; code?: string; isOwnStaff?: boolean}
  /** "urged" means that the buyer asks where the order is, "stuck" that it can't be delivered. */
  trouble?: 'urged' | 'stuck'
  /** The after-sale whose exchanged goods this order brings. Such an order costs nothing. */
  exchangeFor?: number
}

/** The app gets these values as `displayStatus`. */
export type OrderStage =
  | 'GROUPING'
  | 'WAIT_CUSTOMS_CLEARANCE'
  | 'CUSTOMS_CLEARANCE'
  | 'UN_DELIVERY'
  | 'PARTIAL_DELIVERY'
  | 'UN_RECEIVED'
  | 'PARTIAL_RECEIVED'
  | 'PENDING_RECEIVE_ORDER'
  | 'PICKING'
  | 'PENDING_CARRIER_ACCEPT'
  | 'PENDING_CARRIER_PICK'
  | 'CARRIER_DELIVERING'
  | 'PENDING_DELIVER'
  | 'DELIVERING'
  | 'PENDING_PICK'
  | 'PENDING_SELF_DELIVER'
  | 'PENDING_USE'
  | 'COMPLETE'

export interface Parcel {
  id: number
  carrier: string
  /** The carrier's tracking number. */
  code: string
  /** Quantities by the ids of the order's lines. */
  quantities: Record<number, number>
  sentAt: number
  signedAt?: number
}

export interface OrderLine {
  id: number
  shopSkuId: number
  quantity: number
  type: 'NORMAL' | 'GIFT' | 'EXCHANGE'
  campaignId?: number
  unitPrice: Fen
  /** The ordinary price, if the buyer got the price for paying members. */
  usualPrice?: Fen
  /** The price of all pieces, before tax and before the reductions that several lines share. */
  amount: Fen
  reductions: Record<'SHOP' | 'PLATFORM' | 'SHOP_COUPON' | 'PLATFORM_COUPON', Fen>
  tax: Fen
  points: number
  /** The line's share of what was paid in money. */
  paid: Fen
  paidOtherwise: PaidOtherwise
  distributorId?: number
  needsNoTraceCodes?: boolean
}

/** A claim on an order: goods that are returned, exchanged, refunded or cancelled. */
export interface AfterSale {
  id: number
  code: string
  userId: number
  orderId: number
  type: 'SALE_CANCEL_AFTER_PAID' | 'SALE_CANCEL_BEFORE_SHIP' | 'SALE_REFUND' | 'SALE_RETURN' | 'SALE_EXCHANGE'
  lines: ClaimedLine[]
  /** The freight comes back too. */
  hasFreight: boolean
  /** The money that the buyer has asked for. What was paid otherwise comes back by quantity. */
  amount: Fen
  /** A key of `AFTERSALES_REASON_TYPE`. */
  reason: string
  /** The buyer's own description. */
  text: string
  pictures: string[]
  /** The oldest first. */
  steps: {stage: AfterSaleStage; at: number}[]
  isResting?: boolean
  archivedAt?: number
  isReceived?: boolean
  refusal?: string
  /** How the buyer has sent the goods back. If a courier fetches them, `code` is missing. */
  returned?: {mode: 'SELF_DELIVERY' | 'SF_PICK_UP'; carrier: string; code?: string; bookTime?: string; at: number}
  /** The order that brings the exchanged goods. */
  newOrderId?: number
}

export interface ClaimedLine {
  id: number
  orderLineId: number
  quantity: number
  /** The most money that can be refunded for the line. */
  amount: Fen
  paidOtherwise: PaidOtherwise
  exchangeSkuId?: number
}

/** The app gets these values as `reverseTradeOrderStatus`. */
export type AfterSaleStage =
  | 'WAITING_FOR_AUDIT_BY_SELLER'
  | 'WAITING_FOR_BUYER_RETURN'
  | 'WAITING_FOR_QC_DONE'
  | 'WAITING_FOR_REFUND'
  | 'REFUND_DONE'
  | 'WAITING_FOR_SELLER_SHIP'
  | 'WAITING_FOR_BUYER_CONFIRMED'
  | 'REVERSE_DONE'
  | 'REVERSE_CLOSE'
  | 'REVERSE_CANCELED'

/** A purchase at a store's counter, where the buyer has told their phone number. */
export interface StoreSale {
  id: number
  mobile: string
  shopId: number
  at: number
  buys: [shopSkuId: number, quantity: number][]
  /** Missing if the purchase was made at the counter itself. */
  source?: string
  /** Set if the invoice can be fetched online. It tells the app how. */
  region?: number
}

/** A gift card belongs to nobody until somebody enters its code. */
export interface GiftCard {
  id: number
  number: string
  code: string
  ownerId?: number
  value: Fen
  startAt: number
  endAt: number
  useRemark: string
  /** The order line with which the card was bought as a code. */
  orderLineId?: number
  /** The oldest first. A negative amount was taken from the card. */
  uses: {id: number; orderId: number; amount: Fen; at: number}[]
}
