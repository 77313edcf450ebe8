/*
 * Works out what a user has in points, beans and gift cards. No balance is stored: each is added
 * up from its entries when asked for, so booking an entry is enough to change it. Cancelled and
 * expired ledger entries stay in the list but don't count.
 */
import {sortBy, sumBy} from 'es-toolkit'
import {add} from '@/utils/arithmetic'
import type {Fen} from '../money'
import type {Data} from '../records'
import type {LedgerEntry} from '../records/membership'
import type {GiftCard} from '../records/trade'
import type {User} from '../records/users'
import {newId} from '../service'

type Ledger = 'points' | 'beans'

export const isInBalance = ({status}: LedgerEntry) => status !== 'CANCEL' && status !== 'EXPIRED'

/** Points belong to one merchant's card, beans to none. */
export const entriesOf = (user: User, ledger: Ledger, merchantId = user.member.merchantId) =>
  user[ledger].filter((entry) => ledger === 'beans' || entry.merchantId === merchantId)

/**
 * Without a merchant, `entriesOf` falls back on the one of the user's own card.
 */
export const pointsOf = (user: User, ledger: Ledger = 'points', merchantId?: number) =>
  entriesOf(user, ledger, merchantId)
    .filter(isInBalance)
    .reduce((sum, {amount}) => add(sum, amount), 0)

/** All that members have ever earned decides their level. */
export const growthOf = (user: User) =>
  sumBy(entriesOf(user, 'points').filter(isInBalance), ({amount}) => Math.max(0, amount))

export function bookPoints(user: User, ledger: Ledger, entry: Omit<LedgerEntry, 'id'>) {
  if (entry.amount) user[ledger].push({id: newId(), ...entry})
}

/**
 * Payments are negative uses: a card worth 5000 with a use of -1200 has 3800 left.
 */
export const balanceOf = ({value, uses}: GiftCard): Fen => value + sumBy(uses, ({amount}) => amount)

/** Gift cards that expire first also pay first. */
export const cardsOf = ({giftCards}: Data, {profile}: User) =>
  sortBy(
    Object.values(giftCards).filter(({ownerId}) => ownerId === profile.id),
    ['endAt'],
  )

/**
 * The card is already usable at `startAt`, but no longer at `endAt`.
 */
export const isUsable = (card: GiftCard, now: number) => balanceOf(card) > 0 && now >= card.startAt && now < card.endAt
