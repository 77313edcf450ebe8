/*
 * Opens the order page for a shopper against a simulated backend and checks what it shows, which
 * requests it sends and where its links lead. Where the sample order doesn't fit a case, the
 * `before` option changes the stored data with `setData` or replaces an answer with `trouble`, so
 * that the first request already meets the change. Time moves on only through `pass`, and `press`
 * and `change` act for the user. Expectations about a later state therefore have to come after
 * these steps.
 */
import {screen} from '@testing-library/react-native'
import {HOUR, MINUTE} from '../../../../sandbox/time'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import {formatDate} from '@/utils/date'

/**
 * The options are spread last, so a test can override the default user.
 */
const open = (orderId: number, options: Options = {}) =>
  openPage('OrderDetail', {orderId}, {as: mobiles.shopper, ...options})

const DETAIL = '/api/trade/order/detail'

test.each([
  {orderId: 700400, shows: ['待支付尾款', '支付信息(定金)'], lacks: ['商品总价']},
  {orderId: 700500, shows: ['等待订单成团', '拼团中'], lacks: []},
  {orderId: 700700, shows: ['商家正在为您准备商品', '备注'], lacks: ['稍安勿躁，包裹正在分拣中…']},
  {orderId: 700900, shows: ['当前商品预计最晚7天内发货', '商品总价'], lacks: ['商家发货']},
  {
    orderId: 701400,
    shows: ['待自提', '自提时间', '预留电话', '上海市黄浦区滨江路88号'],
    lacks: ['林小满'],
  },
  {orderId: 701500, shows: ['券码信息', '剩余 2 次'], lacks: []},
  {orderId: 701600, shows: ['待使用'], lacks: ['备注', '运费']},
  {orderId: 702500, shows: ['订单已关闭', '总金额: '], lacks: ['支付时间']},
])('order $orderId shows $shows', async ({orderId, shows, lacks}) => {
  await open(orderId)
  // A text may occur more than once, so one match is enough. `getAllByText` throws if there is
  // none, which makes the index 0 valid.
  for (const text of shows) expect(screen.getAllByText(text, {exact: false})[0]).toBeOnTheScreen()
  // The `query` form returns an empty list where the `get` form would throw.
  for (const text of lacks) expect(screen.queryAllByText(text, {exact: false})).toEqual([])
})

test('the balance of a presale is offered only in its period, even if the page stays open', async () => {
  await open(700400, {
    before(sandbox) {
      // The period starts one minute after the opening and lasts one minute, so the two passes
      // below land on its start and on its end.
      const startAt = Date.now() + MINUTE
      return sandbox.setData({campaigns: {806: {balancePeriod: {startAt, endAt: startAt + MINUTE}}}})
    },
  })
  expect(textsOnScreen()).toContain('阶段1: 定金 | ¥100.00 | 阶段2: 尾款 | ¥1,609.10')
  // This is a function because the screen has to be searched again after each step in time.
  const offer = () => screen.queryByRole('button', {name: '支付尾款'})
  expect(offer()).toBeNull()
  await pass(MINUTE)
  expect(offer()).toBeVisible()
  await pass(MINUTE)
  expect(offer()).toBeNull()
  expect(screen.getByText('订单已关闭')).toBeVisible()
})

// The two fields decide different things. The steps follow the presale's own record and are
// missing only for FULL_PAYMENT there. The split into deposit and balance follows the order line.
// Where neither says anything, the page shows both.
test.each([
  {line: undefined, info: undefined, hasSteps: true, isPaidInParts: true},
  {line: 'FULL_PAYMENT', info: 'DEPOSIT_PAYMENT', hasSteps: true, isPaidInParts: false},
  {line: 'DEPOSIT_PAYMENT', info: 'FULL_PAYMENT', hasSteps: false, isPaidInParts: true},
])(
  'a presale whose line says $line, and whose own record says $info, shows its steps: $hasSteps',
  async ({line, info, hasSteps, isPaidInParts}) => {
    // The order code is needed because the ordinary payment section renders nothing without one.
    // UN_DELIVERY is a state that has steps, so only the two event types can hide them.
    const data = {
      id: 700400,
      orderCode: 'T1',
      displayStatus: 'UN_DELIVERY',
      preSaleInfo: {preSaleEventType: info},
      tradeOrderLineList: [{id: 1, campaignSubType: 'PRESELL', preSaleEventType: line}],
    }
    await open(700400, {before: ({trouble}) => trouble(DETAIL, {does: 'answer', data})})
    // This is the title of the third progress step and stands for the whole row of steps.
    expect(screen.queryAllByText('商家发货')).toHaveLength(hasSteps ? 1 : 0)
    // The summary of a presale contains this word. The ordinary section would use it only for a
    // paid sum, and this answer has no payment.
    expect(screen.queryAllByText(/实付款/)).toHaveLength(isPaidInParts ? 1 : 0)
  },
)

test('a paid order that was cancelled shows the amount, the target and the state of its refund', async () => {
  const {sandbox, shown} = await open(700600, {also: ['ASDetail']})
  const {total} = (await sandbox.getData()).orders[700600]!
  // The stored total is in fen and the page shows yuan, hence the division by 100.
  const amounts = () => screen.getAllByText(`¥${(total / 100).toFixed(2)}`).length
  // The amount is already on the page as the price, so the refund can only be recognised by one
  // more occurrence than before.
  const before = amounts()
  // The first request for the refunds fails, so that the retry button of that section is tested
  // too.
  await sandbox.trouble('*/reverse/buy/page', {does: 'fail', times: 1})
  // Cancelling takes two presses on the same text, the second of which confirms the first.
  await press('取消订单')
  await press('取消订单')
  await pass(2000)
  await press('重试')
  expect(amounts()).toBe(before + 1)
  expect(screen.getByText('退回至')).toBeVisible()
  await press('待卖家退款')
  expect(shown().name).toBe('ASDetail')
  // The refund is completed while its own page is open. After going back, the order has to show
  // the new state without a retry.
  await pass(MINUTE)
  await change(NavigationService.goBack)
  expect(screen.getByText('已退款')).toBeVisible()
})

test('the buyer of a prescription medicine may see its package', async () => {
  // The order gets a known code, so that the parameters of the opened page can be compared with
  // it.
  const {shown} = await open(702900, {before: ({setData}) => setData({orders: {702900: {code: 'A1'}}})})
  await press(screen.getByRole('link', {name: /x2/}))
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {orderCode: 'A1'}})
})

test('each refund of an archived order shows its own amounts, and opens its own page', async () => {
  // Both refunds need the id of the order, since the page leaves out after-sales of other orders.
  // The amounts 1 to 4 all differ, so a mix-up between fields or refunds would show.
  const refund = {tradeOrderId: 702600, applyRefundAmt: 1, actualRefundAmt: 2, archivedTime: 5}
  const data = [
    {...refund, id: 6, reverseTradeOrderStatus: 'WAITING_FOR_REFUND', refundCardDiscountAmount: 3},
    {...refund, id: 7, reverseTradeOrderStatus: 'REFUND_DONE', refundCardDiscountAmount: 4},
  ]
  const {sent, shown} = await open(702600, {
    async before({setData, trouble}) {
      await setData({orders: {702600: {archivedAt: 5}}})
      await trouble('*/reverse/buy/page', {does: 'answer', data: {reverseTradeOrderPaging: {data}}})
    },
  })
  // The archive time of the order has to turn into the flag of the request.
  expect(sent('*/reverse/buy/page')).toMatchObject([{body: {isArchived: true}}])
  // The waiting refund shows the 1 it applied for, and the completed one the 2 that was actually
  // refunded. The single dots stand for the separators between texts.
  expect(textsOnScreen()).toMatch(/退款金额 . ¥1.00 .+ 退回礼品卡 . ¥3.00 .+ 退款金额 . ¥2.00 .+ 退回礼品卡 . ¥4.00/)
  await press('已退款')
  expect(shown()).toMatchObject({name: 'ASDetail', params: {asid: 7, archivedTime: 5}})
})

test('an unpaid order shows as closed when its time to pay is over', async () => {
  await open(700100)
  expect(screen.getByText('00时26分00秒后将自动关闭订单，请尽快付款')).toBeOnTheScreen()
  // 26 minutes are left at the opening, so 30 minutes go past the deadline.
  await pass(30 * MINUTE)
  expect(screen.getByText('已关闭')).toBeOnTheScreen()
  expect(screen.queryByText('支付')).toBeNull()
})

test('an unpaid order whose time is over is asked for now and then until the backend closes it', async () => {
  const {sandbox, sent} = await open(700100, {
    async before({trouble}) {
      // This queues 14 answers, from 500 to 14,800 ms late, each used once. They are more than the
      // test needs, so the order stays unpaid for as long as they are in force.
      for (let late = 500; late < 15_000; late += 1100) {
        const data = {id: 700100, displayStatus: 'PENDING_PAY', payDeadlineMillis: -late}
        await trouble(DETAIL, {does: 'answer', data, times: 1})
      }
    },
  })
  for (let seconds = 0; seconds < 10; seconds++) await pass(1000)
  // One request opens the page and three follow within ten seconds, so the page doesn't ask every
  // second. The countdown stays at zero although the deadline is already negative.
  expect(sent(DETAIL)).toHaveLength(4)
  expect(screen.getByText('00时00分00秒后将自动关闭订单，请尽快付款')).toBeOnTheScreen()

  // The unused late answers have to go first, or they would still hide the real state of the
  // order.
  await sandbox.endTrouble()
  await sandbox.trouble(DETAIL, {does: 'fail', status: 504, times: 1})
  await sandbox.passTime(3600)
  await pass(3000)
  // A failed repeat in the background must not disturb the user with a message.
  expect(screen.queryByTestId('toast-message')).toBeNull()
  await pass(3000)
  expect(screen.getByText('已关闭')).toBeOnTheScreen()
  await pass(MINUTE)
  // The four earlier requests, the failed one and the one that found the order closed make six. A
  // further minute adds none, so the asking has stopped.
  expect(sent(DETAIL)).toHaveLength(6)
})

test('an order to collect shows no map, not even while the store packs it', async () => {
  await open(701400, {
    async before(sandbox) {
      // Keeping only the first step puts the order back to the time when the store still has to
      // pick it.
      const {steps} = (await sandbox.getData()).orders[701400]
      await sandbox.setData({orders: {701400: {steps: steps.slice(0, 1)}}})
    },
  })
  expect(screen.getByText('待拣货')).toBeOnTheScreen()
  expect(screen.getByText('自提时间')).toBeOnTheScreen()
  // Order 700700, which riders deliver, shows this text in the first table. An order to collect
  // must not.
  expect(screen.queryByText('商家正在为您准备商品')).toBeNull()
})

test('an order for riders says when they come, also before the store has accepted it', async () => {
  const timeSlot = {day: '2027-01-05', startTime: '17:00', endTime: '17:30'}
  // Without steps the store hasn't accepted the order yet, but the time slot is already known.
  await open(700700, {before: ({setData}) => setData({orders: {700700: {steps: [], timeSlot}}})})
  expect(screen.getByText('待接单')).toBeOnTheScreen()
  expect(screen.getByText('2027-01-05 17:00-17:30')).toBeOnTheScreen()
})

test('an order that has kept the checkout’s word for riders shows its address', async () => {
  // The answer holds little more than the type and the address, so the address can't depend on
  // other fields of the order.
  const data = {id: 700700, fulfillmentType: 'SITE_QUICKSHIPPING', receiveAddress: {detailAddress: '滨江路88号'}}
  await open(700700, {before: ({trouble}) => trouble(DETAIL, {does: 'answer', data})})
  expect(screen.getByText(/滨江路88号/)).toBeVisible()
})

test('the code for the store also shows if the service was bought together with goods', async () => {
  await open(701700, {
    also: ['ServiceDetail'],
    async before(sandbox) {
      // A copy of the first line with another id and SKU turns the service order into a mixed one.
      const {lines} = (await sandbox.getData()).orders[701700]
      await sandbox.setData({orders: {701700: {lines: [...lines, {...lines[0], id: 5, shopSkuId: 115011}]}}})
    },
  })
  await press('剩余 1 次')
  expect(screen.getByText('7100000500')).toBeOnTheScreen()
})

test('an unpaid order for points and money shows both amounts', async () => {
  await open(700100, {
    async before(sandbox) {
      const {lines} = (await sandbox.getData()).orders[700100]
      await sandbox.setData({orders: {700100: {lines: lines.map((line) => ({...line, points: 100}))}}})
    },
  })
  // The price of the goods and the total both show points and money, so each amount occurs twice.
  expect(screen.getAllByText('200')).toHaveLength(2)
  expect(screen.getAllByText('¥64.80')).toHaveLength(2)
})

test.each([
  {what: 'points in the points mall', id: 700100, paid: {points: 990}, name: '积分抵扣', other: '健康豆'},
  {what: 'beans for the balance of a presale', id: 700400, paid: {beans: 990}, name: '健康豆', other: '积分抵扣'},
])('what was paid with $what has its own name', async ({id, paid, name, other}) => {
  // The contract belongs to presale 700400, whose balance this due settles. The first case changes
  // it too, but opens another order.
  const balance = {id: 1, payKey: 'P1', amount: 1, paidAt: Date.now()}
  await open(id, {
    async before({getData, setData}) {
      const {dues} = (await getData()).contracts[700499]!
      await setData({orders: {[id]: {paidOtherwise: paid}}, contracts: {700499: {dues: [...dues, balance]}}})
    },
  })
  expect(screen.getByText(name)).toBeVisible()
  // 990 points or beans pay 990 fen, and as a deduction they get a minus sign.
  expect(screen.getByText('-¥9.90')).toBeVisible()
  expect(screen.queryByText(other)).toBeNull()
})

test('the deposit and the balance of a presale show when and how each was paid, and return the same ways', async () => {
  // The times lie an hour apart, so that swapped dates would be noticed.
  const [first, last] = [Date.now() - HOUR, Date.now()] as const
  await open(700400, {
    async before({getData, setData}) {
      const {dues, payments} = (await getData()).contracts[700499]!
      const [deposit, payment] = [{...dues[0]!, paidAt: first}, payments[0]!]
      const balance = {id: 1, payKey: 'P1', amount: 1, paidAt: last}
      // `dueId` ties the second payment to the balance, and its channel differs from that of the
      // deposit.
      const second = {...payment, id: 2, dueId: 1, channel: 'WECHATPAY_APP'}
      await setData({contracts: {700499: {dues: [deposit, balance], payments: [payment, second]}}})
    },
  })
  const paid = `定金.+${formatDate(first)} . 支付方式 . 支付宝 .+尾款.+${formatDate(last)} . 支付方式 . 微信支付`
  expect(textsOnScreen()).toMatch(new RegExp(paid))
  await press('取消订单')
  await press('取消订单')
  await pass(2000)
  // With two channels no single one can be named, so the refund gets the general wording.
  expect(textsOnScreen()).toContain('退回至 | 原支付方式')
})

test('a paid order shows what was paid even if the time of the payment is missing, and no zeros for prices', async () => {
  // There is no timeline at all. The 12.5 that was paid must win over the 9 that was due, and the
  // missing price of the goods must become a dash instead of ¥0.00.
  const data = {id: 700700, orderCode: 'T1', payStatus: 'PAID', paidAmt: 12.5, needPayAmt: 9}
  await open(700700, {before: ({trouble}) => trouble(DETAIL, {does: 'answer', data})})
  expect(textsOnScreen()).toMatch(/商品总价 \| - \| .+ 实付款: +\| ¥12.50/)
})

test('an order that a gift card has paid costs ¥0, also if the backend leaves out zeros', async () => {
  // The card covers the whole price of 20 and `paidAmt` is missing, which has to count as 0.
  const order = {id: 700700, orderCode: 'T1', payStatus: 'PAID', displaySkuAmt: 20, benefitDiscount: 20}
  const data = {...order, timeline: {paidTime: Date.now()}}
  await open(700700, {before: ({trouble}) => trouble(DETAIL, {does: 'answer', data})})
  expect(textsOnScreen()).toContain('运费 | ¥0.00 | 礼品卡 | -¥20.00 | 总金额:  | ¥0.00')
  // A payment time exists, but no money was paid, so the details of a payment stay hidden.
  expect(screen.queryByText('支付时间')).toBeNull()
})

test('an invoice is requested once: afterwards its button only shows the title', async () => {
  await open(701700, {also: ['InvoiceList']})
  // The order matters: open the form, choose the title, confirm, then press the button that now
  // has another text. Each pause lets the page settle before the next text is looked for.
  for (const text of ['补开发票', /林小满/, '确定', '查看发票']) {
    await press(text)
    await pass(1000)
  }
  expect(screen.getByText(/^电子发票\s林小满$/)).toBeOnTheScreen()
  // Without radio buttons there is nothing left to choose, so no second request can be made.
  expect(screen.queryByRole('radio')).toBeNull()
})

test('an order is loaded outside of the points mall, and can be retried after a failure', async () => {
  // The stored value is left from a visit to the points mall. It must not add that mall's header
  // to the request of an ordinary order.
  const {sent} = await open(701000, {
    stored: {integralMall: 'integralMall'},
    before: (sandbox) => sandbox.trouble(DETAIL, {does: 'fail', times: 1}),
  })
  expect(sent(DETAIL)[0]).toMatchObject({body: {tradeOrderId: 701000, isArchived: false}})
  expect(sent(DETAIL)[0].headers).not.toHaveProperty('touch-point', 'POINT')
  await press('重试')
  expect(screen.getByText('待收货')).toBeOnTheScreen()
})

test('customer service gets the order and its parcel', async () => {
  const {shown} = await open(701000)
  await press(/智能客服$/)
  expect(shown()).toMatchObject({
    name: 'CustomerService',
    params: {order: {logisticInfo: {serviceName: '松果速运'}}},
  })
})

test('customer service doesn’t open if the user has left before the answer', async () => {
  // The list of orders lies under this page, so that going back has a target.
  const {sandbox, shown} = await open(701000, {over: ['Orders']})
  // The parcel is asked for when customer service is pressed. The delay leaves time to go back
  // before the answer, which then arrives during the last pass.
  await sandbox.trouble('*/packages/all/search', {does: 'slow', ms: 1000})
  await press(/智能客服$/)
  await change(NavigationService.goBack)
  await pass(1000)
  expect(shown().name).toBe('Orders')
})
