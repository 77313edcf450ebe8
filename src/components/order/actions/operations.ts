/*
 * Turns the operation codes that an order carries into buttons and menu entries. `offersOf` looks
 * up the order's `operationList` in two tables, the urgent one first, and then divides the rows it
 * found between buttons and menu. The small predicates above the tables read nothing but the order
 * and tell when a row fits, is ruled out or belongs in the menu. A row's `act` takes a `Job` and
 * leads into `change`, `open` or `pay`.
 */
import type {TradeOrder} from '@/api/trade/order'
import type {Action} from '@/components/common/action-buttons'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import type {MessageId} from '@/locales/zh-cn'
import {isVirtualOrder} from '@/utils/product'
import * as change from './change'
import * as open from './open'
import * as pay from './pay'
import type {Job, Source} from './types'

/**
 * A row that fails `when` drops out before places are counted, but a row ruled out by `notFor`
 * still uses up a place. For a pick-up order, `checkExpressTrack` therefore makes room for the
 * next button, while `buyerPostponeConfirmDeadline` leaves a gap.
 */
export interface Operation {
  code: string
  /** If several rows have the same code, the first one that fits the order counts. */
  when?: (order: TradeOrder) => unknown
  text: MessageId
  /** The text in the menu, if it differs from the button's. */
  menuText?: MessageId
  kind?: Action['kind']
  /** The places with a button for this operation. Elsewhere only the menu can offer it. */
  buttonOn?: Source[]
  /** For these orders the operation is missing, and the place of its button stays empty. */
  notFor?: (order: TradeOrder) => boolean
  /** If the operation has no button, the menu offers it only for these orders. */
  menuFor?: (order: TradeOrder) => boolean
  act: (job: Job) => unknown
}

/**
 * These values belong to two fields of the order: `cold` is compared with `orderType`, `pickup`
 * and `online` with `fulfillmentType`.
 */
const {pickup, cold, online} = ORDER_DELIVERY_METHOD

const isTogether = ({isInGroup}: TradeOrder) => isInGroup
const isCold = ({orderType}: TradeOrder) => orderType === cold
const isPickedUp = ({fulfillmentType}: TradeOrder) => fulfillmentType === pickup
/**
 * Counts whatever is not pick-up, even an order without a `fulfillmentType`. `isPosted` is
 * narrower and needs exactly `online`.
 */
const isSent = (order: TradeOrder) => !isPickedUp(order)
const isPosted = ({fulfillmentType}: TradeOrder) => fulfillmentType === online
const isClosed = ({displayStatus}: TradeOrder) => displayStatus === 'CLOSED' || displayStatus === 'CANCEL_ALL'
const isVirtual = ({bizCode}: TradeOrder) => isVirtualOrder(bizCode)
const isForeign = ({salesPlatform}: TradeOrder) => salesPlatform === 'SZYYB'

/** These operations come before all others. */
// oxfmt-ignore
const urgentOperations: Operation[] = [
  {code: 'pay', when: isTogether, text: 'trade.order.consolidatedPayment', menuText: 'trade.order.Pay', kind: 'main', notFor: isClosed, act: pay.together},
  {code: 'pay', text: 'trade.order.Pay', kind: 'main', notFor: isClosed, act: pay.order},
  {code: 'buyerCancelBeforePay', when: isTogether, text: 'trade.order.MergeCancel', kind: 'undo', act: change.cancelTogether},
  {code: 'buyerCancelBeforePay', text: 'trade.order.CancelOrder', kind: 'undo', act: change.cancelUnpaid},
  {code: 'buyerCancelAfterPay', text: 'trade.order.CancelOrder', kind: 'undo', act: change.cancelPaid},
  {code: 'confirm', text: 'trade.afterSales.confirmReceipt', kind: 'main', act: change.confirmReceipt},
  {code: 'checkPickUpCode', when: isCold, text: 'trade.order.coldDisplayWriteOffCode', menuText: 'trade.order.displayWriteOffCode', kind: 'main', act: open.pickUpCode},
  {code: 'checkPickUpCode', text: 'trade.order.displayWriteOffCode', kind: 'main', act: open.pickUpCode},
  {code: 'coldChainReceiptOrder', text: 'trade.order.coldChainReceiptOrder', kind: 'main', act: open.coldReceipt},
  {code: 'orderPartReceipt', text: 'trade.order.orderPartReceipt', kind: 'undo', act: open.refusalOfSome},
  {code: 'OrderRejectionOfGoods', text: 'trade.order.OrderRejectionOfGoods', kind: 'undo', act: open.refusalOfAll},
]

// oxfmt-ignore
const otherOperations: Operation[] = [
  {code: 'payDeposit', text: 'trade.order.payDeposit', kind: 'main', act: pay.order},
  {code: 'payBalance', text: 'trade.order.PayBalance', kind: 'main', act: pay.balance},
  {code: 'secondaryPay', text: 'trade.order.secondaryPay', kind: 'main', act: pay.order},
  {code: 'inviteToJoinGroup', text: 'trade.groupSkill.inviteGroups', kind: 'main', act: open.group},
  {code: 'modifyReceiverInfo', text: 'trade.order.modifyReceiverInfo', notFor: isForeign, act: open.address},
  {code: 'checkExpressTrack', when: isSent, text: 'trade.common.viewLogistics', act: open.tracking},
  {code: 'buyerPostponeConfirmDeadline', text: 'trade.order.ExtendedReceipt', notFor: isPickedUp, act: change.postpone},
  {code: 'toUse', text: 'trade.order.actions.toUse', kind: 'main', buttonOn: ['manage'], act: open.vouchers},
  {code: 'comment', text: 'member.comment.comment', kind: 'main', notFor: isVirtual, act: open.evaluation},
  {code: 'buyerApplyReverse', text: 'trade.asApply.appleAfterSales', notFor: isForeign, act: open.claims},
  {code: 'viewAfterSales', text: 'trade.order.viewAfterSales', buttonOn: ['detail'], menuFor: isPosted, act: open.afterSales},
  {code: 'buyerApplyInvoice', text: 'trade.order.SupplementaryInvoice', act: open.invoice},
  {code: 'viewInvoice', text: 'trade.order.ViewInvoice', buttonOn: ['detail', 'confirmation'], act: open.invoice},
  {code: 'buyerCheckVATInvoice', text: 'trade.order.ViewInvoice', buttonOn: ['detail', 'confirmation'], act: open.invoice},
  {code: 'buyAgain', text: 'trade.order.buyAgain', kind: 'main', notFor: isForeign, act: change.buyAgain},
  {code: 'deleteOrder', text: 'trade.order.deleteOrder', kind: 'undo', act: change.deleteOrder},
]

/**
 * Counts places, not visible buttons, so fewer than three can appear while a menu exists.
 */
const MAX_BUTTONS = 3

/** Chooses an order's buttons. If there are more than three, a menu offers the rest. */
export function offersOf(order: TradeOrder, source: Source) {
  // The result follows the order of `operationList`, not that of the table. The table's order
  // matters only between rows with the same code, so the row with `when` has to stand before the
  // general one. A code without a fitting row gives an empty array, which `flatMap` drops.
  const pick = (table: Operation[]) =>
    (order.operationList ?? []).flatMap(
      ({operation}) => table.find(({code, when}) => code === operation && (!when || when(order))) ?? [],
    )
  // For `comment`, `buyAgain`, `buyerApplyReverse` and `confirm`, `confirm` moves to the front.
  // The first three rows then take the places, and `buyerApplyReverse` goes to the menu.
  const offered = [...pick(urgentOperations), ...pick(otherOperations)]
  const places = offered.filter(({buttonOn}) => !buttonOn || buttonOn.includes(source))
  // Cut before `isPossible` is applied. Filtering first would let a later operation move up into
  // the place that `notFor` keeps empty.
  const shown = places.slice(0, MAX_BUTTONS)
  const isPossible = ({notFor}: Operation) => !notFor?.(order)
  // Compares row objects by identity, so `shown` must hold the very rows of the tables, not
  // copies. `menuFor` is asked only for rows without a button in this place, and a row without
  // `menuFor` is let in.
  const isInMenu = (operation: Operation) =>
    !shown.includes(operation) && (places.includes(operation) || (operation.menuFor?.(order) ?? true))
  // With three places or fewer the menu stays empty, even if a row such as `viewInvoice` has no
  // button on "manage".
  return {
    buttons: shown.filter(isPossible),
    menu: places.length > MAX_BUTTONS ? offered.filter(isPossible).filter(isInMenu) : [],
  }
}
