import type {Distributor} from '@/api/distribute/distributor'
import type {Fen} from '../money'

/** Somebody who sells for a commission, or has applied for it. */
export interface Seller extends Distributor {
  appliedAt?: number
  shop?: {name?: string; logo?: string; desc?: string}
  /** The latest item comes first. */
  shopItemIds?: number[]
}

/** Somebody who has bought through a seller. */
export interface Customer {
  id: number
  name?: string
  mobile: string
  at: number
  /** 1 is a customer whom the seller has won, 2 one whom an invited seller has won. */
  level: 1 | 2
  remark?: string
}

export interface Commission {
  id: number
  at: number
  amount: Fen
  /**
   * Commissions without a kind are money. "POINTS" has a hundred times the points in `amount`, "COUPON" has 0 there.
   */
  kind?: 'POINTS' | 'COUPON'
  /** From this moment, the seller can spend the commission. */
  settledAt?: number
  customerId: number
  level: 1 | 2
  shopSkuId: number
  quantity: number
  /** What the customer has paid, if it wasn't the usual price. */
  paid?: Fen
  /** Commissions of the samples have no stored order. */
  orderId?: number
}

/** Another seller, who appears only in the rankings. `profit` and `customers` are those of one day. */
export interface Rival {
  id: number
  name: string
  mobile: string
  profit: Fen
  customers: number
}

export interface Invited {
  id: number
  name: string
  mobile: string
  at: number
  saleCount: number
}

/** Without a bank, commissions are paid out with the salary. */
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
  /** Missing while the payout waits for approval. */
  answeredAt?: number
  refusal?: string
}
