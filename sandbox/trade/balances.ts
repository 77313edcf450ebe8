import {range, sortBy, sumBy} from 'es-toolkit'
import type {Fen} from '../money'
import type {Data} from '../records'
import type {GiftCard, Order} from '../records/trade'
import type {User} from '../records/users'
import {fail} from '../service'
import {DAY} from '../time'
import {goodsOf} from './goods'

// What a buyer can pay with besides money.

const codes = {points: 'POINT_TYPE_CODE', beans: 'HEALTH_BEAN_TYPE_CODE'}

const accountOf = ({member}: User, kind: keyof typeof codes) =>
  member.pointAccountDOS?.find(({pointType}) => pointType?.pointTypeCode === codes[kind])

/** The user's, whichever card they show. */
export const pointsOf = (user: User, kind: keyof typeof codes = 'points') => accountOf(user, kind)?.availableAmt ?? 0

export function bookPoints(user: User, kind: keyof typeof codes, change: number) {
  const account = accountOf(user, kind)
  if (account) account.availableAmt = (account.availableAmt ?? 0) + change
}

export const balanceOf = ({value, uses}: GiftCard): Fen => value + sumBy(uses, ({amount}) => amount)

/** The one that expires first also pays first, in whatever order they were chosen. */
export const cardsOf = ({giftCards}: Data, {profile}: User) =>
  sortBy(
    Object.values(giftCards).filter(({ownerId}) => ownerId === profile.id),
    ['endAt'],
  )

/** Money can be taken from it. */
export const isUsable = (card: GiftCard, now: number) => balanceOf(card) > 0 && now >= card.startAt && now < card.endAt

/** Cards that were bought as codes, one for each piece. They belong to nobody yet: many are given away. */
export function issueCards(data: Data, {lines}: Order, now: number) {
  for (const line of lines) {
    const {product, shopSku} = goodsOf(data, line.shopSkuId)
    if (product.businessType !== 'ELECTRONIC_GIFT_CARD') continue
    for (const index of range(line.quantity)) {
      const id = line.id * 100 + index
      data.giftCards[id] = {
        id,
        number: `8860 ${String(id)
          .padStart(12, '0')
          .replace(/\d{4}(?=\d)/g, '$& ')}`,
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

/** Ties it to an account, for good. */
export function bindCard(card: GiftCard, {profile}: User, now: number) {
  if (card.ownerId) fail('gift.card.bound', '这张礼品卡已绑定账户')
  if (now >= card.endAt) fail('gift.card.expired', '这张礼品卡已过期')
  card.ownerId = profile.id
}

/** What a distributor has earned and not spent. */
export const commissionOf = ({contracts}: Data, {profile, commissions}: User): Fen =>
  sumBy(commissions, ({amount}) => amount) -
  sumBy(Object.values(contracts), ({userId, closedAt, spent}) =>
    userId === profile.id && !closedAt ? spent.commission : 0,
  )
