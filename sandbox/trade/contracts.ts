import {sum, sumBy} from 'es-toolkit'
import type {ReceiveAddress} from '@/api/basic/address'
import type {TradeOrderCreateRequest, TradeRenderRequest} from '@/api/trade/checkout'
import {shareOut, type Fen} from '../money'
import type {Data} from '../records'
import type {Contract, Draft, Due, Order} from '../records/trade'
import type {CartLine, User} from '../records/users'
import {fail, newId, type Mall} from '../service'
import {bookPoints} from './balances'
import {leftOf, taxOf, typeOf} from './cart'
import type {Checkout, Part} from './checkout'
import {isStore} from './delivery'
import {ridersOf} from './order-delivery'
import {codeOf} from './ids'
import {closesAt, completeIfPaid, endPayments} from './payments'
import {timeSlotsOf} from './time-slots'

const newDue = (amount: number, now: number): Due => {
  const id = newId()
  return {id, payKey: `P${codeOf(id, now)}`, amount, ...(!amount && {paidAt: now})}
}

interface Purchase {
  draft: Draft
  checkout: Checkout
  given: TradeOrderCreateRequest
  address?: ReceiveAddress
  mall?: Mall
}

export function placeOrders(
  data: Data,
  user: User,
  {draft, checkout, given, address, mall = 'public'}: Purchase,
  now: number,
) {
  const shares = shareOut(
    checkout.due,
    checkout.parts.map(({total}) => total),
  )
  const orders = checkout.parts.map((part, index): Order => {
    const id = newId()
    const own = given.tradeOrderReqList.find(({shopId}) => shopId === part.shop.id)
    const way = checkout.isPickUp ? 'pick-up' : 'riders'
    const slotKey = draft.request.shopExpectedDeliveryTime?.[part.shop.id]
    const slots = timeSlotsOf(part, way, now)
    const riders = isStore(part.shop) && !checkout.isPickUp ? ridersOf(part, draft) : undefined
    return {
      id,
      code: codeOf(id, now),
      contractId: draft.id,
      userId: user.profile.id,
      shopId: part.shop.id,
      delivery: checkout.isPickUp ? 'SITE_PICK_UP' : 'SITE_SHIPPING',
      riders,
      // Without a choice of the buyer, the order comes as soon as possible.
      timeSlot:
        slots.find(({hashKey}) => hashKey === slotKey) ?? (riders || checkout.isPickUp ? slots.at(0) : undefined),
      address: checkout.isPickUp ? null : address,
      pickupPhone: given.pickupPhone,
      remark: own?.remark,
      groupId: draft.request.groupPurchasingId ?? undefined,
      invoice: given.buyerSelectedInvoiceList.find(({shop}) => shop?.id === part.shop.id)?.invoice,
      ...linesOf(part, shares[index], draft.request),
      ...paidOtherwise(checkout, part, shares[index]),
      steps: [],
      parcels: [],
      isInHouse: mall === 'in-house',
    }
  })
  for (const order of orders) data.orders[order.id] = order

  const contract: Contract = {
    id: draft.id,
    code: codeOf(draft.id, now),
    userId: user.profile.id,
    createdAt: now,
    orderIds: orders.map(({id}) => id),
    dues: [newDue(checkout.due, now)],
    payments: [],
    presale: checkout.presale && draft.request,
    spent: spentOn(checkout),
  }
  data.contracts[contract.id] = contract
  bookStock(data, orders, -1)
  bookSpent(data, user, contract, -1, now)
  const ordered = new Set((draft.request.renderTradeOrderLineReqVO ?? []).map(({cartLineId}) => cartLineId))
  user.cart = user.cart.filter(({id}: CartLine) => !ordered.has(id))
  completeIfPaid(data, contract, now)
  return contract
}

/**
 * The buyer of a presale, as if its balance had not been confirmed yet. Otherwise the beans and gift cards that pay for
 * it would seem spent when the buyer looks at it again.
 */
export function buyerBeforeBalance(data: Data, contract: Contract, now: number) {
  const buyer = structuredClone(data.users[contract.userId])
  bookSpent(data, buyer, contract, 1, now)
  return buyer
}

/** Until the balance is paid, the buyer can change how to pay it. */
export function confirmBalance(data: Data, contract: Contract, checkout: Checkout, now: number) {
  const [deposit, former] = contract.dues
  if (former?.amount === checkout.due) return
  endPayments(data, contract, now)
  const user = data.users[contract.userId]
  bookSpent(data, user, contract, 1, now)
  contract.spent = spentOn(checkout)
  bookSpent(data, user, contract, -1, now)
  // A phone that has begun to pay the former amount still asks by its key how the payment ended.
  contract.dues = [deposit, {...newDue(checkout.due, now), ...(former && {payKey: former.payKey})}]
  for (const [index, part] of checkout.parts.entries()) {
    const order = data.orders[contract.orderIds[index]]
    const paid = deposit.amount + checkout.due
    const {lines, ...sums} = linesOf(part, paid, contract.presale)
    Object.assign(order, sums, paidOtherwise(checkout, part, paid), {
      lines: lines.map((line, place) => ({...line, id: order.lines[place].id})),
    })
  }
  completeIfPaid(data, contract, now)
}

export function spentOn({coupon, parts, beans, points, cards, commission}: Checkout): Contract['spent'] {
  const coupons = [coupon, ...parts.map((part) => part.coupon)].flatMap((one) => one?.own.id ?? [])
  return {
    couponIds: coupons,
    beans: beans.used,
    points: points.needed,
    commission: commission.used,
    cards: cards.map(({card, amount}) => ({id: card.id, amount})),
  }
}

/** A deposit is paid with money alone. */
function paidOtherwise(checkout: Checkout, part: Part, paid: Fen): Pick<Order, 'paidOtherwise' | 'fullFreight'> {
  const {beans, points, cards, commission} = checkout
  const amounts = [beans.worth + points.worth, sumBy(cards, ({amount}) => amount), commission.used]
  const rest = Math.min(part.total - paid, sum(amounts))
  const [byBeans, byCards, byCommission] = shareOut(rest, amounts)
  return {paidOtherwise: {beans: byBeans, cards: byCards, commission: byCommission}, fullFreight: part.freight}
}

/** The money pays for the freight first. What is left is shared out among the lines. */
function linesOf(
  {entries, ...part}: Part,
  paid: Fen,
  request?: TradeRenderRequest,
): Pick<Order, 'lines' | 'freight' | 'total'> {
  const freight = Math.min(part.freight, paid)
  const costs = entries.map((entry) => leftOf(entry) + taxOf(entry))
  const shares = shareOut(paid - freight, costs)
  return {
    lines: entries.map((entry, index) => ({
      id: newId(),
      shopSkuId: entry.goods.shopSku.id,
      quantity: entry.quantity,
      type: typeOf(entry),
      campaignId: entry.campaign?.id,
      unitPrice: entry.unitPrice,
      usualPrice: entry.isForMembers ? entry.goods.shopSku.price : undefined,
      amount: entry.amount,
      reductions: entry.reductions,
      tax: taxOf(entry),
      points: entry.points,
      paid: shares[index],
      distributorId: request?.renderTradeOrderLineReqVO?.find(
        ({shopSkuId}) => Number(shopSkuId) === entry.line.shopSkuId,
      )?.distributorId,
    })),
    freight,
    total: paid,
  }
}

function bookStock({shopSkus}: Data, orders: Order[], sign: 1 | -1) {
  for (const {shopSkuId, quantity} of orders.flatMap(({lines}) => lines)) shopSkus[shopSkuId].stock += sign * quantity
}

/**
 * Gift cards get their money back at once. Coupons, beans and points return only when all orders of the contract are
 * cancelled.
 */
export function giveBackSpent(data: Data, order: Order, now: number) {
  const contract = data.contracts[order.contractId]
  giveBackCards(data, contract, order, now)
  if (contract.orderIds.some((id) => !data.orders[id].cancelledAt)) return
  bookSpent(data, data.users[contract.userId], contract, 1, now)
  contract.spent = {couponIds: [], beans: 0, points: 0, commission: 0, cards: []}
}

function giveBackCards({giftCards}: Data, {spent}: Contract, {id: orderId, paidOtherwise}: Order, at: number) {
  const wasDone = spent.cards.some((card) =>
    giftCards[card.id].uses.some((use) => use.orderId === orderId && use.amount > 0),
  )
  let left = wasDone ? 0 : paidOtherwise.cards
  for (const card of spent.cards) {
    const amount = Math.min(left, card.amount)
    if (!amount) continue
    left -= amount
    card.amount -= amount
    giftCards[card.id].uses.push({id: newId(), orderId, amount, at})
  }
}

function bookSpent(data: Data, user: User, {spent, orderIds}: Contract, sign: 1 | -1, now: number) {
  for (const own of user.coupons) if (spent.couponIds.includes(own.id)) own.status = sign < 0 ? 'FREEZE' : 'NOTUSE'
  const back = sign > 0 ? '回退' : ''
  bookPoints(user, 'beans', {at: now, amount: sign * spent.beans, reason: `健康豆抵扣${back}`})
  const {merchantId} = data.shops[data.orders[orderIds[0]].shopId]
  bookPoints(user, 'points', {at: now, merchantId, amount: sign * spent.points, reason: `积分抵扣${back}`})
  for (const {id, amount} of spent.cards) {
    if (amount) data.giftCards[id].uses.push({id: newId(), orderId: orderIds[0], amount: sign * amount, at: now})
  }
}

/** In milliseconds, or 0 if there is no limit. */
export const timeToPay = (data: Data, contract: Contract, now: number) =>
  Math.max(0, (closesAt(data, contract) ?? now) - now)

export function closeUnpaid(data: Data, now: number) {
  for (const contract of Object.values(data.contracts)) {
    const end = closesAt(data, contract)
    if (!contract.closedAt && end && now >= end) close(data, contract, end)
  }
}

export function cancelUnpaid(data: Data, contract: Contract, now: number) {
  if (contract.closedAt) return
  if (contract.dues.some(({amount, paidAt}) => paidAt && amount))
    fail('trade.contract.paid', '订单已支付，不能直接取消')
  close(data, contract, now)
}

function close(data: Data, contract: Contract, now: number) {
  contract.closedAt = now
  endPayments(data, contract, now)
  bookStock(
    data,
    contract.orderIds.map((id) => data.orders[id]),
    1,
  )
  bookSpent(data, data.users[contract.userId], contract, 1, now)
}
