/*
 * Checks, without rendering, how `offersOf` turns the backend's operation codes into buttons and a
 * menu. Each case gives codes and some facts of an order, and expects the translated texts in
 * their order. At most three places are for buttons, and what doesn't fit goes to the menu.
 */
import type {TradeOrder} from '@/api/trade/order'
import {t} from '@/services/intl'
import {offersOf} from './operations'
import type {Source} from './types'

/**
 * In a list, four of these could have a button; `viewInvoice` could not. The first three take the
 * places, so the menu gets `buyAgain` as the fourth and `viewInvoice` with it.
 */
const five = ['pay', 'buyerCancelBeforePay', 'checkExpressTrack', 'viewInvoice', 'buyAgain']

interface Case {
  why: string
  /**
   * These stand in the order in which the backend would send them. Unknown ones must be ignored,
   * even `constructor`, a name that a plain object inherits and a careless lookup would find.
   */
  codes: string[]
  /**
   * Only the facts that matter for the case. The test adds the id and the operation list.
   */
  order?: Partial<TradeOrder>
  /**
   * Without a value, the case is about a list (`manage`).
   */
  on?: Source
  buttons: string[]
  /**
   * Leaving this out still checks something: the menu must then be empty.
   */
  menu?: string[]
}

test.each<Case>([
  {
    why: 'urgent operations come first, and the others keep the backend’s order',
    codes: ['confirm', 'buyAgain', 'pay'],
    buttons: ['确认收货', '支付', '再次购买'],
  },
  {
    why: 'an operation without a button in lists is in the menu',
    codes: five,
    buttons: ['支付', '取消订单', '查看物流'],
    menu: ['查看发票', '再次购买'],
  },
  {why: 'there is no menu unless more than three operations could have a button', codes: ['viewInvoice'], buttons: []},
  {
    why: 'the invoice has a button on the order’s own page',
    codes: ['viewInvoice'],
    on: 'detail',
    buttons: ['查看发票'],
  },
  {
    why: 'an operation that isn’t possible leaves its place empty, and the fourth one is in the menu',
    codes: ['checkPickUpCode', 'buyerPostponeConfirmDeadline', 'buyerApplyReverse', 'buyAgain'],
    order: {fulfillmentType: 'SITE_PICK_UP'},
    buttons: ['展示核销码', '申请售后'],
    menu: ['再次购买'],
  },
  {
    why: 'in lists the menu offers the after-sales of goods that were sent by post',
    codes: ['viewAfterSales', 'comment', 'buyAgain', 'deleteOrder', 'buyerApplyInvoice'],
    order: {fulfillmentType: 'SITE_SHIPPING'},
    buttons: ['评价', '再次购买', '删除订单'],
    menu: ['查看售后记录', '补开发票'],
  },
  {
    why: 'a fourth button moves to the menu, whatever the order',
    codes: ['comment', 'buyAgain', 'deleteOrder', 'viewAfterSales'],
    order: {fulfillmentType: 'SITE_PICK_UP'},
    on: 'detail',
    buttons: ['评价', '再次购买', '删除订单'],
    menu: ['查看售后记录'],
  },
  {
    why: 'operations that only another platform allows leave their places empty',
    codes: ['buyerApplyReverse', 'buyAgain', 'modifyReceiverInfo', 'deleteOrder'],
    order: {salesPlatform: 'SZYYB'},
    buttons: [],
    menu: ['删除订单'],
  },
  {
    why: 'orders of one contract are paid and cancelled together',
    codes: ['pay', 'buyerCancelBeforePay'],
    order: {isInGroup: true},
    buttons: ['合并支付', '合并取消'],
  },
  {
    why: 'a closed order can’t be paid',
    codes: ['pay', 'deleteOrder'],
    order: {displayStatus: 'CLOSED'},
    buttons: ['删除订单'],
  },
  {
    why: 'a cold delivery can be refused in part or as a whole',
    codes: ['coldChainReceiptOrder', 'checkPickUpCode', 'orderPartReceipt', 'OrderRejectionOfGoods'],
    order: {orderType: 'COLD_CHAIN_SELF_RAPID'},
    buttons: ['商品签收', '展示验证码', '部分收货'],
    menu: ['拒绝收货'],
  },
  {
    why: 'an order for pick-up has no parcel to track',
    codes: ['checkExpressTrack'],
    order: {fulfillmentType: 'SITE_PICK_UP'},
    buttons: [],
  },
  {why: 'virtual goods can’t be evaluated', codes: ['comment'], order: {bizCode: 'virtual_shopping_card'}, buttons: []},
  {why: 'unknown operations are ignored', codes: ['constructor', 'buyAgain', ''], buttons: ['再次购买']},
])('$why', ({codes, order, on = 'manage', buttons, menu = []}) => {
  const offers = offersOf({id: 1, ...order, operationList: codes.map((operation) => ({operation}))}, on)
  // The texts are compared as arrays, so a wrong order fails as well as a missing button.
  expect(offers.buttons.map(({text}) => t(text))).toEqual(buttons)
  // An operation can have a different text in the menu, which takes precedence there just as it
  // does in `OrderActions`.
  expect(offers.menu.map(({text, menuText}) => t(menuText ?? text))).toEqual(menu)
})
