import {range, sortBy, sumBy} from 'es-toolkit'
import type {Fen} from '../money'
import type {Data} from '../records'
import type {LedgerEntry} from '../records/membership'
import type {GiftCard, Order} from '../records/trade'
import type {User} from '../records/users'
import {fail, newId} from '../service'
import {DAY} from '../time'
import {goodsOf} from './goods'

type Ledger = 'points' | 'beans'

export const isInBalance = ({status}: LedgerEntry) => status !== 'CANCEL' && status !== 'EXPIRED'

/** Points belong to one merchant's card, beans to none. */
export const entriesOf = (user: User, ledger: Ledger, merchantId = user.member.merchantId) =>
  user[ledger].filter((entry) => ledger === 'beans' || entry.merchantId === merchantId)

export const pointsOf = (user: User, ledger: Ledger = 'points', merchantId?: number) =>
  sumBy(entriesOf(user, ledger, merchantId).filter(isInBalance), ({amount}) => amount)

/** All that members have ever earned decides their level. */
export const growthOf = (user: User) =>
  sumBy(entriesOf(user, 'points').filter(isInBalance), ({amount}) => Math.max(0, amount))

export function bookPoints(user: User, ledger: Ledger, entry: Omit<LedgerEntry, 'id'>) {
  if (entry.amount) user[ledger].push({id: newId(), ...entry})
}

export const balanceOf = ({value, uses}: GiftCard): Fen => value + sumBy(uses, ({amount}) => amount)

/** Gift cards that expire first also pay first. */
export const cardsOf = ({giftCards}: Data, {profile}: User) =>
  sortBy(
    Object.values(giftCards).filter(({ownerId}) => ownerId === profile.id),
    ['endAt'],
  )

export const isUsable = (card: GiftCard, now: number) => balanceOf(card) > 0 && now >= card.startAt && now < card.endAt

/** The cards have no owner yet, since many are given away. */
export function issueCards(data: Data, {lines}: Order, now: number) {
  for (const line of lines) {
    const {product, shopSku} = goodsOf(data, line.shopSkuId)
    if (product.businessType !== 'ELECTRONIC_GIFT_CARD') continue
    for (const index of range(line.quantity)) {
      const id = line.id * 100 + index
      data.giftCards[id] = {
        id,
        number: `8860${String(id).padStart(12, '0')}`.replace(/\d{4}(?=\d)/g, '$& '),
        code: `SGCARD${String((id * 48_271) % 10_000_000_019).padStart(11, '0')}`,
        value: shopSku.price,
        startAt: now,
        endAt: now + 365 * DAY,
        useRemark: '全场商品，礼品卡和会员卡除外',
        orderLineId: line.id,
        uses: [],
      }
    }
  }
}

export function bindCard(card: GiftCard, {profile}: User, now: number) {
  if (card.ownerId) fail('gift.card.bound', '这张礼品卡已绑定账户')
  if (now >= card.endAt) fail('gift.card.expired', '这张礼品卡已过期')
  card.ownerId = profile.id
}
