import type {Data} from '../records'
import type {Contract, Order, OrderLine, OrderStage, Parcel} from '../records/trade'
import {fail, newId} from '../service'
import {MINUTE, SECOND} from '../time'
import {afterSalesOf, isOver, quantityLeft} from './after-sales'
import {completeGroup} from './buying-groups'
import {goodsOf, isMembership, isService, isToDeliver} from './goods'
import {isPaid} from './payments'
import {issueCards, vouchersIssuedAt} from './vouchers'

// The stages of a paid order on its way to the buyer. Staff at the store's desk can take the same steps earlier.

const WAYS = {
  parcel: ['UN_DELIVERY', 'UN_RECEIVED', 'COMPLETE'],
  twoParcels: ['UN_DELIVERY', 'PARTIAL_DELIVERY', 'UN_RECEIVED', 'PARTIAL_RECEIVED', 'COMPLETE'],
  riders: [
    'PENDING_RECEIVE_ORDER',
    'PICKING',
    'PENDING_CARRIER_ACCEPT',
    'PENDING_CARRIER_PICK',
    'CARRIER_DELIVERING',
    'COMPLETE',
  ],
  coldChain: ['PICKING', 'PENDING_DELIVER', 'DELIVERING', 'COMPLETE'],
  pickUp: ['PENDING_PICK', 'PENDING_SELF_DELIVER', 'COMPLETE'],
  /** For orders of which nothing is left to deliver, only codes. */
  code: ['PENDING_USE', 'COMPLETE'],
  /** It begins with the payment. */
  membership: ['COMPLETE'],
} satisfies Record<string, OrderStage[]>

const LINES_FOR_TWO_PARCELS = 4

export const STEP_MS = 20 * SECOND
const USE_MS = 2 * MINUTE
/** Stages with `Infinity` wait for the buyer. */
const WAITS: Partial<Record<OrderStage, number>> = {
  PENDING_SELF_DELIVER: 2 * MINUTE,
  PENDING_USE: USE_MS,
  UN_RECEIVED: Infinity,
  PARTIAL_RECEIVED: Infinity,
  DELIVERING: Infinity,
}

/** A parcel is handed to this carrier when the order enters the stage. */
const CARRIERS: Partial<Record<OrderStage, string>> = {
  PARTIAL_DELIVERY: '松果速运',
  UN_RECEIVED: '松果速运',
  CARRIER_DELIVERING: '松果骑手',
  DELIVERING: '松果冷链专送',
}

/** The buyer's codes, and goods that the buyer has claimed, are not sent. */
const isToSend = (data: Data, order: Order, line: OrderLine) =>
  isToDeliver(data, line) && quantityLeft(data, order, line) > 0

function wayOf(data: Data, order: Order): OrderStage[] {
  const {lines, delivery, riders, shopId, groupId} = order
  const way = () => {
    if (lines.every(({shopSkuId}) => isMembership(goodsOf(data, shopSkuId).product))) return WAYS.membership
    if (!lines.some((line) => isToSend(data, order, line))) return WAYS.code
    if (delivery === 'SITE_PICK_UP') return WAYS.pickUp
    if (riders) return riders === 'COLD_CHAIN_SELF_RAPID' ? WAYS.coldChain : WAYS.riders
    return lines.length < LINES_FOR_TWO_PARCELS ? WAYS.parcel : WAYS.twoParcels
  }
  const customs = data.shops[shopId].tradeType === 'CROSS-BORDER'
  return [
    ...(groupId ? ['GROUPING' as const] : []),
    ...(customs ? ['WAIT_CUSTOMS_CLEARANCE' as const, 'CUSTOMS_CLEARANCE' as const] : []),
    ...way(),
  ]
}

function stageAfter(data: Data, order: Order): OrderStage | undefined {
  const way = wayOf(data, order)
  const last = order.steps.at(-1)
  return way[last ? way.indexOf(last.stage) + 1 : 0]
}

/** Goods that are sent in exchange are an order of their own, which begins when they leave the shop. */
export const orderedAt = ({contracts}: Data, {exchangeFor, steps, contractId}: Order) =>
  exchangeFor ? steps[0].at : contracts[contractId].createdAt

const paidAt = ({dues, createdAt}: Contract) => Math.max(createdAt, ...dues.map((due) => due.paidAt ?? 0))

function nextStep(data: Data, order: Order) {
  const last = order.steps.at(-1)
  if (order.cancelledAt || (order.isResting && last?.stage !== 'GROUPING')) return undefined
  const stage = stageAfter(data, order)
  if (!stage) return undefined
  // When a group is full, the orders of all its members go on, even resting ones.
  const {filledAt} = data.groups[order.groupId ?? 0] ?? {}
  if (last?.stage === 'GROUPING' && filledAt) return {stage, at: Math.max(last.at, filledAt)}
  if (!last) {
    const contract = data.contracts[order.contractId]
    return isPaid(contract) ? {stage, at: paidAt(contract)} : undefined
  }
  return {stage, at: dueAfter(data, order, last.at, WAITS[last.stage] ?? STEP_MS)}
}

/** An order waits while it rests or has an open claim. */
function dueAfter(data: Data, order: Order, since: number, wait: number) {
  const claims = afterSalesOf(data, order)
  if (order.isResting || claims.some((claim) => !isOver(claim))) return Infinity
  return Math.max(since, order.wokenAt ?? 0, ...claims.map(({steps}) => steps.at(-1)!.at)) + wait
}

export function advanceOrders(data: Data, now: number) {
  for (const order of Object.values(data.orders)) {
    for (let next = nextStep(data, order); next && next.at <= now; next = nextStep(data, order)) {
      enter(data, order, next.stage, next.at)
    }
    redeemServices(data, order, now)
  }
}

/** Buyers use their services even while goods of the same order are on their way. */
function redeemServices(data: Data, order: Order, now: number) {
  const issuedAt = vouchersIssuedAt(order)
  if (!issuedAt || order.cancelledAt || order.servicesUsedAt) return
  if (!order.lines.some(({shopSkuId}) => isService(goodsOf(data, shopSkuId).product))) return
  const at = dueAfter(data, order, issuedAt, USE_MS)
  if (at <= now) order.servicesUsedAt = at
}

export function wake(order: Order, now: number) {
  if (!order.isResting) return
  delete order.isResting
  order.wokenAt = now
}

/** Takes the next step even if it isn't due yet. */
export function takeStep(data: Data, order: Order, now: number) {
  const next = stageAfter(data, order)
  if (next) enter(data, order, next, now)
}

/** If the order has passed that stage already, it enters it once more. */
export function goTo(data: Data, order: Order, stage: OrderStage, now: number) {
  const way = wayOf(data, order)
  const place = way.indexOf(order.steps.at(-1)?.stage ?? way[0])
  const ahead = way.slice(place + 1, way.indexOf(stage) + 1)
  for (const next of ahead.length ? ahead : [stage]) enter(data, order, next, now)
}

function enter(data: Data, order: Order, stage: OrderStage, at: number) {
  if (order.steps.at(-1)?.stage === 'GROUPING') completeGroup(data, order)
  if (stage !== 'GROUPING' && !vouchersIssuedAt(order)) issueCards(data, order, at)
  const carrier = CARRIERS[stage]
  if (carrier) send(data, order, carrier, {isPart: stage === 'PARTIAL_DELIVERY', at})
  if (stage === 'COMPLETE') for (const parcel of order.parcels) parcel.signedAt ??= at
  order.steps.push({stage: stage === 'UN_RECEIVED' ? receptionOf(order) : stage, at})
}

/** The first parcel may have arrived before the second is sent, or nothing may be left for a second one. */
function receptionOf({parcels}: Order) {
  const signed = parcels.filter(({signedAt}) => signedAt)
  if (!signed.length) return 'UN_RECEIVED'
  return signed.length < parcels.length ? 'PARTIAL_RECEIVED' : 'COMPLETE'
}

function send(data: Data, order: Order, carrier: string, {isPart, at}: {isPart: boolean; at: number}) {
  const sent = order.parcels.flatMap(({quantities}) => Object.keys(quantities).map(Number))
  const open = order.lines
    .filter((line) => !sent.includes(line.id) && isToSend(data, order, line))
    .map((line) => [line.id, quantityLeft(data, order, line)] as const)
  const packed = isPart ? open.slice(0, Math.ceil(open.length / 2)) : open
  if (!packed.length) return
  const parcel = newParcel(order.carrier?.name ?? carrier, packed, at)
  order.parcels.push({...parcel, code: order.carrier?.code ?? parcel.code})
}

export function newParcel(carrier: string, packed: (readonly [lineId: number, quantity: number])[], sentAt: number) {
  const id = newId()
  return {id, carrier, code: `SG${7_300_000_000 + id}`, quantities: Object.fromEntries(packed), sentAt}
}

export function sign(order: Order, parcel: Parcel, now: number) {
  if (parcel.signedAt) return
  if (order.cancelledAt) fail('trade.order.cancelled', '订单已取消')
  parcel.signedAt = now
  wake(order, now)
  const stage = order.steps.at(-1)?.stage
  if (stage === 'PARTIAL_DELIVERY') return // Another parcel is still to come.
  const isAll = order.parcels.every(({signedAt}) => signedAt)
  if (isAll) order.steps.push({stage: 'COMPLETE', at: now})
  else if (stage === 'UN_RECEIVED') order.steps.push({stage: 'PARTIAL_RECEIVED', at: now})
}

export const pickUpCodeOf = ({id}: Order) => String((id * 7919) % 1_000_000).padStart(6, '0')

/** The backend has no name for the status of a deleted order. */
export const DELETED = '504'

/** The app gets this status as `displayStatus`. */
export function statusOf(data: Data, order: Order) {
  if (order.isDeleted) return DELETED
  const contract = data.contracts[order.contractId]
  if (contract.closedAt) return 'CLOSED'
  if (order.cancelledAt) return 'CANCEL_ALL'
  if (!isPaid(contract)) {
    if (!contract.presale) return 'PENDING_PAY'
    return contract.dues[0].paidAt ? 'PENDING_BALANCE' : 'PENDING_DEPOSIT'
  }
  if (afterSalesOf(data, order).some((claim) => !isOver(claim))) return 'REVERSING'
  return order.steps.at(-1)?.stage ?? wayOf(data, order)[0]
}
