/*
 * Finds the first reason why a checkout can't become an order, or undefined if there is none. The
 * checks run in a fixed order and stop at the first hit: cart, prescriptions, stock, staff quota,
 * points, group, reach and minimum. Stock is judged by pack, so packOf first merges the lines that
 * draw on the same one.
 */
import {groupBy, sumBy, uniq} from 'es-toolkit'
import type {CalculationRequest, RequestedLine} from '@/api/trade/checkout'
import type {Data} from '../records'
import type {User} from '../records/users'
import {byId, type Mall} from '../service'
import {askedWith} from './asked-lines'
import {isOpen} from './buying-groups'
import {hasDelivery, type CartEntry} from './cart'
import type {Checkout} from './checkout'
import {delivers} from './delivery'
import {areCovered} from './demands'
import {minimumNotice} from './order-delivery'
import {quotaOf} from './staff-quota'

export interface Obstacle {
  reason: string
  /**
   * An address out of reach gives 1, a shortage that leaves other goods to buy gives 3 together
   * with left, and the rest give 0.
   */
  operation: '0' | '1' | '3'
  /** How much of each pack can still be bought, in all lines together, by the id that was asked for. */
  left?: Record<string, number>
}

export function obstacleOf(
  data: Data,
  user: User,
  request: CalculationRequest,
  {checkout, mall}: {checkout: Checkout; mall: Mall},
  now: number,
) {
  const {parts, invalid, isPickUp, address, position, points} = checkout
  // Another phone may have ordered the same cart in the meantime.
  const isInCart = ({cartLineId, tradeQty = 1}: RequestedLine) =>
    !cartLineId || user.cart.some(({id, skuQty}) => id === cartLineId && skuQty >= tradeQty)
  // Lines that name no cart line pass. For the others the cart must still hold at least the
  // quantity asked for, which is 1 if none is given.
  if (!(request.renderTradeOrderLineReqVO ?? []).every(isInCart)) {
    return obstacle('0', '这些商品已经下单，或已从购物车移除')
  }
  const entries = parts.flatMap((part) => part.entries)
  if (!areCovered(data, user, request, entries)) return obstacle('0', '处方已使用或已失效，请重新问诊')
  const packs = Object.values(groupBy(entries, ({goods}) => goods.shopSku.id)).map(packOf)
  const short = [...packs.filter(({most, asked}) => most < asked), ...invalid]
  // An order without entries stops here too, even if nothing is short.
  if (short.length || !entries.length) {
    const available = packs.filter(({most}) => most > 0)
    // This holds each pack that can still be bought, not just the short ones, so a pack with 2
    // left of 5 asked appears with 2.
    const left = Object.fromEntries(available.map(({line, most}) => [askedWith(line, request)?.shopSkuId, most]))
    const name = uniq(short.map(({goods}) => goods.product.name)).join('、')
    return Object.keys(left).length
      ? obstacle('3', `“${name}”库存不足，其余商品仍可购买`, left)
      : obstacle('0', `“${name}”已售罄或已下架，看看其他商品吧`)
  }
  if (mall === 'in-house' && checkout.due > quotaOf(data, user).left) return obstacle('0', '内购额度不足，请减少商品')
  if (points.needed > points.balance) return obstacle('0', `积分不足，您当前有${points.balance}积分`)
  const group = request.groupPurchasingId && byId(data.groups, request.groupPurchasingId)
  if (group && !isOpen(data, group, now)) return obstacle('0', '该团已满员或已结束，请重新开团')
  // Reach matters only for goods that are delivered, and only once an address is chosen.
  const far = parts.find(
    ({shop, entries: own}) => !isPickUp && hasDelivery(own) && address && !delivers(shop, position),
  )
  if (far) return obstacle('1', `收货地址超出${far.shop.name}的配送范围，请更换地址`)
  const small = !isPickUp && parts.find(({isBelowMinimum}) => isBelowMinimum)
  if (small) return obstacle('0', `${small.shop.name}${minimumNotice(small.shop)}，请多选些商品或单独下单`)
  return undefined
}

/** The lines of a pack share its stock: what was bought, gifts and exchange purchases. */
function packOf(lines: CartEntry[]) {
  const [{goods}] = lines
  const asked = sumBy(lines, ({quantity}) => quantity)
  // Each line is capped on its own before the stock caps the sum. Lines of 3 with a maximum of 2
  // and of 1 with a maximum of 1 ask for 4 but allow 3, so the pack is short even with 5 in stock.
  const allowed = sumBy(lines, ({quantity, maxQuantity}) => Math.min(quantity, maxQuantity))
  return {goods, line: lines[0].line, asked, most: Math.min(allowed, goods.shopSku.stock)}
}

const obstacle = (operation: Obstacle['operation'], reason: string, left?: Record<string, number>): Obstacle => ({
  operation,
  reason,
  left,
})
