import type {Distributor} from '@/api/distribute/distributor'
import type {Fen} from '../money'

/** Somebody who sells for a commission, or has applied for it. */
export interface Seller extends Distributor {
  appliedAt?: number
  /** How their own shop presents itself, and what is in it, the latest first. */
  shop?: {name?: string; logo?: string; desc?: string}
  shopItemIds?: number[]
}

/** Somebody who has bought through a seller. */
export interface Customer {
  id: number
  name?: string
  mobile: string
  at: number
  /** 2: they were won by a seller whom this one has invited. */
  level: 1 | 2
  /** The seller's own note. */
  remark?: string
}

/** What a customer's purchase has earned the seller. */
export interface Commission {
  id: number
  at: number
  amount: Fen
  /** It isn't all money: "POINTS" has a hundred times as many in `amount`, "COUPON" nothing. */
  kind?: 'POINTS' | 'COUPON'
  /** From then on the goods can't go back, and it may be spent. */
  settledAt?: number
  customerId: number
  level: 1 | 2
  shopSkuId: number
  quantity: number
  /** By the customer, if it wasn't the usual price. */
  paid?: Fen
  /** Of the mall's own orders; the samples' are not kept. */
  orderId?: number
}

/** Somebody else who sells. Only the rankings know them. */
export interface Rival {
  id: number
  name: string
  mobile: string
  /** What a day brings them. */
  profit: Fen
  customers: number
}

/** Invited by the seller. */
export interface Invited {
  id: number
  name: string
  mobile: string
  at: number
  saleCount: number
}

/** Where commissions are paid out to. Without a bank they come with the salary. */
export interface PayoutWay {
  id: number
  holderName: string
  idNumber: string
  mobile: string
  bank?: {name: string; branch: string; account: string}
}

export interface Payout {
  id: number
  amount: Fen
  at: number
  way: PayoutWay
  /** Missing while it waits. */
  answeredAt?: number
  /** Why it was refused. */
  refusal?: string
}
