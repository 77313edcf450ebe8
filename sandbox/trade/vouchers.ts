import {range} from 'es-toolkit'
import type {OrderLineVoucher} from '@/api/trade/order'
import type {Data} from '../records'
import type {GiftCard, Order, OrderLine} from '../records/trade'
import type {User} from '../records/users'
import {byId, fail} from '../service'
import {DAY} from '../time'
import {quantityLeft} from './after-sales'
import {goodsOf, isGiftCard, isMembership, isService} from './goods'

// Gift cards and services arrive as codes. A gift card is used once somebody has added it to their account, a service
// once the buyer has been to the store.

/** Codes are issued once the order is paid and its group is full. */
export const vouchersIssuedAt = ({steps}: Order) => steps.find(({stage}) => stage !== 'GROUPING')?.at

/** The cards have no owner yet, since many are given away. */
export function issueCards(data: Data, {lines}: Order, now: number) {
  for (const line of lines) {
    const {product, shopSku} = goodsOf(data, line.shopSkuId)
    if (!isGiftCard(product)) continue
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

/**
 * The valid codes of an order line. A claim takes the last unused ones as soon as it is made. If it is refused or
 * withdrawn, they are valid again.
 */
export function vouchersOf(data: Data, order: Order, line: OrderLine): OrderLineVoucher[] {
  const left = quantityLeft(data, order, line)
  const issued = isService(goodsOf(data, line.shopSkuId).product)
    ? servicesOf(data, order, line).slice(0, left)
    : cardsOf(data, line)
  let unused = left - issued.filter(({isUsed}) => isUsed).length
  return issued.filter(({isUsed}) => isUsed || unused-- > 0)
}

const cardsOf = ({giftCards}: Data, {id: lineId}: OrderLine): OrderLineVoucher[] =>
  Object.values(giftCards)
    .filter(({orderLineId}) => orderLineId === lineId)
    .map(({id, number, code, ownerId, uses, endAt}) => ({
      id,
      couponCode: number,
      couponsPassword: code,
      isUsed: !!ownerId,
      useTime: uses.at(0)?.at,
      expirationTime: endAt,
    }))

function servicesOf(data: Data, order: Order, {id, shopSkuId, quantity}: OrderLine): OrderLineVoucher[] {
  const issuedAt = vouchersIssuedAt(order)
  if (issuedAt === undefined) return []
  const {serviceExpireDate = 90} = goodsOf(data, shopSkuId).product
  return range(quantity).map((index) => ({
    id: id * 100 + index,
    couponCode: String(7_100_000_000 + id * 100 + index),
    couponsPassword: String(((id + index) * 7919) % 1_000_000).padStart(6, '0'),
    isUsed: !!order.servicesUsedAt,
    useTime: order.servicesUsedAt,
    expirationTime: issuedAt + serviceExpireDate * DAY,
  }))
}

/** The quantity that the buyer can still claim. Used codes can't be given back, nor can a membership that has begun. */
export function claimableQuantity(data: Data, order: Order, line: OrderLine) {
  if (isMembership(goodsOf(data, line.shopSkuId).product)) return 0
  return quantityLeft(data, order, line) - vouchersOf(data, order, line).filter(({isUsed}) => isUsed).length
}

export function bindCard(data: Data, card: GiftCard, {profile}: User, now: number) {
  if (card.ownerId) fail('gift.card.bound', '这张礼品卡已绑定账户')
  if (now >= card.endAt) fail('gift.card.expired', '这张礼品卡已过期')
  if (isGivenBack(data, card)) fail('gift.card.returned', '这张礼品卡已申请退款，不能绑定')
  card.ownerId = profile.id
}

function isGivenBack(data: Data, {id: cardId, orderLineId}: GiftCard) {
  const order = Object.values(data.orders).find(({lines}) => lines.some(({id}) => id === orderLineId))
  return !!order && !vouchersOf(data, order, byId(order.lines, orderLineId!)).some(({id}) => id === cardId)
}
