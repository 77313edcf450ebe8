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
}

export interface OrderLine {
  id: number
  shopSkuId: number
  quantity: number
  type: 'NORMAL' | 'GIFT' | 'EXCHANGE'
  campaignId?: number
  /** Of one piece. */
  unitPrice: Fen
  /** Before the reductions that it shares with others, and the tax. */
  amount: Fen
  reductions: Record<'SHOP' | 'PLATFORM' | 'SHOP_COUPON' | 'PLATFORM_COUPON', Fen>
  tax: Fen
  points: number
  /** Its share of what was paid in money. */
  paid: Fen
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
  /** The latest last. A negative amount was taken. */
  uses: {id: number; orderId: number; amount: Fen; at: number}[]
}
