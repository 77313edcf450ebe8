/*
 * Checks what the card of an order shows and where its after-sale buttons lead. The tests render
 * `OrderItem` through `show`, which fills in an id and a shop, so a case names only the fields it
 * is about. Tables cover states and amounts, the page that an after-sale opens, and the number of
 * after-sale buttons. Single tests cover the countdown, sets, prices for members and orders of
 * another platform.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {textsOnScreen} from '@/testing/texts'
import type {ListedOrder} from './listed'
import {OrderItem} from '.'

/**
 * The fields of `order` come last, so a case can replace even the id or the shop. `refreshData`
 * does nothing here.
 */
const show = (order: Partial<ListedOrder>, props?: {source?: 'detail' | undefined; isOfOtherPlatform?: boolean}) =>
  render(
    <OrderItem order={{id: 1, shop: {id: 301, shopName: '安心大药房'}, ...order}} refreshData={() => {}} {...props} />,
  )

const abroad = {tradeType: 'NORMAL_SALE_CBE', skuTotalCount: 2, bondedWarehouse: '东澜保税仓'}
/**
 * The hint about delivery needs both: a first line from a presale and the state `UN_DELIVERY`.
 */
const presale = {tradeOrderLineList: [{id: 1, campaignSubType: 'PRESELL'}], displayStatus: 'UN_DELIVERY'}
/**
 * The two amounts differ so that a case can tell which one is shown: 80 while the balance is
 * unconfirmed, 5 once `notFirstTime` is set. `Date.parse` reads times without an offset as local
 * time.
 */
const balance = {
  displayStatus: 'PENDING_BALANCE',
  needPayAmt: 5,
  preSaleInfo: {
    balanceSaleAmount: 80,
    balancePaymentStartTime: Date.parse('2026-12-01T10:00:00'),
    balancePaymentEndTime: Date.parse('2026-12-08T10:00:00'),
  },
}
const points = {tradeType: 'NORMAL_POINT_REDEEM', payStatus: 'PAID', actualNeedPayPoints: 600}

// A string must equal the whole text of an element, while a regular expression may match a part.
// So "共3件" alone also proves that no label for an amount follows the count, and /共3件, 实付款/ proves
// that one does.
test.each<{why: string; order: Partial<ListedOrder>; says: (string | RegExp)[]}>([
  {why: 'without a state', order: {}, says: ['未知状态']},
  {why: 'for pick-up', order: {displayStatus: 'UN_RECEIVED', fulfillmentType: 'SITE_PICK_UP'}, says: ['待自提']},
  {why: 'paid', order: {payStatus: 'PAID', paidAmt: 12.5, skuTotalCount: 3}, says: [/共3件, 实付款/, '¥12.50']},
  {why: 'paid by a gift card', order: {payStatus: 'PAID'}, says: ['¥0.00']},
  {
    why: 'paid, but with a payment state that is new',
    order: {payStatus: 'SETTLED', displayStatus: 'UN_RECEIVED', timeline: {paidTime: 1}, paidAmt: 12.5, needPayAmt: 9},
    says: [/实付款/, '¥12.50'],
  },
  {why: 'perhaps paid', order: {displayStatus: 'UN_RECEIVED', needPayAmt: 9, skuTotalCount: 3}, says: ['共3件']},
  {
    why: 'closed before it was paid',
    order: {displayStatus: 'CLOSED', needPayAmt: 9, skuTotalCount: 3},
    says: ['共3件'],
  },
  {
    why: 'from abroad, with tax',
    order: {...abroad, displayStatus: 'PENDING_PAY', taxAmt: 3.456, needPayAmt: 9},
    says: [/税费¥3.46, 应付款/, '由 东澜保税仓 发货'],
  },
  {
    why: 'with an unknown rest beside the medical insurance',
    order: {displayStatus: 'PENDING_PAY', ebaoAmt: 20, needPayAmt: 9},
    says: [/应付款/, '¥9.00'],
  },
  {why: 'from abroad, without tax', order: {...abroad, taxAmt: 0, payStatus: 'PAID'}, says: [/共2件, 实付款/]},
  {
    why: 'with a deposit to pay',
    order: {displayStatus: 'PENDING_DEPOSIT', preSaleInfo: {preSaleAmount: 20}},
    says: ['¥20.00'],
  },
  {
    why: 'with a balance that can be paid later',
    order: balance,
    says: ['¥80.00', '该订单从2026-12-01 10:00:00起, 可支付尾款'],
  },
  {
    why: 'with a balance that can be paid now',
    order: {...balance, operationList: [{operation: 'payBalance'}]},
    says: ['订单需在2026-12-08 10:00:00前支付尾款'],
  },
  {
    why: 'with a balance that was confirmed, and reduced by a coupon',
    order: {...balance, notFirstTime: true},
    says: ['¥5.00'],
  },
  {
    why: 'a presale that is sent within days',
    order: {
      ...presale,
      preSaleInfo: {deliveryTimeType: 'RELATIVE_TIME', deliveryTimeLimitDict: 'LATEST', relativeDay: 3},
    },
    says: ['当前商品预计最晚3天内发货'],
  },
  {why: 'paid with points', order: points, says: ['600', '积分']},
  {why: 'paid with points and cash', order: {...points, paidAmt: 5}, says: ['600', '+', '¥5.00']},
])('the card shows state and amount of an order: $why', async ({order, says}) => {
  show(order)
  await act(async () => {}) // The icons load later.
  // `getByText` throws if no element matches, and also if several do, so each text must appear
  // exactly once.
  for (const text of says) expect(screen.getByText(text)).toBeOnTheScreen()
})

// Runs after a failed test too. Otherwise fake timers or the spy on `navigate` would leak into the
// tests that follow.
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('the countdown for the payment goes on while the card is scrolled away', () => {
  // Has to come before `closesAt` is computed, because the fake clock also drives `Date.now()`.
  jest.useFakeTimers()
  const closesAt = Date.now() + 90_000
  const left = (text: string) => expect(screen.getByText(new RegExp(`订单将在00时${text}秒后`))).toBeOnTheScreen()
  show({closesAt, payDeadlineMillis: 90_000})
  left('01分30')
  act(() => jest.advanceTimersByTime(30_000))
  left('01分00')
  screen.unmount()
  // The card is gone during these 20 seconds, yet they count: 90 - 30 - 20 leaves the 40 seconds
  // expected next. A countdown that started again from `payDeadlineMillis` would show 01分30.
  jest.advanceTimersByTime(20_000)
  show({closesAt, payDeadlineMillis: 90_000})
  left('00分40')
  // Runs 20 seconds past the end, to show that the countdown stops at zero.
  act(() => jest.advanceTimersByTime(60_000))
  left('00分00')
})

const claimable = {operationList: [{operation: 'buyerApplyReverse'}]}

// Without a kind to choose, the press leads straight to a page: `AsApply` if the line is clear,
// `SelectASItem` if the order has several. In the second case the line's empty list wins over the
// order's `SALE_REFUND`.
test.each<{what: string; order: Partial<ListedOrder>; source?: 'detail'; name: string; params?: object}>([
  {
    what: 'a line without kinds of after-sale',
    order: {tradeOrderLineList: [{id: 7, ...claimable}]},
    source: 'detail',
    name: 'AsApply',
    params: {tradeOrderLineId: '7'},
  },
  {
    what: 'a line with an empty list of them',
    order: {
      availableReverseTypes: ['SALE_REFUND'],
      tradeOrderLineList: [{id: 7, ...claimable, availableReverseTypes: []}],
    },
    source: 'detail',
    name: 'AsApply',
    params: {tradeOrderLineId: '7'},
  },
  {
    what: 'an order of one line without them',
    order: {...claimable, tradeOrderLineList: [{id: 7}]},
    name: 'AsApply',
    params: {tradeOrderLineId: '7'},
  },
  {
    what: 'an order of several lines without them',
    order: {...claimable, tradeOrderLineList: [{id: 7}, {id: 8}]},
    name: 'SelectASItem',
  },
])('for $what, the after-sale opens $name without a kind', async ({order, source, name, params}) => {
  // The mock replaces the real navigation, so the press only records the call.
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
  show(order, {source})
  await act(async () => fireEvent.press(screen.getByText('申请售后')))
  // The order's id is expected as a number but the line's as a string, and the comparison tells 7
  // from '7'.
  expect(navigate).toHaveBeenCalledWith(name, {tradeOrderId: 1, ...params})
})

const claimableLine = {id: 7, ...claimable}
/**
 * Four operations are one more than there are places for buttons. `buyerApplyReverse` is the last
 * of them and ends up in the menu.
 */
const manyOperations = ['confirm', 'comment', 'buyAgain', 'buyerApplyReverse'].map((operation) => ({operation}))

// The order and each of its lines can have a button. Two claimable lines make three with the
// order's own, but a single line makes only one.
test.each<{where: string; order?: Partial<ListedOrder>; props?: Parameters<typeof show>[1]; times: number}>([
  {where: 'an order of one line', times: 1},
  {
    where: 'an order of two lines, which can be claimed one by one',
    order: {tradeOrderLineList: [claimableLine, {...claimableLine, id: 8}]},
    times: 3,
  },
  {where: 'an order that offers it only in its menu', order: {operationList: manyOperations}, times: 1},
  {where: 'an order without buttons of its own', props: {isOfOtherPlatform: true}, times: 1},
  {where: 'an order’s page, which has the button in its bottom bar', props: {source: 'detail'}, times: 0},
  {where: 'a page without that bar', props: {source: 'detail', isOfOtherPlatform: true}, times: 1},
])('the card has $times buttons for an after-sale on $where', ({order, props, times}) => {
  show({...claimable, tradeOrderLineList: [claimableLine], ...order}, props)
  // `queryAllByText` gives an empty list when nothing matches, where `getAllByText` would throw.
  // The case with 0 buttons depends on that.
  expect(screen.queryAllByText('申请售后')).toHaveLength(times)
})

test('the parts of a set are listed on the order’s own page, but not in a list of orders', () => {
  const tradeOrderLineList = [
    {id: 1, groupType: 'GROUP_MAIN', shopSku: {skuName: '家庭药箱'}},
    {id: 2, groupType: 'GROUP_CHILD', shopSku: {skuName: '创可贴'}},
  ]
  show({tradeOrderLineList})
  expect(screen.queryByText('创可贴')).toBeNull()
  // `screen` now stands for this second rendering, so the check below doesn't look at the first
  // one.
  show({tradeOrderLineList}, {source: 'detail'})
  expect(screen.getByText('创可贴')).toBeOnTheScreen()
})

test('a line shows the price for members beside the usual one', () => {
  show({tradeOrderLineList: [{id: 1, memberPrice: 8, priceInfo: {displayUnitAmt: 10}}]}, {source: 'detail'})
  expect(textsOnScreen()).toContain('¥8.00 | ¥10.00')
})

test('the card of another platform’s order names that platform', () => {
  show({salesPlatform: 'ALIPAY'}, {isOfOtherPlatform: true})
  // A regular expression, because the name is only a part of the text.
  expect(screen.getByText(/来源于“支付宝销售平台”/)).toBeOnTheScreen()
})
