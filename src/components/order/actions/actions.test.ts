/*
 * Exercises an order's buttons through whole pages: a test opens a page as the shopper, presses
 * buttons by their text, and checks texts, sent requests or the page on top. The sandbox plays the
 * backend. Its data can be changed before the page opens or during a test, and `trouble` makes an
 * endpoint slow, failing or answer with given data, so it has to come before the press that sends
 * the request. Many buttons share their text with the confirming button of their question, so
 * pressing the same text twice means "open the question, then confirm it".
 */
import {fireEvent, screen, within} from '@testing-library/react-native'
import {Linking} from 'react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import type {Sandbox} from '../../../../sandbox/control-client'

const as = mobiles.shopper
/**
 * The options are spread last, so they may add pages (`also`, `over`) or prepare data (`before`),
 * and could even replace `as`.
 */
const open = (orderId: number, options = {}) => openPage('OrderDetail', {orderId}, {as, ...options})
const SECONDARY_PAY = '*/secondary-pay'
/**
 * `as const` keeps `'slow'` a literal type instead of a plain string. The 1000 ms match the
 * `pass(1000)` calls that let the delayed answer arrive.
 */
const slowly = {does: 'slow', ms: 1000} as const

test('an unpaid order is cancelled after the buyer has confirmed it, and with one request', async () => {
  const {sandbox, sent} = await open(700100)
  await press('取消订单')
  await press('再想想')
  expect(sent('*/order/cancel')).toEqual([])

  await sandbox.trouble('*/order/cancel', slowly)
  // The first press opens the question, the second confirms it, and the third comes while the slow
  // request is still running. It must not lead to a second request.
  await press('取消订单')
  await press('取消订单')
  await press('取消订单')
  expect(screen.queryByText('确定取消未支付订单?')).toBeNull()
  await pass(1000)
  expect(sent('*/order/cancel')).toHaveLength(1)
  expect(screen.getByText('订单取消成功')).toBeTruthy()
  expect(screen.queryByText('取消订单')).toBeNull()
  expect(screen.getByText('删除订单')).toBeVisible()
})

test.each([
  {orderId: 700100, request: '*/order/cancel', status: '已关闭'},
  {orderId: 700600, request: '*/close/order/after/paid', status: '已取消'},
])('if only the answer to $request is lost, the buyer reads that the order is cancelled', async (lost) => {
  const {sandbox} = await open(lost.orderId)
  // The sandbox carries out the cancellation but its answer gets lost. `sendCancellation` then
  // queries the contract, finds the order cancelled and reports success.
  await sandbox.trouble(lost.request, {does: 'lose-answer', times: 1})
  await press('取消订单')
  await press('取消订单')
  expect(screen.getByText('订单取消成功')).toBeTruthy()
  expect(screen.queryByText('请求响应异常')).toBeNull()
  // A paid order takes longest: the job first waits until the success toast has ended, then asks
  // for the refresh with a delay of 1000 ms. The 2000 ms cover both.
  await pass(2000)
  expect(screen.getByText(lost.status)).toBeVisible()
  expect(screen.queryByText('取消订单')).toBeNull()
})

test('a link opens its page above an open question about an order, and a link to another order closes the question', async () => {
  // The spy must be in place before the page opens, because it collects the listeners registered
  // from then on. `follow` calls them as if the system had delivered a link.
  const listen = jest.spyOn(Linking, 'addEventListener')
  const {sent, shown} = await open(700100)
  const follow = async (path: string) => {
    listen.mock.calls.forEach(([, onLink]) => onLink({url: `pkzr://${path}`}))
    await settle()
  }
  const question = () => screen.queryByText('确定取消未支付订单?')
  await press('取消订单')
  await follow('buyer/cart')
  expect(shown().name).toBe('Cart')
  expect(question()).toBeNull()
  // The question was only covered by the cart. The order beneath hasn't changed, so going back
  // shows the question again.
  await change(NavigationService.goBack)
  expect(question()).toBeTruthy()

  await follow('buyer/order/detail/700200')
  expect(question()).toBeNull()
  expect(sent('*/order/cancel')).toEqual([])
  // This time a sheet is open instead of a question, and a link to another order has to close it
  // as well.
  await press('合并取消')
  await follow('buyer/order/detail/700600')
  expect(screen.queryByText('合并取消')).toBeNull()
})

test.each([
  {page: 'OrderDetail', button: '支付', question: /重复支付风险/},
  {page: 'OrderDetail', button: '取消订单', question: /确定取消未支付订单/},
  {page: 'Orders', button: '支付', question: /重复支付风险/},
] as const)('on $page, the question of "$button" closes once the order shows another state', async (row) => {
  const {sandbox} = await openPage(row.page, {orderId: 700100}, {as})
  // With a pending earlier payment, "支付" asks about the risk of paying twice instead of opening
  // the cashier. The row that cancels isn't affected by this answer.
  await sandbox.trouble(SECONDARY_PAY, {does: 'answer', data: {paymentRecordStatus: 'PAY_PENDING'}})
  await press(row.button)
  expect(screen.getByText(row.question)).toBeOnTheScreen()
  // Order 700100 closes 26 minutes after the page opens (see the countdown in the next test), so
  // 31 minutes are well past that.
  await pass(31 * 60_000)
  expect(screen.getAllByText('已关闭')[0]).toBeVisible()
  expect(screen.queryByText(row.question)).toBeNull()
})

test('the question about a second payment doesn’t open over an order that was closed meanwhile', async () => {
  const {sandbox} = await open(700100)
  // 25 minutes and 58 seconds are 1558 s, which leaves 2 s of the 26 minutes.
  await pass((25 * 60 + 58) * 1000)
  expect(screen.getByText(/^00时00分02秒后将自动关闭订单/)).toBeVisible()
  // Both troubles apply to the same request: the answer `PAY_PENDING` arrives after 5 s, about 3 s
  // after the order has closed.
  await sandbox.trouble(SECONDARY_PAY, {does: 'slow', ms: 5000})
  await sandbox.trouble(SECONDARY_PAY, {does: 'answer', data: {paymentRecordStatus: 'PAY_PENDING'}})
  await press('支付')
  await pass(5000)
  expect(screen.getByText('已关闭')).toBeVisible()
})

test('orders of one contract are cancelled together, and the sheet stays open after a failure', async () => {
  const {sandbox} = await open(700200)
  await press('合并取消')
  expect(screen.getByText('确定要取消这2个订单吗？')).toBeVisible()
  // The sheet lists each order and then the sum: 31.00 + 71.84 = 102.84.
  expect(textsOnScreen()).toMatch(/: ¥31.00 .+: ¥71.84 .+: ¥102.84/)
  await sandbox.trouble('*/order/cancel', {does: 'fail', message: '系统繁忙', times: 1})
  // The page has a button with the same text, so the search is limited to the sheet, found by its
  // label.
  const confirm = () => press(within(screen.getByLabelText(/将同时被取消/)).getByText('合并取消'))
  await confirm()
  expect(screen.getByText('系统繁忙')).toBeTruthy()
  expect(screen.queryByText('订单取消成功')).toBeNull()

  await confirm()
  expect(screen.getByText('订单取消成功')).toBeTruthy()
  const {orders, contracts} = await sandbox.getData()
  // The buttons belonged to order 700200. Looking up the contract through its sibling 700202 shows
  // that both orders ended with one cancellation.
  expect(contracts[orders[700202].contractId].closedAt).toBeTruthy()
})

test('orders of one contract are paid together', async () => {
  const {shown} = await open(700200)
  await press('合并支付')
  // The page's own button has the same text. The sheet is rendered after it, so the last match is
  // the one in the sheet.
  await press(screen.getAllByText('合并支付').at(-1)!)
  expect(shown()).toMatchObject({name: 'Cashier', params: {tradeOrderIdList: '[700200]'}})
})

test('after the medical insurance has paid its part, list, sheet, order and cashier ask for the same rest', async () => {
  const {sandbox, shown} = await openPage(
    'Orders',
    {tab: 'unpaid'},
    {
      as,
      also: ['OrderDetail', 'Cashier'],
      async before({setData, trouble}) {
        // Amounts are in hundredths of a yuan. The insurance's due of 60.00 is paid and 42.84 is
        // open, together the contract's 102.84.
        const dues = [
          {id: 1, payKey: 'P1-Y', amount: 60_00, paidAt: 1},
          {id: 2, payKey: 'P1', amount: 42_84},
        ]
        const payment = {channel: 'SHANGHAI_MEDICAL_INSURANCE_ALIPAY', status: 'PAY_SUCCESS', amount: 60_00} as const
        await setData({
          contracts: {700299: {dues, payments: [{id: 3, dueId: 1, startedAt: 1, updatedAt: 1, ...payment}]}},
        })
        await trouble(SECONDARY_PAY, {does: 'answer', data: {paymentRecordStatus: 'PAY_SUCCESS'}})
      },
    },
  )
  // The insurance's 60.00 is spread over both orders: 71.84 − 41.92 = 29.92 and 31.00 − 18.08 =
  // 12.92. Both rests add up to the open due of 42.84, which the sheet and the cashier must show
  // too.
  expect(textsOnScreen()).toMatch(/应付款: +\| ¥29.92 .+应付款: +\| ¥12.92 /)
  await press(screen.getAllByText('合并支付')[0]!)
  expect(textsOnScreen()).toMatch(/合计: ¥12.92 .+合计: ¥29.92 .+实付金额: ¥42.84/)
  await press(screen.getAllByText('合并支付').at(-1)!)
  // `P1` is the `payKey` of the due that is still open. The cashier must not get the key of the
  // paid one.
  expect(shown()).toMatchObject({name: 'Cashier', params: {tradeId: 'P1'}})
  expect(screen.getByText('确定支付¥42.84')).toBeVisible()

  await change(() => NavigationService.replace('OrderDetail', {orderId: 700200}))
  expect(textsOnScreen()).toMatch(/总金额: +\| ¥31.00 .+医保支付 \| ¥18.08 \| 剩余支付金额 \| ¥12.92/)

  const {contracts} = await sandbox.getData()
  // Once the second due is paid as well, the page shows the same 12.92 as paid in cash instead of
  // as the rest to pay.
  const dues = contracts[700299].dues.map((due) => ({...due, paidAt: 1}))
  await sandbox.setData({contracts: {700299: {dues}}})
  await change(() => NavigationService.replace('OrderDetail', {orderId: 700200, archivedTime: undefined}))
  expect(textsOnScreen()).toMatch(/实付款: +\| ¥31.00 .+医保支付 \| ¥18.08 \| 现金支付 \| ¥12.92/)
})

test('if "pay" is pressed for two orders, the last one is paid; the cashier never covers a page opened since', async () => {
  const {sandbox, shown} = await open(700100)
  await sandbox.trouble(SECONDARY_PAY, slowly)
  await press('支付')
  // The buyer leaves 700100 while its request is still running, so two answers are pending after
  // the next press. Only the one for 700300 may open the cashier.
  await change(NavigationService.goBack)
  await change(() => NavigationService.push('OrderDetail', {orderId: 700300}))
  await press('支付定金')
  expect(shown().name).toBe('OrderDetail')
  await pass(1000)
  expect(shown()).toMatchObject({name: 'Cashier', params: {orderId: 700300}})
  await change(NavigationService.goBack)
  await press('支付定金')
  // Here another page is opened before the answer arrives. The cashier must then stay away,
  // although this was the last button pressed.
  await change(() => NavigationService.push('OrderDetail', {orderId: 700100}))
  await pass(1000)
  expect(shown()).toMatchObject({name: 'OrderDetail', params: {orderId: 700100}})
})

test('in a list, only the last pressed button opens something, and only while the list is shown', async () => {
  const {sandbox, shown} = await openPage('Orders', {}, {as})
  await sandbox.trouble(SECONDARY_PAY, slowly)
  await press('支付')
  await change(() => NavigationService.navigate('OrderDetail', {orderId: 700300}))
  // The list is shown again before the answer arrives, yet the cashier stays closed: having left
  // once is enough to drop the operation.
  await change(NavigationService.goBack)
  await pass(1000)
  expect(shown().name).toBe('Orders')

  // Both buttons are pressed before the first answer arrives, so the later press for 700300
  // decides which order the cashier gets.
  fireEvent.press(screen.getByText('支付'))
  await press(screen.getByText('支付定金'))
  await pass(1000)
  expect(shown()).toMatchObject({name: 'Cashier', params: {orderId: 700300}})

  await change(NavigationService.goBack)
  // The sheet for paying together needs the contract first, and this slows that request down. The
  // question about cancelling opens meanwhile, and the late answer must not put the sheet over it.
  await sandbox.trouble('*/for-pay', slowly)
  await press(screen.getAllByText('合并支付')[0]!)
  await press(screen.getAllByText('取消订单')[0]!)
  await pass(1000)
  expect(screen.getByText('确定取消未支付订单?')).toBeTruthy()
  expect(screen.queryByText('以下订单为关联订单，需合并支付')).toBeNull()
})

test('the page shows that a paid order is cancelled, although the backend closes it later', async () => {
  const {sandbox, sent} = await open(700600, {
    // The buyer has cancelled the other order of the same checkout before.
    before: (sandbox: Sandbox) => sandbox.setData({contracts: {700699: {orderIds: [702600, 700600]}}}),
  })
  await press('取消订单')
  await press('再想想')
  expect(sent('*/close/order/after/paid')).toEqual([])
  // Unlike a lost answer, an offline request changes nothing in the backend. The order isn't found
  // cancelled, so no success may be shown, and the buyer can try again.
  await sandbox.trouble('*/close/order/after/paid', {does: 'offline', times: 1})
  await press('取消订单')
  await press('取消订单')
  expect(screen.queryByText('订单取消成功')).toBeNull()
  await press('取消订单')
  await press('取消订单')
  await pass(2000)
  expect(screen.getByText('已取消')).toBeVisible()
  expect(screen.queryByText('取消订单')).toBeNull()
})

test.each([
  {state: 'complete', orderId: 701800, isTold: true},
  {state: 'closed', orderId: 702500, isTold: false},
])('whoever deletes a $state order reads that claims and invoices end with it: $isTold', async ({orderId, isTold}) => {
  await open(orderId)
  // The complete order has so many operations that deleting is in the "更多" menu, which has to be
  // opened first. The closed order shows the button directly.
  if (isTold) await press('更多')
  await press('删除订单')
  expect(screen.getByText('您确定删除此订单?')).toBeOnTheScreen()
  expect(!!screen.queryByText(/不能再申请售后/)).toBe(isTold)
})

test('an order can be deleted, also after a failed attempt', async () => {
  const {sandbox, sent} = await open(702500)
  await press('删除订单')
  // `deleteOrder` gives no text of its own for the refusing button, so it is the plain "取消" here
  // and not "再想想".
  await press('取消')
  expect(sent('*/delete/order')).toEqual([])
  await sandbox.trouble('*/delete/order', {does: 'fail', message: '系统繁忙', times: 1})
  await press('删除订单')
  await press('删除订单')
  expect(screen.queryByText('订单删除成功')).toBeNull()
  await press('删除订单')
  await press('删除订单')
  expect(screen.getByText('订单删除成功')).toBeTruthy()
  expect(screen.getByText('订单已删除')).toBeVisible()
})

test('the balance of a presale is paid in the checkout', async () => {
  const {shown} = await open(700400)
  await press('支付尾款')
  const params = {tradeContractId: 700499, orderId: 700400, orderSource: 'order'}
  expect(shown()).toMatchObject({name: 'PreOrder', params})
})

test('"buy again" puts the goods into the cart, which doesn’t open if the backend refuses', async () => {
  const {sandbox, shown} = await open(702500)
  // The request itself succeeds, but its data is `false`. That counts as a refusal: the buyer
  // reads a message and stays on the order.
  await sandbox.trouble('*/buy-again', {does: 'answer', data: false, times: 1})
  await press('再次购买')
  expect(screen.getByText('操作失败请重试！')).toBeTruthy()
  expect(shown().name).toBe('OrderDetail')
  await press('再次购买')
  expect(shown().name).toBe('Cart')
  const {users} = await sandbox.getData()
  expect(users[90001].cart).toContainEqual(expect.objectContaining({shopSkuId: 104021}))
})

test('"buy again" doesn’t open the cart if the buyer has left the order', async () => {
  // `over` puts the list beneath the order, so that "返回" has a page to return to.
  const {sandbox, shown} = await open(702500, {over: ['Orders']})
  await sandbox.trouble('*/buy-again', slowly)
  await press('再次购买')
  await press('返回')
  await pass(1000)
  expect(shown().name).toBe('Orders')
})

test('the buyer can extend the time to confirm the receipt once', async () => {
  const {sent} = await open(701000)
  await press('延长收货')
  await press('取消')
  expect(sent('*/to-postpone/order')).toEqual([])
  await press('延长收货')
  await press('延长收货')
  // The number of days comes from the answer to the request. After the refresh the order no longer
  // offers the operation.
  expect(screen.getByText('延长收货成功,延长天数为3')).toBeTruthy()
  expect(screen.queryByText('延长收货')).toBeNull()
})

test.each([
  {orderId: 701700, name: 'SelectASItem', why: 'several lines'},
  {orderId: 702800, name: 'AsApply', why: 'one line'},
])('after the kind of after-sale, an order with $why leads to $name', async ({orderId, name}) => {
  const {shown} = await open(orderId)
  // The lines have buttons with this text too. The last one belongs to the order, so no line is
  // passed on and the number of lines decides about the next page.
  await press(screen.getAllByText('申请售后').at(-1)!)
  expect(screen.queryByText('发货前取消')).toBeNull()
  await press('退货退款')
  expect(shown()).toMatchObject({name, params: {tradeOrderId: orderId, asType: 'SALE_RETURN'}})
})

test('the after-sale of a single line leads to the form, which shows the chosen kind', async () => {
  const {shown} = await open(701700, {also: ['AsApply']})
  // Index 1 is the button of the second line, 701702. `openClaim` passes its id as text, hence the
  // string in `params`.
  await press(screen.getAllByText('申请售后')[1]!)
  expect(screen.getByText('布洛芬缓释胶囊 0.3g×24粒 x2')).toBeOnTheScreen()
  await press('仅退款')
  const params = {tradeOrderId: 701700, tradeOrderLineId: '701702', asType: 'SALE_REFUND'}
  expect(shown()).toMatchObject({name: 'AsApply', params})
  expect(screen.getByText('仅退款')).toBeVisible()
})

test('if a medical insurance has paid, the button of a single line claims all that is left of the order', async () => {
  const {shown} = await open(701700, {
    also: ['AsApply'],
    async before({getData, setData}: Sandbox) {
      // Only the channel of the existing payments is replaced, which turns the order into an
      // insured one with otherwise the same data.
      const {payments} = (await getData()).contracts[701799]!
      const channel = 'SHANGHAI_MEDICAL_INSURANCE_ALIPAY'
      await setData({contracts: {701799: {payments: payments.map((payment) => ({...payment, channel}))}}})
    },
  })
  await press(screen.getAllByText('申请售后')[1]!)
  expect(screen.getByText(/^维生素C咀嚼片.+\s等4件$/)).toBeOnTheScreen()
  await press('仅退款')
  expect(shown()).toMatchObject({name: 'AsApply', params: {tradeOrderLineId: '701701,701702,701703'}})
  // Without a button to reduce the quantity, the buyer can't turn the claim into a partial one.
  expect(screen.queryByLabelText(/^减少/)).toBeNull()
})

test('a cold delivery can be refused after the store has refunded one of its lines', async () => {
  const {shown} = await open(701300, {
    also: ['AsApply'],
    async before(sandbox: Sandbox) {
      const [line] = (await sandbox.getData()).orders[701300]!.lines
      const {paid: amount, paidOtherwise} = line!
      await sandbox.setData({orders: {701300: {lines: [line!, {...line!, id: 701302}]}}})
      await sandbox.setData({
        afterSales: {
          5: {
            id: 5,
            code: 'T5',
            userId: 90001,
            orderId: 701300,
            type: 'SALE_REFUND',
            reason: 'OTHER',
            text: '',
            pictures: [],
            amount,
            lines: [{id: 6, orderLineId: 701301, quantity: 1, amount, paidOtherwise}],
            steps: [{stage: 'REFUND_DONE', at: Date.now()}],
          },
        },
      })
    },
  })
  await press('部分收货')
  expect(shown()).toMatchObject({name: 'AsApply', params: {tradeOrderLineId: '701302'}})
  expect(screen.getByText('申请退款金额')).toBeVisible()
})

test('if a medical insurance has paid for a cold delivery, the buyer can’t refuse a part of it', async () => {
  const {shown} = await open(701300, {
    async before({getData, setData}: Sandbox) {
      // The payments belong to the contract, so its id is looked up through the order.
      const {contractId} = (await getData()).orders[701300]!
      const {payments} = (await getData()).contracts[contractId]!
      const channel = 'SHANGHAI_MEDICAL_INSURANCE_ALIPAY'
      await setData({contracts: {[contractId]: {payments: payments.map((payment) => ({...payment, channel}))}}})
    },
  })
  await press('部分收货')
  // `refusalOfSome` stops with this message before it navigates, so the order's page stays on top.
  expect(screen.getByText('医保订单不支持部分退款')).toBeOnTheScreen()
  expect(shown().name).toBe('OrderDetail')
})

test('the pick-up code opens and closes', async () => {
  await open(701400)
  await press('展示核销码')
  expect(screen.getByText('请出示提货码核销，核销成功后可直接提货')).toBeTruthy()
  await press('关闭')
  // The code may stay on the screen for a moment while it closes, so its absence is checked only
  // after 500 ms.
  await pass(500)
  expect(screen.queryByText('请出示提货码核销，核销成功后可直接提货')).toBeNull()
})
