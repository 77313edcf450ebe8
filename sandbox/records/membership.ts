import type {Fen} from '../money'

export interface MemberCard {
  cardNo: string
  merchantId: number
  /** Where it was opened. */
  shopId: number
  openedAt: number
}

/** A change of the points or the health beans. A balance is the sum of those that count. */
export interface LedgerEntry {
  id: number
  at: number
  /** Below 0: they were spent. */
  amount: number
  reason: string
  /** Points belong to the card of one merchant. */
  merchantId?: number
  /** Earned by something else than shopping. */
  isBenefit?: boolean
  /** Neither "CANCEL" nor "EXPIRED" counts any more. */
  status?: 'CANCEL' | 'FROZEN' | 'EXPIRED'
  expiresAt?: number
}

/** Coins that were given under one rule. What is left is the sum of its changes. */
export interface CoinBatch {
  ruleId: number
  name: string
  merchantId: number
  beginsAt: number
  endsAt: number
  /** Kind 1 gives, 3 and 7 take. */
  changes: {at: number; kind: 1 | 3 | 7; place: string; amount: Fen}[]
}
