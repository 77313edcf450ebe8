/*
 * Books points for completed orders, exchanges them for beans, sums up what a user spent at a
 * merchant, reads batches of coins and extends the paid membership. earnPoints can run again and
 * again: each order keeps in earnedPoints what was booked for it, and a run books only the
 * difference. Money is counted in fen, but points in whole yuan.
 */
import {sumBy} from 'es-toolkit'
import type {Fen} from '../money'
import type {Data} from '../records'
import type {CoinBatch} from '../records/membership'
import type {Order} from '../records/trade'
import type {User} from '../records/users'
import {fail} from '../service'
import {DAY} from '../time'
import {refundsOf} from './after-sales'
import {bookPoints, pointsOf} from './balances'
import {goodsOf, isMembership} from './goods'
import {cardAt} from './member-cards'

const completedAt = ({steps}: Order) => steps.find(({stage}) => stage === 'COMPLETE')?.at

const refundedOf = (data: Data, order: Order): Fen => sumBy(refundsOf(data, order), ({amount}) => amount)

/** Buyers who have the merchant's card get a point for each yuan of a completed order. Refunds take the points back. */
export function earnPoints(data: Data, now: number) {
  for (const order of Object.values(data.orders)) {
    const at = completedAt(order)
    const {merchantId} = data.shops[order.shopId]
    const user = data.users[order.userId]
    if (!at) continue
    // This is settled on the first run after completion: 0 lets the order earn, while null shuts
    // it out for good, even if the user gets a card later.
    if (order.earnedPoints === undefined) order.earnedPoints = cardAt(user, merchantId) ? 0 : null
    if (order.earnedPoints === null) continue
    // A total of 12950 fen earns 129 points. After a refund of 3000 fen, 9950 are left, which is
    // 99 points.
    const earned = Math.floor((order.total - refundedOf(data, order)) / 100)
    // If the buyer has spent the points already, the next ones are taken back.
    const change = Math.max(earned - order.earnedPoints, -pointsOf(user, 'points', merchantId))
    if (!change) continue
    bookPoints(user, 'points', {
      merchantId,
      amount: change,
      ...(change > 0 ? {at, reason: '购物', expiresAt: at + 365 * DAY} : {at: now, reason: '退货扣回'}),
    })
    // Only what was really booked is added. If 30 points should go back but the user has 20,
    // earnedPoints falls from 129 to 109, and a later run still looks for the other 10.
    order.earnedPoints += change
  }
}

/**
 * Covers the last 365 days: app orders by their completion, counter sales by the mobile number in
 * the profile. A refund lowers the amount, but its order still adds to count and lastAt. Without
 * purchases lastAt is 0.
 */
export function spendingOf(data: Data, user: User, merchantId: number, now: number) {
  const isCounted = (shopId: number, at: number) => data.shops[shopId].merchantId === merchantId && at > now - 365 * DAY
  const sales = data.storeSales.filter(
    ({mobile, ...sale}) => mobile === user.profile.mobile && isCounted(sale.shopId, sale.at),
  )
  const orders = Object.values(data.orders).filter((order) => {
    const at = order.userId === user.profile.id && !order.cancelledAt && completedAt(order)
    return at && isCounted(order.shopId, at)
  })
  // Counter sales are valued at the price that the pack has in the records now.
  const atCounter = sumBy(sales, ({buys}) => sumBy(buys, ([id, quantity]) => data.shopSkus[id].price * quantity))
  const times = [...sales.map(({at}) => at), ...orders.map((order) => completedAt(order) ?? 0)]
  return {
    amount: atCounter + sumBy(orders, (order) => order.total - refundedOf(data, order)),
    count: times.length,
    lastAt: Math.max(0, ...times),
  }
}

/** Only this merchant exchanges points. */
const EXCHANGE = {id: 1, merchantId: 31, points: 100, beans: 10}

export const exchangeRuleOf = (merchantId: number) => (merchantId === EXCHANGE.merchantId ? EXCHANGE : undefined)

export function exchangePoints(user: User, {merchantId, points}: {merchantId: number; points: number}, now: number) {
  const rule = exchangeRuleOf(merchantId) ?? fail('point.exchange.closed', '该商家暂未开放积分兑换')
  // With 100 points to a step, 300 points become 30 beans and 250 are refused. Writing !(points >
  // 0) refuses NaN too.
  if (!(points > 0) || points % rule.points) fail('point.exchange.amount', `请按${rule.points}积分的整数倍兑换`)
  if (points > pointsOf(user, 'points', merchantId)) fail('point.exchange.balance', '可用积分不足')
  // The checks come before both bookings, so a refused exchange takes no points.
  bookPoints(user, 'points', {at: now, merchantId, amount: -points, reason: '兑换健康豆'})
  bookPoints(user, 'beans', {at: now, amount: (points / rule.points) * rule.beans, reason: '积分兑换'})
}

export const leftOfCoins = ({changes}: CoinBatch): Fen =>
  sumBy(changes, ({kind, amount}) => (kind === 1 ? amount : -amount))

/** 1: the coins can be used. 2: none are left. 3: they have expired. */
export const statusOfCoins = (batch: CoinBatch, now: number) => (!leftOfCoins(batch) ? 2 : now < batch.endsAt ? 1 : 3)

export const coinsAt = (user: User, merchantId: number, now: number) =>
  user.coins.filter((batch) => batch.merchantId === merchantId && statusOfCoins(batch, now) === 1)

const DAYS: Record<string, number | undefined> = {月卡: 30, 季卡: 90, 年卡: 365}

/** The days of a bought card begin when the current membership ends. */
export function beginMembership(data: Data, user: User, orderIds: number[], now: number) {
  const lines = orderIds.flatMap((id) => data.orders[id].lines)
  // Two cards of 90 days give 180. A membership with a specification that DAYS doesn't list counts
  // as 365 days.
  const days = sumBy(lines, ({shopSkuId, quantity}) => {
    const {product, sku} = goodsOf(data, shopSkuId)
    return isMembership(product) ? quantity * (DAYS[sku.specification] ?? 365) : 0
  })
  if (!days) return
  const {member} = user
  // With 10 days left, a 30-day card ends 40 days from now; a lapsed membership starts afresh from
  // now. Each call adds the days again, so it must run once for a purchase.
  const from = Math.max(now, member.paidServiceRecord?.expiredAt ?? 0)
  member.isPaid = true
  member.paidServiceRecord = {
    ...member.paidServiceRecord,
    paidServiceRecordStatusDict: 'ENABLED',
    expiredAt: from + days * DAY,
  }
}
