/*
 * Moves after-sale claims from application to their end, and books what the stages bring about.
 * Each type of claim has a fixed way of stages, and the last entry of `steps` is where it stands.
 * The clock, the buyer and the staff take the steps, mostly through `enter`, which also changes
 * stock, sends the goods of an exchange and settles refunds. `apply`, `cancelPaid` and
 * `refundPart` first let `reckonClaim` check the lines and work out the money, then `begin` stores
 * the claim. Everything works on `data` in place, so these checks run before a claim is stored.
 */
import {mapValues, sumBy} from 'es-toolkit'
import {GROUP_PURCHASING_STATUS} from '@/constants/order'
import type {Fen} from '../money'
import type {Data} from '../records'
import type {AfterSale, AfterSaleStage, Order, OrderLine} from '../records/trade'
import {byId, fail, newId} from '../service'
import {
  claimsOf,
  exchangesFor,
  isInVain,
  isKept,
  isOver,
  isUnsent,
  quantityLeft,
  refundOfGoods,
  stageOf,
  worthOf,
} from './after-sales'
import {groupStatusOf} from './buying-groups'
import {giveBackSpent} from './contracts'
import {goodsOf, isToDeliver, quantityOf} from './goods'
import {codeOf} from './ids'
import {newParcel, statusOf, STEP_MS} from './orders'
import {isRefused} from './review'
import {claimableQuantity, vouchersOf} from './vouchers'

// The steps of a claim. Some are taken by the clock, others by the buyer or the staff.

const REFUND: AfterSaleStage[] = ['WAITING_FOR_AUDIT_BY_SELLER', 'WAITING_FOR_REFUND', 'REFUND_DONE']

/**
 * The first entry is the stage in which `begin` puts a new claim. Refusal and withdrawal are on no
 * way, because they can end a claim early.
 */
const WAYS: Record<AfterSale['type'], AfterSaleStage[]> = {
  SALE_CANCEL_AFTER_PAID: ['WAITING_FOR_REFUND', 'REFUND_DONE'],
  SALE_CANCEL_BEFORE_SHIP: REFUND,
  SALE_REFUND: REFUND,
  SALE_RETURN: [
    'WAITING_FOR_AUDIT_BY_SELLER',
    'WAITING_FOR_BUYER_RETURN',
    'WAITING_FOR_QC_DONE',
    'WAITING_FOR_REFUND',
    'REFUND_DONE',
  ],
  SALE_EXCHANGE: [
    'WAITING_FOR_AUDIT_BY_SELLER',
    'WAITING_FOR_BUYER_RETURN',
    'WAITING_FOR_QC_DONE',
    'WAITING_FOR_SELLER_SHIP',
    'WAITING_FOR_BUYER_CONFIRMED',
    'REVERSE_DONE',
  ],
}

/**
 * The clock must not leave these by itself. The first ends when the buyer sends the goods back,
 * the second when the order with the new goods is complete.
 */
const WAITS_FOR_BUYER: AfterSaleStage[] = ['WAITING_FOR_BUYER_RETURN', 'WAITING_FOR_BUYER_CONFIRMED']

/**
 * Catches up on the steps that are due. Each is dated from when it was due, not from `now`: a
 * refund claimed at t, if looked at only at t + 2 * STEP_MS, enters WAITING_FOR_REFUND at t +
 * STEP_MS and REFUND_DONE at t + 2 * STEP_MS in one call.
 */
export function advanceAfterSales(data: Data, now: number) {
  for (const afterSale of Object.values(data.afterSales)) {
    for (let next = nextStep(data, afterSale); next && next.at <= now; next = nextStep(data, afterSale)) {
      enter(data, afterSale, next.stage, next.at)
    }
  }
}

/**
 * Gives undefined at the end of the way. The claim's stage has to be on it, since `indexOf` gives
 * -1 otherwise and the way's first stage would follow.
 */
const stageAfter = (afterSale: AfterSale) => {
  const way = WAYS[afterSale.type]
  return way[way.indexOf(stageOf(afterSale)) + 1]
}

function nextStep(data: Data, afterSale: AfterSale) {
  const {steps, newOrderId = 0, text} = afterSale
  const {stage, at} = steps.at(-1)!
  if (isOver(afterSale)) return undefined
  const next = stageAfter(afterSale)
  // This has to be asked before the check for waiting stages below, which include this one. The
  // claim ends at the time when the new order was completed.
  if (stage === 'WAITING_FOR_BUYER_CONFIRMED') {
    const received = data.orders[newOrderId].steps.find((step) => step.stage === 'COMPLETE')
    return received && {stage: next, at: received.at}
  }
  if (afterSale.isResting || WAITS_FOR_BUYER.includes(stage)) return undefined
  const isClosed = stage === 'WAITING_FOR_AUDIT_BY_SELLER' && isRefused(text)
  return {stage: isClosed ? ('REVERSE_CLOSE' as const) : next, at: at + STEP_MS}
}

/** Takes the next step even if it isn't due yet, unless it is the buyer's. */
export function takeClaimStep(data: Data, afterSale: AfterSale, now: number) {
  const next = stageAfter(afterSale)
  if (next && !WAITS_FOR_BUYER.includes(stageOf(afterSale))) enter(data, afterSale, next, now)
}

export function refuse(data: Data, afterSale: AfterSale, reason: string, now: number) {
  delete afterSale.isResting
  // Has to be set before `enter`, which otherwise fills in its own reason.
  afterSale.refusal = reason
  enter(data, afterSale, 'REVERSE_CLOSE', now)
}

function enter(data: Data, afterSale: AfterSale, stage: AfterSaleStage, at: number) {
  // The step is stored first, because `isRefundedWhole` further down counts this claim as done
  // only by its last step.
  afterSale.steps.push({stage, at})
  if (stage === 'REVERSE_CLOSE') afterSale.refusal ??= '经核实，该商品不符合退换条件，如有疑问请联系客服'
  // Puts the goods that an exchange had reserved back in stock. Each call adds them again, so a
  // claim must not go on to another stage after this.
  if (isInVain(afterSale)) bookExchange(data, data.orders[afterSale.orderId], afterSale, 1)
  if (stage === 'WAITING_FOR_BUYER_CONFIRMED') afterSale.newOrderId = sendExchange(data, afterSale, at)
  if (stage === 'REFUND_DONE' || stage === 'REVERSE_DONE') settle(data, afterSale, at)
}

function settle(data: Data, afterSale: AfterSale, at: number) {
  const order = data.orders[afterSale.orderId]
  const takeBack = (shopSkuId: number, quantity: number) => {
    if (!isKept(afterSale)) data.shopSkus[shopSkuId].stock += quantity
  }
  for (const {orderLineId, quantity} of afterSale.lines) takeBack(byId(order.lines, orderLineId).shopSkuId, quantity)
  // With an exchange the old goods return to stock, but nothing that was spent comes back.
  if (afterSale.type === 'SALE_EXCHANGE') return
  if (!order.cancelledAt && isRefundedWhole(data, order)) {
    order.cancelledAt = at
    // Gifts go back with the goods that they came with.
    for (const line of order.lines) takeBack(line.shopSkuId, quantityLeft(data, order, line))
  }
  giveBackSpent(data, data.contracts[order.contractId], at)
}

/**
 * Gifts don't count here, because `settle` takes them back once the other lines are.
 */
const isTakenBack = (data: Data, order: Order) =>
  order.lines.every((line) => line.type === 'GIFT' || !quantityLeft(data, order, line))

/** While another claim is open, the order counts as bought: that claim may be refused, or bring other goods. */
const isRefundedWhole = (data: Data, order: Order) =>
  isTakenBack(data, order) && claimsOf(data, order).every((claim) => stageOf(claim) === 'REFUND_DONE')

/** The goods that an exchange will bring are reserved from the start, so that nobody else buys them. */
function bookExchange(data: Data, order: Order, {type, lines}: Pick<AfterSale, 'type' | 'lines'>, sign: 1 | -1) {
  if (type !== 'SALE_EXCHANGE') return
  const booked = lines.map(({orderLineId, quantity, exchangeSkuId}) => ({
    shopSku: data.shopSkus[exchangeSkuId ?? byId(order.lines, orderLineId).shopSkuId],
    change: sign * quantity,
  }))
  // The lines are checked before any stock changes, so a failure leaves nothing half booked. With
  // 1 in stock, reserving 2 gives 1 - 2 = -1 and fails.
  if (booked.some(({shopSku, change}) => shopSku.stock + change < 0)) {
    fail('reverse.exchange.sold.out', '想换的商品库存不足，请重新选择')
  }
  for (const {shopSku, change} of booked) shopSku.stock += change
}

/**
 * Creates a second order for the replacement and returns its id, by which the claim later learns
 * that the buyer has it. Fields that aren't replaced, such as the buyer and the shop, are those of
 * the former order. The sums of money have to be set to zero, or the former payment would count
 * twice.
 */
function sendExchange(data: Data, {id: exchangeFor, orderId, lines}: AfterSale, at: number) {
  const former = data.orders[orderId]
  const id = newId()
  const newLines = lines.map(({orderLineId, quantity, exchangeSkuId}) => {
    const line = byId(former.lines, orderLineId)
    const reductions = {SHOP: 0, PLATFORM: 0, SHOP_COUPON: 0, PLATFORM_COUPON: 0}
    const free = {unitPrice: 0, usualPrice: undefined, amount: 0, reductions, tax: 0, points: 0, paid: 0}
    const paidOtherwise = mapValues(line.paidOtherwise, () => 0)
    return {...line, ...free, paidOtherwise, id: newId(), shopSkuId: exchangeSkuId ?? line.shopSkuId, quantity}
  })
  data.orders[id] = {
    ...former,
    isResting: false,
    isPostponed: false,
    id,
    exchangeFor,
    code: codeOf(id, at),
    lines: newLines,
    freight: 0,
    fullFreight: 0,
    total: 0,
    paidOtherwise: mapValues(former.paidOtherwise, () => 0),
    riders: undefined,
    delivery: 'SITE_SHIPPING',
    steps: [{stage: 'UN_RECEIVED', at}],
    parcels: [
      newParcel(
        '松果速运',
        newLines.map((line) => [line.id, line.quantity]),
        at,
      ),
    ],
  }
  return id
}

/** Buyers check chilled goods at the door. Once they have signed for them, they can't give them back. */
const isAccepted = (data: Data, {riders, steps}: Order, {shopSkuId}: OrderLine) =>
  riders === 'COLD_CHAIN_SELF_RAPID' &&
  steps.at(-1)?.stage === 'COMPLETE' &&
  goodsOf(data, shopSkuId).product.transportMethod === 'COLD_CHAIN'

/**
 * Tells which claims are possible now; an empty list means none. One suitable line among `lines`
 * is enough, which is why `apply` asks for each line separately.
 */
export function typesFor(data: Data, order: Order, lines = order.lines): AfterSale['type'][] {
  const stage = order.steps.at(-1)?.stage
  const isDelivery = order.delivery === 'SITE_SHIPPING' && !order.exchangeFor
  if (order.archivedAt || statusOf(data, order) === 'CANCEL_ALL') return []
  const left = lines.filter((line) => claimableQuantity(data, order, line) > 0 && !isAccepted(data, order, line))
  if (!left.length) return []
  // Goods that the buyer is to fetch get past this at UN_DELIVERY, and end with no claim at the
  // check for COMPLETE.
  if (stage === 'UN_DELIVERY' && isDelivery) return ['SALE_CANCEL_BEFORE_SHIP']
  if (stage === 'DELIVERING' || stage === 'PENDING_USE') return ['SALE_REFUND']
  if (stage !== 'COMPLETE') return []
  if (order.exchangeFor) return ['SALE_EXCHANGE'] // Nothing was paid for these goods that could be refunded.
  const isFromAbroad = data.shops[order.shopId].tradeType === 'CROSS-BORDER'
  const canBeSentBack = !isFromAbroad && left.some((line) => isToDeliver(data, line))
  if (!canBeSentBack) return ['SALE_REFUND']
  // Nobody knows where to send other goods to buyers who have fetched theirs.
  return ['SALE_REFUND', 'SALE_RETURN', ...(order.delivery === 'SITE_PICK_UP' ? [] : ['SALE_EXCHANGE' as const])]
}

type Claimed = {orderLineId: number; quantity: number; exchangeSkuId?: number}[]

/** By default, the freight comes back only if nothing of the order will be sent. */
export function reckonClaim(data: Data, order: Order, lines: Claimed, withFreight?: boolean) {
  const lineIds = lines.map(({orderLineId}) => orderLineId)
  // The limit below is checked entry by entry. If 3 pieces can be claimed, two entries of 2 for
  // the same line would both pass.
  if (new Set(lineIds).size < lineIds.length) fail('reverse.lines.twice', '同一商品只能选择一次')
  const claimed = lines.map(({orderLineId, quantity, ...rest}) => {
    const line = byId(order.lines, orderLineId)
    if (!(quantity > 0)) fail('reverse.quantity.zero', '售后单行售后数量不能为0')
    const most = claimableQuantity(data, order, line)
    if (quantity > most) fail('reverse.quantity.exceeded', '超过可申请的数量')
    if (quantity < most) quantityOf(quantity, goodsOf(data, line.shopSkuId).product) // Half a box can't come back.
    const wanted = rest.exchangeSkuId ?? line.shopSkuId
    if (wanted !== line.shopSkuId && !exchangesFor(data, line).includes(wanted)) {
      fail('reverse.exchange.refused', '不能换成这件商品，请重新选择')
    }
    return {id: newId(), orderLineId, quantity, ...worthOf(data, order, line, quantity), ...rest}
  })
  // True if nothing to deliver stays with the order after this claim. Of a line with 3 pieces and
  // 2 already taken back, 1 is left, so claiming 1 is enough; a line with none left needs no
  // entry.
  const isAll = order.lines.every((line) => {
    const own = claimed.find(({orderLineId}) => orderLineId === line.id)
    return line.type === 'GIFT' || !isToDeliver(data, line) || quantityLeft(data, order, line) === (own?.quantity ?? 0)
  })
  // An explicit `withFreight` replaces the default, but freight that another claim has is not
  // given again.
  const hasFreight = (withFreight ?? (isAll && isUnsent(order))) && !isFreightClaimed(data, order)
  return {
    lines: claimed,
    hasFreight,
    maxRefund: sumBy(claimed, ({amount}) => amount) + (hasFreight ? order.freight : 0),
  }
}

const isFreightClaimed = (data: Data, order: Order) => claimsOf(data, order).some(({hasFreight}) => hasFreight)

interface Application extends Pick<AfterSale, 'id' | 'type' | 'reason' | 'text' | 'pictures'> {
  lines: Claimed
  amount?: Fen
}

export function apply(data: Data, order: Order, {id, amount, ...given}: Application, now: number) {
  // A repeated request with the same id changes nothing and doesn't fail, so goods aren't claimed
  // twice.
  if (data.afterSales[id]) return
  const isPossible = given.lines.every(({orderLineId}) =>
    typesFor(data, order, [byId(order.lines, orderLineId)]).includes(given.type),
  )
  if (!isPossible) fail('reverse.type.refused', '订单状态已变化，暂时不能申请这类售后')
  const {maxRefund, ...claim} = reckonClaim(data, order, given.lines)
  // Needed because `every` above is true for an empty list.
  if (!claim.lines.length) fail('reverse.lines.empty', '请选择售后商品')
  const wanted = given.type === 'SALE_EXCHANGE' ? 0 : (amount ?? maxRefund)
  if (!(wanted >= 0 && wanted <= maxRefund)) fail('reverse.amount.exceeded', '退款金额不可超过实付金额')
  // `claim` must come after `given`, as its lines carry the worth that was worked out and replace
  // the bare ones.
  begin(data, order, {...given, id, ...claim, amount: wanted}, now)
}

function begin(
  data: Data,
  order: Order,
  given: Omit<AfterSale, 'code' | 'userId' | 'orderId' | 'steps' | 'isReceived'>,
  now: number,
) {
  // Comes first because it can fail, and then neither the order nor the claims have changed.
  bookExchange(data, order, given, -1)
  delete order.isResting
  data.afterSales[given.id] = {
    ...given,
    code: `T${codeOf(given.id, now)}`,
    userId: order.userId,
    orderId: order.id,
    isReceived: order.steps.at(-1)?.stage === 'COMPLETE',
    steps: [{stage: WAYS[given.type][0], at: now}],
  }
}

/**
 * Takes back whatever can still be claimed. The claim skips the audit and starts with
 * WAITING_FOR_REFUND, and if nothing is left, the order is marked as cancelled at once, before the
 * refund is done.
 */
export function cancelPaid(data: Data, order: Order, now: number) {
  const lines = order.lines
    .map((line) => ({orderLineId: line.id, quantity: claimableQuantity(data, order, line)}))
    .filter(({quantity}) => quantity > 0)
  if (!lines.length) fail('trade.order.changed', '订单状态已变化，请刷新后再试')
  const {maxRefund, ...claim} = reckonClaim(data, order, lines)
  const reason = {reason: 'UN_DELIVERY_REFUND', text: '', pictures: []}
  begin(data, order, {id: newId(), type: 'SALE_CANCEL_AFTER_PAID', ...reason, ...claim, amount: maxRefund}, now)
  // Codes that were used can't be cancelled, so the order goes on with them.
  if (isTakenBack(data, order)) order.cancelledAt = now
}

export function cancelFailedGroups(data: Data, now: number) {
  for (const order of Object.values(data.orders)) {
    const group = data.groups[order.groupId ?? 0]
    if (!group || order.cancelledAt || order.steps.at(-1)?.stage !== 'GROUPING') continue
    if (groupStatusOf(data, group, now) !== GROUP_PURCHASING_STATUS.expired) continue
    // Dated from when the group ran out, so the refund's steps count from then, however late this
    // runs.
    cancelPaid(data, order, group.expiredAt)
  }
}

interface Refund {
  type: 'SALE_CANCEL_BEFORE_SHIP' | 'SALE_REFUND' | 'SALE_RETURN'
  lines: Claimed
  withFreight: boolean
  reason?: string
  text?: string
}

/** Refunds a part of an order without a claim of the buyer. By default, the store's staff do so. */
export function refundPart(
  data: Data,
  order: Order,
  {type, lines, withFreight, reason = 'OTHER', text = '门店为您办理了退款'}: Refund,
  now: number,
) {
  const {maxRefund, ...claim} = reckonClaim(data, order, lines, withFreight)
  const id = newId()
  begin(data, order, {id, type, reason, text, pictures: [], ...claim, amount: maxRefund}, now)
  const afterSale = data.afterSales[id]
  // There is no audit to wait for. A return goes on to wait for the goods, while the other types
  // are refunded on the spot, with the same time for each step.
  if (type === 'SALE_RETURN') return enter(data, afterSale, 'WAITING_FOR_BUYER_RETURN', now)
  enter(data, afterSale, 'WAITING_FOR_REFUND', now)
  enter(data, afterSale, 'REFUND_DONE', now)
}

/** The app promises this to buyers of services. */
export function refundExpiredCodes(data: Data, now: number) {
  for (const order of Object.values(data.orders)) {
    for (const line of order.lines) {
      // An undefined expiry becomes NaN, which is never <= `now`, so such a code stays.
      const expired = vouchersOf(data, order, line).filter((one) => !one.isUsed && Number(one.expirationTime) <= now)
      if (!expired.length) continue
      const lines = [{orderLineId: line.id, quantity: expired.length}]
      const reason = {reason: 'SERVICE_OVER_DUE', text: ''}
      refundPart(data, order, {type: 'SALE_REFUND', lines, withFreight: false, ...reason}, expired[0].expirationTime!)
    }
  }
}

/** The staff decide about the freight, although the claim of a whole order already contains it. */
export function agree(data: Data, afterSale: AfterSale, withFreight: boolean, now: number) {
  const order = data.orders[afterSale.orderId]
  // No money comes back with an exchange, so the freight can still be refunded later.
  if (withFreight && afterSale.type !== 'SALE_EXCHANGE' && !isFreightClaimed(data, order)) {
    // The claim counts for `isFreightClaimed` as well, so freight that it already contains isn't
    // added again.
    afterSale.hasFreight = true
    afterSale.amount += order.freight
  } else if (!withFreight && afterSale.hasFreight) {
    afterSale.hasFreight = false
    afterSale.amount = refundOfGoods(afterSale)
  }
  delete afterSale.isResting
  takeClaimStep(data, afterSale, now)
}

export function withdraw(data: Data, afterSale: AfterSale, now: number) {
  if (!canWithdraw(afterSale)) fail('reverse.withdraw.late', '商家已处理，暂时不能撤销')
  delete afterSale.isResting
  enter(data, afterSale, 'REVERSE_CANCELED', now)
}

/**
 * Both stages come before the goods are sent back and before a refund is waiting.
 */
export const canWithdraw = (afterSale: AfterSale) =>
  ['WAITING_FOR_AUDIT_BY_SELLER', 'WAITING_FOR_BUYER_RETURN'].includes(stageOf(afterSale))

export function sendBack(afterSale: AfterSale, returned: NonNullable<AfterSale['returned']>) {
  if (stageOf(afterSale) !== 'WAITING_FOR_BUYER_RETURN') fail('reverse.return.refused', '当前状态不能寄回商品')
  delete afterSale.isResting
  afterSale.returned = returned
  // Dated with the time of the return, from which the clock counts the next step.
  afterSale.steps.push({stage: 'WAITING_FOR_QC_DONE', at: returned.at})
}
