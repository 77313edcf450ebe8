/*
 * Turns the state of an order into the names of the actions that its buyer is offered, for the
 * whole order and for single lines, and sorts orders into tabs. Nearly everything starts from
 * statusOf, so a status must be handled both in the switch of offers and in the lists of the tabs.
 * The results are computed anew on each call and nothing is changed here. Callers pass the time,
 * because presales and balance periods depend on it.
 */
import {ORDER_LINE_BIZ_TYPE} from '@/constants/order'
import {isVirtualOrder} from '@/utils/product'
import type {Data} from '../records'
import type {Order, OrderLine} from '../records/trade'
import {afterSalesOf, isSentBack} from './after-sales'
import {typesFor} from './after-sale-steps'
import {balancePeriodOf, isRunning} from './campaigns'
import {goodsOf, isDelivered} from './goods'
import {DELETED, statusOf} from './orders'
import {vouchersOf} from './vouchers'

/** Delivered goods decide how an order is treated, even if it also holds codes. */
export function mainProductOf(data: Data, {lines}: Order) {
  const products = lines.map(({shopSkuId}) => goodsOf(data, shopSkuId).product)
  return products.find(isDelivered) ?? products.at(0)
}

export const isBought = ({type}: OrderLine) => type !== ORDER_LINE_BIZ_TYPE.gift

/**
 * One evaluated line counts for the whole order: linesToEvaluate then returns nothing, even if
 * other lines have no evaluation.
 */
export const isEvaluated = ({evaluations}: Data, {lines}: Order) =>
  lines.some(({id}) => evaluations.some(({orderLineId}) => orderLineId === id))

export function linesToEvaluate(data: Data, order: Order) {
  const isPossible =
    statusOf(data, order) === 'COMPLETE' &&
    !order.archivedAt &&
    !order.platform &&
    !isVirtualOrder(mainProductOf(data, order)?.bizCode) &&
    !isEvaluated(data, order)
  // Gifts and goods that were sent back are left out, so a complete order can still have nothing
  // to evaluate, and then 'comment' isn't offered.
  return isPossible ? order.lines.filter((line) => isBought(line) && !isSentBack(data, order, line)) : []
}

export const waitsForEvaluation = (data: Data, order: Order) => linesToEvaluate(data, order).length > 0

const hasInvoice = ({users}: Data, {id, userId, invoice}: Order) =>
  !!invoice || users[userId].requestedInvoices.some(({tradeOrderId}) => tradeOrderId === id)

/** Such goods are sold on their page only: the cart has neither their price nor their deposit. */
const isInPresale = (data: Data, {lines}: Order, now: number) =>
  lines
    .flatMap(({shopSkuId}) => goodsOf(data, shopSkuId).campaigns)
    .some((campaign) => campaign.playType === 'PRESELL' && isRunning(campaign, now))

export function offersOf(data: Data, order: Order, now: number): string[] {
  const status = statusOf(data, order)
  if (status === DELETED) return []
  // The after-sales of archived orders are in the archive, where this operation doesn't look.
  const isViewable = !order.archivedAt && afterSalesOf(data, order).length > 0
  // Past claims are added whatever the status is. During an open claim offersFor gives [], so
  // 'viewAfterSales' is all that remains.
  return [...offersFor(status, data, order, now), ...(isViewable ? ['viewAfterSales'] : [])]
}

function offersFor(status: string, data: Data, order: Order, now: number) {
  const claim = typesFor(data, order).length ? ['buyerApplyReverse'] : []
  // Nobody could find the codes of a deleted order.
  const hasUnused = order.lines.some((line) => vouchersOf(data, order, line).some(({isUsed}) => !isUsed))
  // The two offers are independent: a closed order with goods in a running presale and no unused
  // codes gives just ['deleteOrder'].
  const again = [...(isInPresale(data, order, now) ? [] : ['buyAgain']), ...(hasUnused ? [] : ['deleteOrder'])]
  const postpone = order.isPostponed ? [] : ['buyerPostponeConfirmDeadline']
  switch (status) {
    case 'PENDING_PAY':
      return ['pay', 'buyerCancelBeforePay']
    case 'PENDING_DEPOSIT':
      return ['payDeposit', 'buyerCancelBeforePay']
    case 'PENDING_BALANCE':
      // Before the balance period starts there is nothing to do, so the list is empty. The status
      // exists only for contracts with a presale, which is why a period is expected here.
      return now >= balancePeriodOf(data, data.contracts[order.contractId])!.startAt ? ['payBalance'] : []
    case 'GROUPING':
      return ['inviteToJoinGroup']
    case 'UN_RECEIVED':
    case 'PARTIAL_DELIVERY':
    case 'PARTIAL_RECEIVED':
      return ['confirm', 'checkExpressTrack', ...postpone]
    case 'CARRIER_DELIVERING':
      return ['checkExpressTrack']
    case 'DELIVERING':
      return ['coldChainReceiptOrder', 'checkPickUpCode', 'orderPartReceipt', 'OrderRejectionOfGoods']
    case 'PENDING_SELF_DELIVER':
      return ['checkPickUpCode']
    case 'PENDING_USE':
      return [...claim, 'toUse']
    case 'COMPLETE':
      return [
        ...(waitsForEvaluation(data, order) ? ['comment'] : []),
        ...claim,
        ...(order.exchangeFor ? [] : [hasInvoice(data, order) ? 'viewInvoice' : 'buyerApplyInvoice']),
        ...again,
      ]
    case 'REVERSING':
      return []
    case 'CLOSED':
    case 'CANCEL_ALL':
      return again
    // Every status without a case above ends up here, so a new one is offered a cancellation
    // unless it gets its own case.
    default:
      // The order hasn't left the shop yet. A courier who has been called brings it to the address of that moment.
      return [
        'buyerCancelAfterPay',
        ...(status === 'UN_DELIVERY' ? [...(order.carrier ? [] : ['modifyReceiverInfo']), ...claim] : []),
      ]
  }
}

export function lineOffersOf(data: Data, order: Order, line: OrderLine) {
  // typesFor looks at this line alone, so a line can be refused a claim while others of the same
  // order still allow one. Outside 'COMPLETE', claims start from the order and not from a line.
  const canClaim = statusOf(data, order) === 'COMPLETE' && isBought(line) && typesFor(data, order, [line]).length
  const hasCodes = vouchersOf(data, order, line).length
  return [...(canClaim ? ['buyerApplyReverse'] : []), ...(hasCodes ? ['checkCouponCode'] : [])]
}

export function isInTab(data: Data, order: Order, tab: string) {
  const status = statusOf(data, order)
  switch (tab) {
    case 'PENDING_PAY':
      return ['PENDING_PAY', 'PENDING_DEPOSIT', 'PENDING_BALANCE'].includes(status)
    case 'UN_DELIVERY':
      return NOT_SENT.includes(status)
    case 'UN_RECEIVED':
      return ON_THE_WAY.includes(status)
    case 'COMPLETE':
      return status === 'COMPLETE'
    // Orders that are 'REVERSING', 'CLOSED' or 'CANCEL_ALL' match none of the named tabs and
    // appear only under another tab value, which takes every order.
    default:
      return true
  }
}

/**
 * Apart from 'GROUPING', none of these has a case in offersFor, so they share its default offers.
 */
const NOT_SENT = [
  'GROUPING',
  'WAIT_CUSTOMS_CLEARANCE',
  'CUSTOMS_CLEARANCE',
  'UN_DELIVERY',
  'PENDING_RECEIVE_ORDER',
  'PICKING',
  'PENDING_CARRIER_ACCEPT',
  'PENDING_CARRIER_PICK',
  'PENDING_DELIVER',
  'PENDING_PICK',
]
/**
 * 'PENDING_USE' is here although nothing is sent: the buyer still has codes to redeem.
 */
const ON_THE_WAY = [
  'PARTIAL_DELIVERY',
  'UN_RECEIVED',
  'PARTIAL_RECEIVED',
  'CARRIER_DELIVERING',
  'DELIVERING',
  'PENDING_SELF_DELIVER',
  'PENDING_USE',
]
