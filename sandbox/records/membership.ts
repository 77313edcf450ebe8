import type {Fen} from '../money'

export interface MemberCard {
  cardNo: string
  merchantId: number
  shopId: number
  openedAt: number
}

/** A change of a user's points or health beans. The balance is the sum of these changes. */
export interface LedgerEntry {
  id: number
  at: number
  amount: number
  reason: string
  /** Points belong to the card of one merchant, beans to none. */
  merchantId?: number
  /** The points were earned by something else than shopping. */
  isBenefit?: boolean
  /** Entries that are "CANCEL" or "EXPIRED" don't count in the balance. */
  status?: 'CANCEL' | 'FROZEN' | 'EXPIRED'
  expiresAt?: number
}

/** Coins that a merchant has given under one rule. The balance is worked out from `changes`. */
export interface CoinBatch {
  ruleId: number
  name: string
  merchantId: number
  beginsAt: number
  endsAt: number
  /** Kind 1 adds coins, kinds 3 and 7 take them away. */
  changes: {at: number; kind: 1 | 3 | 7; place: string; amount: Fen}[]
}
