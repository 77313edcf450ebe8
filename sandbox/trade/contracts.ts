import {sumBy} from 'es-toolkit'
import type {ReceiveAddress} from '@/api/basic/address'
import type {TradeOrderCreateRequest} from '@/api/trade/checkout'
import {PAYMENT_STATUS} from '@/constants/payment'
import {shareOut} from '../money'
import type {Data} from '../records'
import type {BuyingGroup} from '../records/campaigns'
import type {Contract, Draft, Due, Order, Payment} from '../records/trade'
import type {CartLine, User} from '../records/users'
import {fail, newId} from '../service'
import {HOUR, MINUTE, SECOND} from '../time'
import {bookPoints} from './balances'
import {isOpen, sizeOf} from './buying-groups'
import {leftOf, taxOf, type CartEntry} from './cart'
import type {Checkout, Part} from './checkout'
import {isStore} from './delivery'
import {timeSlotsOf} from './time-slots'

/** An order that is not paid in this time is closed. */
export const UNPAID_FOR = 30 * MINUTE

const codeOf = (id: number, at: number) =>
  `${new Date(at + 8 * HOUR).toISOString().slice(0, 10).replaceAll('-', '')}${String(id).padStart(8, '0')}`

const newDue = (amount: number, now: number): Due => {
  const id = newId()
  return {id, payKey: `P${codeOf(id, now)}`, amount, ...(!amount && {paidAt: now})}
}

/** Of a presale with a deposit: the balance too. */
export const isPaid = ({dues, presale, closedAt}: Contract) =>
  !closedAt && dues.length >= (presale ? 2 : 1) && dues.every(({paidAt}) => paidAt)

/** What is to be paid next, if anything is. */
export const dueOf = ({dues}: Contract) => dues.find(({paidAt}) => !paidAt)

/** The contract to which a payment's name belongs. */
export function findDue({contracts}: Data, payKey: unknown) {
  for (const contract of Object.values(contracts)) {
    const due = contract.dues.find((one) => one.payKey === String(payKey))
    if (due) return {contract, due}
  }
  return fail('trade.payment.unknown', '没有找到这笔交易')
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
  if (isPaid(contract)) complete(data, contract, now)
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
  for (const payment of contract.payments) if (isUnderWay(payment)) endPayment(data, payment, PAYMENT_STATUS.CLOSE, now)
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
  if (isPaid(contract)) complete(data, contract, now)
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

/** How its riders come: as the buyer has chosen, else as the store usually sends them. */
export function ridersOf({shop, entries}: Part, {request}: Pick<Draft, 'request'>) {
  const offered = riderTypesOf({shop, entries})
  const chosen = request.deliveryTypeChangeInfo?.shopIdAndTypeMap?.[shop.id]
  return offered.find((type) => type === chosen) ?? offered.at(0)
}

/** Whoever brings goods in half an hour can also take longer. */
export function riderTypesOf({shop, entries}: Pick<Part, 'shop' | 'entries'>) {
  if (entries.some(({goods}) => goods.product.transportMethod === 'COLD_CHAIN')) return ['COLD_CHAIN_SELF_RAPID']
  return shop.shipType.includes('RAPID') ? ['RAPID', 'CITY'] : ['CITY']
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

export const typeOf = ({line, unitPrice}: CartEntry) =>
  line.rewardOf === undefined ? 'NORMAL' : unitPrice ? 'EXCHANGE' : 'GIFT'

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

/** Gives back all but the lines of the cart. */
export function closeContract(data: Data, contract: Contract, now: number) {
  contract.closedAt = now
  for (const payment of contract.payments) if (isUnderWay(payment)) endPayment(data, payment, PAYMENT_STATUS.CLOSE, now)
  bookStock(
    data,
    contract.orderIds.map((id) => data.orders[id]),
    1,
  )
  bookSpent(data, data.users[contract.userId], contract, 1, now)
}

const isUnderWay = ({status}: Payment) => status === PAYMENT_STATUS.PENDING

export function checkUnpaid({closedAt}: Contract, {paidAt}: Due) {
  if (closedAt) fail('trade.contract.closed', '订单已关闭，请重新下单')
  if (paidAt) fail('trade.contract.paid', '订单已支付')
}

/** A new attempt ends the last one, so that a sum is never paid twice. */
export function openPayment(data: Data, {contract, due, channel}: PaymentOpening, now: number) {
  checkUnpaid(contract, due)
  for (const payment of contract.payments) if (isUnderWay(payment)) endPayment(data, payment, PAYMENT_STATUS.CLOSE, now)
  const payment: Payment = {
    id: newId(),
    dueId: due.id,
    channel,
    amount: due.amount,
    status: PAYMENT_STATUS.PENDING,
    startedAt: now,
    updatedAt: now,
  }
  contract.payments.push(payment)
  return payment
}

interface PaymentOpening {
  contract: Contract
  due: Due
  /** A `PAY_CHANNEL_ENUM`. */
  channel: string
}

export const findPayment = ({contracts}: Data, id: unknown) =>
  Object.values(contracts)
    .flatMap(({payments}) => payments)
    .find((payment) => payment.id === Number(id)) ?? fail('trade.payment.unknown', '没有找到这笔支付')

/** Whoever comes too late changes nothing any more. */
export function endPayment(data: Data, payment: Payment, status: Payment['status'], now: number) {
  if (!isUnderWay(payment)) return
  Object.assign(payment, {status, updatedAt: now})
  if (status !== PAYMENT_STATUS.SUCCESS) return
  const contract = Object.values(data.contracts).find(({payments}) => payments.includes(payment))!
  contract.dues.find(({id}) => id === payment.dueId)!.paidAt = now
  if (isPaid(contract)) complete(data, contract, now)
}

/** What happens once all is paid. */
function complete(data: Data, contract: Contract, now: number) {
  const user = data.users[contract.userId]
  for (const own of user.coupons) if (contract.spent.couponIds.includes(own.id)) own.status = 'USE'
  for (const order of contract.orderIds.map((id) => data.orders[id])) joinGroup(data, user, order, now)
}

function joinGroup(data: Data, {profile}: User, order: Order, now: number) {
  const campaign = order.lines
    .map(({campaignId = 0}) => data.campaigns[campaignId])
    .find((one) => one?.playType === 'GROUP_PURCHASING')
  if (!campaign) return
  const {id, nickname = '', avatar = ''} = profile
  const member = {id: id ?? 0, name: nickname, avatar}
  const joined = order.groupId ? data.groups[order.groupId] : undefined
  if (joined && isOpen(data, joined, now)) joined.members.push(member)
  else {
    const group: BuyingGroup = {id: newId(), campaignId: campaign.id, expiredAt: now + 24 * HOUR, members: [member]}
    data.groups[group.id] = group
    order.groupId = group.id
  }
}

export const isGroupFull = (data: Data, group: BuyingGroup) => group.members.length >= sizeOf(data, group)

const TEST_PAYMENT_MS = 2 * SECOND
const SCANNING_MS = 10 * SECOND

/** The test payment goes through by itself, and a customer who is shown a code scans it. */
const paidByItselfAt = ({channel, startedAt, codeShownAt}: Payment) =>
  channel === 'MOCKPAY' ? startedAt + TEST_PAYMENT_MS : codeShownAt && codeShownAt + SCANNING_MS

export function settleContracts(data: Data, now: number) {
  for (const contract of Object.values(data.contracts)) {
    for (const payment of contract.payments) {
      const paidAt = paidByItselfAt(payment)
      if (paidAt && now >= paidAt) endPayment(data, payment, PAYMENT_STATUS.SUCCESS, paidAt)
    }
    const closesAt = contract.createdAt + UNPAID_FOR
    // A deposit that was paid is not lost so soon.
    const isUntouched = !contract.closedAt && contract.dues.every(({paidAt}) => !paidAt)
    if (isUntouched && now >= closesAt) closeContract(data, contract, closesAt)
  }
}

export const paidAmountOf = ({payments}: Contract) =>
  sumBy(payments, ({status, amount}) => (status === PAYMENT_STATUS.SUCCESS ? amount : 0))
