import type {ReceiveAddress} from '@/api/basic/address'
import type {InvoiceTitle} from '@/api/basic/invoice'
import type {TimeSlot, TradeRenderRequest} from '@/api/trade/checkout'
import type {PayChannel, PAYMENT_STATUS} from '@/constants/payment'
import type {Fen} from '../money'

/** A checkout as it was last shown. Its id becomes the contract's, so it is ordered once. */
export interface Draft {
  id: number
  request: TradeRenderRequest
  /** What it showed: nobody pays another sum. */
  due: Fen
  points: number
}

/** What a checkout has come to: an order for each shop, paid together. */
export interface Contract {
  id: number
  code: string
  userId: number
  createdAt: number
  orderIds: number[]
  /**
   * One; of a presale with a deposit also the balance, once the buyer has confirmed it. A medical insurance that pays
   * its share alone splits it.
   */
  dues: Due[]
  /** The latest last. */
  payments: Payment[]
  /** With a deposit: how it was bought. The balance depends on it. */
  presale?: TradeRenderRequest
  /** Asked in WeChat for its shares. `keepsAccount`: it doesn't pay from what the buyer has saved there. */
  insurance?: {channel: PayChannel; keepsAccount?: boolean}
  /** Cancelled, or never paid. */
  closedAt?: number
  /** What has paid for it besides money. Closing it gives that back. */
  spent: {couponIds: number[]; beans: number; points: number; commission: Fen; cards: {id: number; amount: Fen}[]}
}

/** A sum to be paid at once. */
export interface Due {
  id: number
  /** Names it to the app. */
  payKey: string
  amount: Fen
  paidAt?: number
}

/** An attempt. */
export interface Payment {
  id: number
  dueId: number
  /** A `PAY_CHANNEL_ENUM`. */
  channel: string
  amount: Fen
  status: (typeof PAYMENT_STATUS)[keyof typeof PAYMENT_STATUS]
  startedAt: number
  updatedAt: number
  /** To a customer, who pays by scanning it. */
  codeShownAt?: number
}

/** One shop's share of a contract. */
export interface Order {
  id: number
  code: string
  contractId: number
  userId: number
  shopId: number
  lines: OrderLine[]
  delivery: 'SITE_SHIPPING' | 'SITE_PICK_UP'
  /** How the store's riders bring it: "RAPID", "CITY" or "COLD_CHAIN_SELF_RAPID". */
  riders?: string
  timeSlot?: TimeSlot
  address?: ReceiveAddress | null
  pickupPhone?: string | null
  remark?: string
  invoice?: InvoiceTitle
  /** The group that has bought it together. */
  groupId?: number
  /** Lines and freight come to `total`; what paid for it besides money is no part of that. */
  freight: Fen
  total: Fen
  /** Of the goods and their whole freight. */
  paidOtherwise: {beans: Fen; cards: Fen; commission: Fen}
  fullFreight: Fen
  /** What it has passed since it was paid, the latest last. `statusOf` in trade/orders says how it stands. */
  steps: {stage: OrderStage; at: number}[]
  parcels: Parcel[]
  /** It stands still until somebody acts on it, and then goes on from that moment. */
  isResting?: boolean
  wokenAt?: number
  /** After it was paid; or all of it was refunded. */
  cancelledAt?: number
  /** What it has earned its buyer so far; null: they had no card when it was completed. */
  earnedPoints?: number | null
  isPostponed?: boolean
  isDeleted?: boolean
  archivedAt?: number
  /** Bought in the staff's own mall, or on another platform. */
  isInHouse?: boolean
  platform?: 'ALIPAY'
  /** Bought elsewhere, and brought by this mall's store: where. */
  channel?: {code: string; name: string}
  /** At the store's desk: its prescription was approved; its goods were checked, piece by piece. */
  isAudited?: boolean
  isReviewed?: boolean
  /** Who brings it, if the desk has said so; the number is a courier's. */
  carrier?: {name: string; code?: string; isOwnStaff?: boolean}
  /** The buyer asks where it is; or whoever was to bring it can't. */
  trouble?: 'urged' | 'stuck'
  /** It brings what this after-sale exchanges, and stands in no list. */
  exchangeFor?: number
}

/** Names of `displayStatus`. */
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
  /** The carrier's. */
  code: string
  /** By order line. */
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
  /** Of one piece; and what others pay, if it is a price for paying members. */
  unitPrice: Fen
  usualPrice?: Fen
  /** Before the reductions that it shares with others, and the tax. */
  amount: Fen
  reductions: Record<'SHOP' | 'PLATFORM' | 'SHOP_COUPON' | 'PLATFORM_COUPON', Fen>
  tax: Fen
  points: number
  /** Its share of what was paid in money. */
  paid: Fen
  /** The distributor who has led its buyer here. */
  distributorId?: number
  /** The desk needn't tell the trace codes of its pieces. */
  needsNoCodes?: boolean
}

/** Something of an order that goes back, or is not to come at all. */
export interface AfterSale {
  id: number
  code: string
  userId: number
  orderId: number
  type: 'SALE_CANCEL_AFTER_PAID' | 'SALE_CANCEL_BEFORE_SHIP' | 'SALE_REFUND' | 'SALE_RETURN' | 'SALE_EXCHANGE'
  /** `amount` is the most that can be refunded for it. */
  lines: {id: number; orderLineId: number; quantity: number; amount: Fen; exchangeSkuId?: number}[]
  /** To be refunded: what the buyer has asked for. */
  amount: Fen
  /** A key of `AFTERSALES_REASON_TYPE`, and the buyer's own words and pictures. */
  reason: string
  text: string
  pictures: string[]
  /** The latest last. */
  steps: {stage: AfterSaleStage; at: number}[]
  isResting?: boolean
  archivedAt?: number
  /** The buyer had the goods already. */
  isReceived?: boolean
  /** Why the shop has refused it. */
  refusal?: string
  /** How the buyer has sent it back. With a courier's visit there is no number until then. */
  returned?: {mode: 'SELF_DELIVERY' | 'SF_PICK_UP'; carrier: string; code?: string; bookTime?: string; at: number}
  /** The order that brings what was exchanged. */
  newOrderId?: number
}

/** Names of `reverseTradeOrderStatus`. */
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

/** Bought at a store's counter, by a number that the buyer has told there. */
export interface StoreSale {
  id: number
  mobile: string
  shopId: number
  at: number
  buys: [shopSkuId: number, quantity: number][]
  /** If not the counter itself. */
  source?: string
  /** Its invoice can be fetched online; the store's region says how. */
  region?: number
}

/** It belongs to nobody until somebody types its code. */
export interface GiftCard {
  id: number
  /** On the card. */
  number: string
  code: string
  ownerId?: number
  value: Fen
  startAt: number
  endAt: number
  useRemark: string
  /** Bought as a code: the order line. */
  orderLineId?: number
  /** The latest last. A negative amount was taken. */
  uses: {id: number; orderId: number; amount: Fen; at: number}[]
}
