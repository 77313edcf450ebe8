/*
 * Places a store's orders in the tabs of its desk and works out which operations apply there,
 * without changing a record. The tab comes first: mainTabOf derives it from the latest step, the
 * prescription and any trouble. Both tabsOf and operationsOf build on that result, so an order
 * without a tab has no operations either. Open claims are listed apart and get their operations
 * from their own stage.
 */
import {uniq} from 'es-toolkit'
import {needsPrescription} from '@/utils/medicine'
import type {Data} from '../records'
import type {AfterSale, Order, OrderStage} from '../records/trade'
import type {User} from '../records/users'
import {fail} from '../service'
import {afterSalesOf, isOver, isUnsent, quantityLeft, stageOf} from './after-sales'
import {goodsOf, isToDeliver} from './goods'
import {isPaidByInsurance} from './medical-insurance'
import {statusOf} from './orders'

// A store's staff handle orders at its desk, which sorts them into tabs by what has to be done next.

export type DeskType = 'PICK_UP' | 'FLASH' | 'EXPRESS'

/**
 * Pick-up is tested before riders, so an order to be picked up stays PICK_UP even if it has
 * riders.
 */
export const deskTypeOf = ({delivery, riders}: Order): DeskType =>
  delivery === 'SITE_PICK_UP' ? 'PICK_UP' : riders ? 'FLASH' : 'EXPRESS'

/** The tab of the desk for each stage of an order. Other stages don't concern the store. */
const TABS: Record<DeskType, Partial<Record<OrderStage, string>>> = {
  PICK_UP: {PENDING_PICK: 'WAIT_REVIEW', PENDING_SELF_DELIVER: 'WAIT_PICK_UP'},
  FLASH: {
    PENDING_RECEIVE_ORDER: 'WAIT_DELIVERY',
    PICKING: 'WAIT_DELIVERY',
    PENDING_DELIVER: 'WAIT_DELIVERY',
    PENDING_CARRIER_ACCEPT: 'WAIT_NOTICE',
    PENDING_CARRIER_PICK: 'WAITING',
    CARRIER_DELIVERING: 'OUTBOUND',
    DELIVERING: 'OUTBOUND',
  },
  EXPRESS: {
    UN_DELIVERY: 'WAIT_DELIVERY',
    PARTIAL_DELIVERY: 'SEND_DELIVERY',
    UN_RECEIVED: 'SEND_DELIVERY',
    PARTIAL_RECEIVED: 'SEND_DELIVERY',
  },
}

/**
 * An unaudited prescription holds an order back only in these stages, one for each type of desk.
 */
const FIRST: OrderStage[] = ['PENDING_PICK', 'PENDING_RECEIVE_ORDER', 'UN_DELIVERY']

export const hasPrescription = (data: Data, {lines}: Order) =>
  lines.some(({shopSkuId}) => needsPrescription(goodsOf(data, shopSkuId).product.medicineType))

/** Orders with an open claim, and those that are over, belong to no tab. */
function mainTabOf(data: Data, order: Order) {
  const stage = order.steps.at(-1)?.stage
  // The last step counts only while statusOf agrees with it. An order that was made for an
  // exchange gets no tab in any stage.
  if (!stage || order.exchangeFor || statusOf(data, order) !== stage) return undefined
  const tab = TABS[deskTypeOf(order)][stage]
  if (!tab) return undefined
  // The audit outranks trouble: a stuck order that still needs its audit shows WAIT_AUDIT, not
  // DELIVERY_ERROR.
  if (hasPrescription(data, order) && !order.isAudited && FIRST.includes(stage)) return 'WAIT_AUDIT'
  if (order.trouble === 'stuck') return 'DELIVERY_ERROR'
  // A parcel that has a carrier but is still UN_DELIVERY moves on from WAIT_DELIVERY to WAITING.
  return stage === 'UN_DELIVERY' && order.carrier ? 'WAITING' : tab
}

/**
 * A review is possible until the order is reviewed or sent, but not while an audit or a delivery
 * error has to be dealt with first.
 */
const isToReview = (order: Order, tab: string) =>
  !['WAIT_AUDIT', 'DELIVERY_ERROR'].includes(tab) && !order.isReviewed && isUnsent(order)

export function tabsOf(data: Data, order: Order) {
  const tab = mainTabOf(data, order)
  if (!tab) return []
  // The main tab can itself be WAIT_REVIEW, as for PENDING_PICK, and uniq then drops the second
  // one. An urged, unsent and unreviewed order in WAIT_DELIVERY stands in three tabs:
  // WAIT_DELIVERY, WAIT_REVIEW and URGE.
  return uniq([tab, ...(isToReview(order, tab) ? ['WAIT_REVIEW'] : []), ...(order.trouble === 'urged' ? ['URGE'] : [])])
}

export function operationsOf(data: Data, order: Order): string[] {
  const tab = mainTabOf(data, order)
  if (!tab) return []
  const review = isToReview(order, tab) ? ['ORDER_REVIEW'] : []
  const refund = isPaidByInsurance(data, order) ? [] : ['PART_REFUND']
  const prescription = hasPrescription(data, order) ? ['CHECK_PRESCRIPTION'] : []
  const stop = ['CANCEL_FULFILMENT', ...refund]
  const ways: Partial<Record<string, string[]>> = {
    WAIT_AUDIT: ['AUDIT_PRESCRIPTION_ORDER', ...prescription, 'CANCEL_FULFILMENT'],
    WAIT_REVIEW: [...review, ...prescription, ...stop],
    WAIT_PICK_UP: ['VERIFY_PICK_UP_CODE', ...prescription, ...stop],
  }
  // Flash and express orders share tab names such as WAIT_DELIVERY but need different operations,
  // hence two tables.
  const flash: Partial<Record<string, string[]>> = {
    WAIT_DELIVERY: ['CALL_DELIVERY_RIDER', 'SELF_EMP', ...review, ...prescription, ...stop],
    WAIT_NOTICE: [...review, 'TO_SELF_EMP', ...prescription, ...stop],
    WAITING: [...review, 'TO_SELF_EMP', ...prescription, ...stop],
    OUTBOUND: [...(order.carrier?.isOwnStaff ? ['REACHED', 'TO_SELF_ZHONGBAO'] : ['TO_SELF_EMP']), ...refund],
    DELIVERY_ERROR: ['CALL_DELIVERY_RIDER', 'TO_SELF_EMP', ...refund],
  }
  const express: typeof flash = {
    WAIT_DELIVERY: ['CALL_COURIER', ...review, ...prescription, ...stop],
    WAITING: ['DELIVER', 'CANCEL_EXPRESS', ...review, ...prescription, ...refund],
    SEND_DELIVERY: ['CHECK_LOGISTICS', ...refund],
    DELIVERY_ERROR: ['CANCEL_INTERCEPT', 'CHECK_LOGISTICS'],
  }
  // The tabs in ways are looked up first, whatever the type of desk. The type decides only for the
  // rest, and a tab without an entry gives no operations.
  return ways[tab] ?? (deskTypeOf(order) === 'FLASH' ? flash : express)[tab] ?? []
}

export function claimOperationsOf(afterSale: AfterSale): string[] {
  if (stageOf(afterSale) === 'WAITING_FOR_AUDIT_BY_SELLER') return ['AUDIT_APPLY_REVERSE_ORDER']
  if (stageOf(afterSale) === 'WAITING_FOR_QC_DONE') return ['CONFIRM_RECEIVE_GOODS', 'REFUSE_RECEIVE_GOODS']
  return []
}

export const ordersAt = ({orders}: Data, storeId: number) =>
  Object.values(orders)
    .filter(({shopId}) => shopId === storeId)
    .toSorted((a, b) => b.id - a.id)

export const claimsAt = (data: Data, storeId: number) =>
  ordersAt(data, storeId).flatMap((order) => afterSalesOf(data, order).filter((claim) => !isOver(claim)))

/**
 * Number lets an id that arrives as text match, so "12" finds 12. An undefined id becomes NaN and
 * is refused.
 */
export function checkStore({storeIds}: User, storeId: unknown) {
  if (!storeIds.includes(Number(storeId))) fail('oms.store.forbidden', '您没有管理该门店的权限')
}

/** Goods by weight count as one piece. Codes aren't packed. */
export const piecesOf = (data: Data, order: Order) =>
  order.lines
    .filter((line) => isToDeliver(data, line))
    .flatMap((line) => {
      const left = quantityLeft(data, order, line)
      const isWeighed = goodsOf(data, line.shopSkuId).product.businessType === 'WEIGH'
      // The line is repeated once for each piece. With 3 boxes left it appears three times, with
      // 1.5 left by weight once, and with 0 left not at all.
      return Array.from({length: left && isWeighed ? 1 : left}, () => line)
    })
