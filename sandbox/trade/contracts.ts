import {sumBy, uniq} from 'es-toolkit'
import type {OrderAddress} from '@/api/basic/address'
import type {CalculationRequest, TradeOrderCreateRequest} from '@/api/trade/checkout'
import type {Fen} from '../money'
import type {Data} from '../records'
import type {Contract, Draft, Due, GiftCard, Order, PaidOtherwise} from '../records/trade'
import type {User} from '../records/users'
import {fail, newId, type Mall} from '../service'
import {DAY} from '../time'
import {afterSalesOf, isOver, stillPaid} from './after-sales'
import {balanceOf, bookPoints} from './balances'
import {billsOf} from './bills'
import {takeOutOfCart} from './cart'
import type {Checkout} from './checkout'
import {BEANS_A_YUAN, POINTS_A_YUAN} from './deductions'
import {isStore} from './delivery'
import {codeOf} from './ids'
import {ridersOf} from './order-delivery'
import {closesAt, completeIfPaid, endPayments, isDepositPaid, isPaid} from './payments'
import {bookableSlot} from './time-slots'

const newDue = (amount: number, now: number): Due => {
  const id = newId()
  return {id, payKey: `P${codeOf(id, now)}`, amount, ...(!amount && {paidAt: now})}
}

export const draftOf = (id: number, request: CalculationRequest, checkout: Checkout): Draft => ({
  id,
  request,
  price: sumBy(checkout.parts, ({total}) => total),
  due: checkout.due,
  spent: spentOn(checkout),
})

interface Purchase {
  draft: Draft
  checkout: Checkout
  given: TradeOrderCreateRequest
  address?: OrderAddress
  mall?: Mall
}

export function placeOrders(
  data: Data,
  user: User,
  {draft, checkout, given, address, mall = 'public'}: Purchase,
  now: number,
) {
  const bills = billsOf(checkout, checkout.due, draft.request)
  const orders = checkout.parts.map((part, index): Order => {
    const id = newId()
    const own = given.tradeOrderReqList.find(({shopId}) => shopId === part.shop.id)
    const slotKey = draft.request.shopExpectedDeliveryTime?.[part.shop.id]
    const riders = isStore(part.shop) && !checkout.isPickUp ? ridersOf(part, draft) : undefined
    return {
      id,
      code: codeOf(id, now),
      contractId: draft.id,
      userId: user.profile.id,
      shopId: part.shop.id,
      delivery: checkout.isPickUp ? 'SITE_PICK_UP' : 'SITE_SHIPPING',
      riders,
      timeSlot: bookableSlot(part, checkout, slotKey, now),
      address: checkout.isPickUp ? null : address,
      pickupPhone: given.pickupPhone,
      remark: own?.remark,
      groupId: draft.request.groupPurchasingId ?? undefined,
      invoice: given.buyerSelectedInvoiceList.find(({shop}) => shop?.id === part.shop.id)?.invoice,
      ...bills[index],
      lines: bills[index].lines.map((line) => ({id: newId(), ...line})),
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
    spent: nothing(),
  }
  data.contracts[contract.id] = contract
  bookStock(data, orders, -1)
  bookSpent(data, contract, spentOn(checkout), now)
  for (const {cartLineId, tradeQty = 1} of draft.request.renderTradeOrderLineReqVO ?? []) {
    takeOutOfCart(user, ({id}) => id === cartLineId, tradeQty)
  }
  completeIfPaid(data, contract, now)
  return contract
}

/**
 * The buyer of a presale, as if its balance had not been confirmed yet. Otherwise the beans and coupons that pay for it
 * would seem spent when the buyer looks at it again.
 */
export function buyerBeforeBalance(data: Data, contract: Contract, now: number) {
  const buyer = structuredClone(data.users[contract.userId])
  bookSpent({...data, users: {[contract.userId]: buyer}}, {...contract}, nothing(), now)
  return buyer
}

/** Until the balance is paid, the buyer can change how to pay it. */
export function confirmBalance(data: Data, contract: Contract, checkout: Checkout, now: number) {
  const [deposit, former] = contract.dues
  if (former?.amount === checkout.due) return
  endPayments(data, contract, now)
  bookSpent(data, contract, spentOn(checkout), now)
  // A phone that has begun to pay the former amount still asks by its key how the payment ended.
  contract.dues = [deposit, {...newDue(checkout.due, now), ...(former && {payKey: former.payKey})}]
  const bills = billsOf(checkout, deposit.amount + checkout.due, contract.presale)
  for (const [index, {lines, ...sums}] of bills.entries()) {
    const order = data.orders[contract.orderIds[index]]
    Object.assign(order, sums, {lines: lines.map((line, place) => ({...order.lines[place], ...line}))})
  }
  completeIfPaid(data, contract, now)
}

function bookStock({shopSkus}: Data, orders: Order[], sign: 1 | -1) {
  for (const {shopSkuId, quantity} of orders.flatMap(({lines}) => lines)) shopSkus[shopSkuId].stock += sign * quantity
}

type Spent = Contract['spent']

const nothing = (): Spent => ({couponIds: [], beans: 0, points: 0, commission: 0, cardIds: []})

const spentOn = ({coupon, parts, beans, points, cards, commission}: Checkout): Spent => ({
  couponIds: [coupon, ...parts.map((part) => part.coupon)].flatMap((one) => one?.own.id ?? []),
  beans: beans.used,
  points: points.needed,
  commission: commission.used,
  cardIds: cards.map(({card}) => card.id),
})

/**
 * `next` is what the buyer gives besides money from now on, such as beans. Takes what is new in it from the buyer, and
 * gives back what it no longer contains.
 */
function bookSpent(data: Data, contract: Contract, next: Spent, at: number) {
  const {spent: last, userId} = contract
  const user = data.users[userId]
  contract.spent = next
  for (const own of user.coupons) {
    const isHeld = next.couponIds.includes(own.id)
    if (isHeld !== last.couponIds.includes(own.id)) own.status = isHeld ? 'FREEZE' : 'NOTUSE'
  }
  const reasonFor = (name: string, amount: number) => `${name}抵扣${amount > 0 ? '回退' : ''}`
  const beans = last.beans - next.beans
  bookPoints(user, 'beans', {at, amount: beans, reason: reasonFor('健康豆', beans)})
  const points = last.points - next.points
  const {merchantId} = data.shops[data.orders[contract.orderIds[0]].shopId]
  bookPoints(user, 'points', {at, merchantId, amount: points, reason: reasonFor('积分', points)})
  const cards = uniq([...last.cardIds, ...next.cardIds]).map((id) => data.giftCards[id])
  for (const orderId of contract.orderIds) {
    const share = contract.closedAt ? 0 : stillPaid(data, data.orders[orderId]).cards
    bookCards(cards, {orderId, share}, at)
  }
}

const EXTENSION = 30 * DAY

/**
 * Takes an order's share from the cards, or gives back what exceeds it. The record of a card names each order that it
 * has paid for. The cards that pay first get their money back last. A card that has expired by then is extended, because
 * nobody could spend the money otherwise.
 */
function bookCards(cards: GiftCard[], {orderId, share}: {orderId: number; share: Fen}, at: number) {
  const paidBy = ({uses}: GiftCard) => -sumBy(uses, (use) => (use.orderId === orderId ? use.amount : 0))
  let change = sumBy(cards, paidBy) - share
  for (const card of change > 0 ? cards.toReversed() : cards) {
    const amount = change > 0 ? Math.min(change, paidBy(card)) : Math.max(change, -balanceOf(card))
    if (amount) card.uses.push({id: newId(), orderId, amount, at})
    if (amount > 0 && at >= card.endAt) card.endAt = at + EXTENSION
    change -= amount
  }
}

/**
 * After a refund, gives back whatever had paid for the goods besides money. Coupons return only with the last goods of
 * the whole purchase.
 */
export function giveBackSpent(data: Data, contract: Contract, now: number) {
  const {spent} = contract
  const orders = contract.orderIds.map((orderId) => data.orders[orderId])
  const isAllBack = orders.every((order) => order.cancelledAt && afterSalesOf(data, order).every(isOver))
  const left = (way: keyof PaidOtherwise) => sumBy(orders, (order) => stillPaid(data, order)[way])
  const next: Spent = {
    couponIds: isAllBack ? [] : spent.couponIds,
    beans: Math.ceil((left('beans') * BEANS_A_YUAN) / 100),
    points: Math.ceil((left('points') * POINTS_A_YUAN) / 100),
    commission: left('commission'),
    cardIds: spent.cardIds,
  }
  bookSpent(data, contract, next, now)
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
  if (isPaid(contract) || isDepositPaid(contract)) fail('trade.contract.paid', '订单已支付，不能直接取消')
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
  bookSpent(data, contract, nothing(), now)
}
