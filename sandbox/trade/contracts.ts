import type {ReceiveAddress} from '@/api/basic/address'
import type {TradeOrderCreateRequest} from '@/api/trade/checkout'
import {shareOut} from '../money'
import type {Data} from '../records'
import type {Contract, Draft, Due, Order} from '../records/trade'
import type {CartLine, User} from '../records/users'
import {newId} from '../service'
import {HOUR, MINUTE} from '../time'
import {bookPoints} from './balances'
import {leftOf, taxOf, typeOf} from './cart'
import type {Checkout, Part} from './checkout'
import {isStore} from './delivery'
import {ridersOf} from './order-delivery'
import {completeIfPaid, endPayments} from './payments'
import {timeSlotsOf} from './time-slots'

const codeOf = (id: number, at: number) =>
  `${new Date(at + 8 * HOUR).toISOString().slice(0, 10).replaceAll('-', '')}${String(id).padStart(8, '0')}`

const newDue = (amount: number, now: number): Due => {
  const id = newId()
  return {id, payKey: `P${codeOf(id, now)}`, amount, ...(!amount && {paidAt: now})}
}

interface Purchase {
  draft: Draft
  checkout: Checkout
  given: TradeOrderCreateRequest
  address?: ReceiveAddress
}

/** Takes what the checkout counts with: stock, coupons, whatever pays besides money, and the lines of the cart. */
export function placeOrders(data: Data, user: User, {draft, checkout, given, address}: Purchase, now: number) {
  const shares = shareOut(
    checkout.due,
    checkout.parts.map(({total}) => total),
  )
  const orders = checkout.parts.map((part, index): Order => {
    const id = newId()
    const own = given.tradeOrderReqList.find(({shopId}) => shopId === part.shop.id)
    const way = checkout.isPickUp ? 'pick-up' : 'riders'
    const slotKey = draft.request.shopExpectedDeliveryTime?.[part.shop.id]
    const slots = timeSlotsOf(part.shop, way, now)
    const riders = isStore(part.shop) && !checkout.isPickUp ? ridersOf(part, draft) : undefined
    return {
      id,
      code: codeOf(id, now),
      contractId: draft.id,
      userId: user.profile.id,
      shopId: part.shop.id,
      delivery: checkout.isPickUp ? 'SITE_PICK_UP' : 'SITE_SHIPPING',
      riders,
      // Riders come as soon as they can.
      timeSlot: slots.find(({hashKey}) => hashKey === slotKey) ?? (riders ? slots.at(0) : undefined),
      address: checkout.isPickUp ? null : address,
      pickupPhone: given.pickupPhone,
      remark: own?.remark,
      groupId: draft.request.groupPurchasingId ?? undefined,
      invoice: given.buyerSelectedInvoiceList.find(({shop}) => shop?.id === part.shop.id)?.invoice,
      ...linesOf(part, shares[index]),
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

/** The buyer of a presale. What its balance has put aside counts as theirs, or a second look at it would cost more. */
export function buyerBefore(data: Data, contract: Contract, now: number) {
  const buyer = structuredClone(data.users[contract.userId])
  bookSpent(data, buyer, contract, 1, now)
  return buyer
}

/** The balance of a presale, as the buyer wants to pay it. Until it is paid they may change their mind. */
export function confirmBalance(data: Data, contract: Contract, checkout: Checkout, now: number) {
  const [deposit, former] = contract.dues
  if (former?.amount === checkout.due) return
  endPayments(data, contract, now)
  const user = data.users[contract.userId]
  bookSpent(data, user, contract, 1, now)
  contract.spent = spentOn(checkout)
  bookSpent(data, user, contract, -1, now)
  contract.dues = [deposit, newDue(checkout.due, now)]
  for (const [index, part] of checkout.parts.entries()) {
    const order = data.orders[contract.orderIds[index]]
    const {lines, ...sums} = linesOf(part, deposit.amount + checkout.due)
    Object.assign(order, sums, {lines: lines.map((line, place) => ({...line, id: order.lines[place].id}))})
  }
  completeIfPaid(data, contract, now)
}

function spentOn({coupon, parts, beans, points, cards, commission}: Checkout): Contract['spent'] {
  const coupons = [coupon, ...parts.map((part) => part.coupon)].flatMap((one) => one?.own.id ?? [])
  return {
    couponIds: coupons,
    beans: beans.used,
    points: points.needed,
    commission: commission.used,
    cards: cards.map(({card, amount}) => ({id: card.id, amount})),
  }
}

/** What paid besides money paid for the goods first. */
function linesOf({entries, ...part}: Part, paid: number): Pick<Order, 'lines' | 'freight' | 'total'> {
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
      amount: entry.amount,
      reductions: entry.reductions,
      tax: taxOf(entry),
      points: entry.points,
      paid: shares[index],
    })),
    freight,
    total: paid,
  }
}

function bookStock({shopSkus}: Data, orders: Order[], sign: 1 | -1) {
  for (const {shopSkuId, quantity} of orders.flatMap(({lines}) => lines)) shopSkus[shopSkuId].stock += sign * quantity
}

function bookSpent(data: Data, user: User, {spent, orderIds}: Contract, sign: 1 | -1, now: number) {
  for (const own of user.coupons) if (spent.couponIds.includes(own.id)) own.status = sign < 0 ? 'FREEZE' : 'NOTUSE'
  bookPoints(user, 'beans', sign * spent.beans)
  bookPoints(user, 'points', sign * spent.points)
  for (const {id, amount} of spent.cards) {
    if (amount) data.giftCards[id].uses.push({id: newId(), orderId: orderIds[0], amount: sign * amount, at: now})
  }
}

/** Until then an order can be paid. */
export const closesAt = ({createdAt}: Contract) => createdAt + 30 * MINUTE

export function closeUnpaid(data: Data, now: number) {
  for (const contract of Object.values(data.contracts)) {
    // A deposit that was paid is not lost so soon.
    const isUntouched = !contract.closedAt && contract.dues.every(({paidAt}) => !paidAt)
    if (isUntouched && now >= closesAt(contract)) close(data, contract, closesAt(contract))
  }
}

/** Gives back all but the lines of the cart. */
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
