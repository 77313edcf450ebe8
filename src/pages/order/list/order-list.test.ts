/*
 * Opens the pages `Orders` and `SearchOrders` against a sandbox backend and checks both the screen
 * and the requests that went out. A typical test opens a page, disturbs the backend with
 * `sandbox.trouble` or changes its data, presses something, lets time pass and then looks at the
 * result. The order of these steps matters: a disturbance is set after the load it must spare and
 * before the press whose request it should hit. Where even the first load must see prepared data,
 * the `before` option does that instead.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press, scrollToEnd, settle, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

/**
 * Each load of the list goes to this path, so the length of `sent(PAGE)` tells whether the list
 * was loaded too often.
 */
const PAGE = '/api/trade/order/page'
const as = mobiles.shopper

// The history asks for the same status as the page without a parameter; `isArchived` alone tells
// the two apart.
test.each([
  {tab: undefined, asks: {searchStatus: {value: 'ALL_ORDER'}, isArchived: false}},
  {tab: 'unpaid', asks: {searchStatus: {value: 'PENDING_PAY'}, isArchived: false}},
  {tab: 'unshipped', asks: {searchStatus: {value: 'UN_DELIVERY'}, isArchived: false}},
  {tab: 'unreceived', asks: {searchStatus: {value: 'UN_RECEIVED'}, isArchived: false}},
  {tab: 'history', asks: {searchStatus: {value: 'ALL_ORDER'}, isArchived: true}},
  {tab: 'otherPlatform', asks: {nonCurrentSalesPlatform: true}},
])('with the parameter $tab the matching tab is open, and is loaded once', async ({tab, asks}) => {
  const {sent} = await openPage('Orders', {tab}, {as})
  // `toMatchObject` ignores fields that aren't named here, but arrays must have the same length,
  // so a second request would fail the test.
  expect(sent(PAGE).map(({body}) => body)).toMatchObject([{pageNo: 1, pageSize: 10, ...asks}])
})

test('a search keeps the tab, and another tab keeps the search', async () => {
  const {sent} = await openPage('Orders', {tab: 'finished'}, {as})
  const field = await screen.findByPlaceholderText('订单编号、商品名称、店铺名称')
  await fill('订单编号、商品名称、店铺名称', ' 药 ')
  fireEvent(field, 'submitEditing', {nativeEvent: {text: ' 药 '}})
  await settle()
  await press('待付款')
  // `slice(1)` drops the load on opening, which leaves one request for the search and one for the
  // tab. Both carry the typed word without its surrounding blanks.
  expect(
    sent(PAGE)
      .slice(1)
      .map(({body}) => body),
  ).toMatchObject([
    {pageNo: 1, fuzzyValue: {value: '药'}, searchStatus: {value: 'COMPLETE'}},
    {pageNo: 1, fuzzyValue: {value: '药'}, searchStatus: {value: 'PENDING_PAY'}, nonCurrentSalesPlatform: false},
  ])
})

test('a search that finds nothing among all orders goes on in the history', async () => {
  const {sent} = await openPage('Orders', {}, {as})
  const field = screen.getByPlaceholderText('订单编号、商品名称、店铺名称')
  fireEvent(field, 'submitEditing', {nativeEvent: {text: '蜂蜜柚子茶'}})
  await settle()
  expect(screen.getByText('暂无相关订单~')).toBeOnTheScreen()
  await press(screen.getByRole('button', {name: '历史订单'}))
  expect(screen.getByRole('link', {name: /蜂蜜柚子茶/})).toBeOnTheScreen()
  expect(screen.getByRole('tab', {name: '历史订单', selected: true})).toBeOnTheScreen()
  // One request on opening, one for the search among all orders, and one for the same words in the
  // history.
  expect(sent(PAGE)).toHaveLength(3)

  // The history is the open tab by now, so an empty result must not offer the way there again.
  fireEvent(field, 'submitEditing', {nativeEvent: {text: '没有这样的订单'}})
  await settle()
  expect(screen.getByText('暂无相关订单~')).toBeOnTheScreen()
  expect(screen.queryByRole('button', {name: '历史订单'})).toBeNull()
})

test('orders of the last tab can’t be cancelled while another tab loads', async () => {
  const {sandbox} = await openPage('Orders', {tab: 'unpaid'}, {as})
  // This element is kept from before the change of tab, so that a press on an outdated row can be
  // tried below.
  const cancel = screen.getAllByText('取消订单')[0]!
  await sandbox.trouble(PAGE, {does: 'slow', ms: 3000})
  await press('待发货')
  expect(screen.queryByText('取消订单')).toBeNull()
  // Such a press can still reach the old handler, which must not ask about an order that is no
  // longer shown.
  await press(cancel)
  expect(screen.queryByText('确定取消未支付订单?')).toBeNull()
})

test('whoever has gone on to another tab isn’t led to the cashier of an order of the last one', async () => {
  const {sandbox, shown} = await openPage('Orders', {}, {as})
  // The answer to the payment takes a second, so the change of tab below comes before it.
  // `pass(1000)` then lets it arrive, and it must not open another page.
  await sandbox.trouble('*/secondary-pay', {does: 'slow', ms: 1000})
  await press('支付')
  await press('待发货')
  await pass(1000)
  expect(shown().name).toBe('Orders')
})

test('a second press on "cancel" asks nothing until the list has answered, and then names the next order', async () => {
  const {sandbox} = await openPage('Orders', {tab: 'unshipped'}, {as})
  const [first] = screen.getAllByText('取消订单')
  await press(first!)
  expect(screen.getByText(/等2件/)).toBeOnTheScreen()
  // Slows the reload that follows the cancellation. The old row is then still on the screen when
  // `first` is pressed again about one second later.
  await sandbox.trouble(PAGE, {does: 'slow', ms: 2000})
  await press('取消订单')
  await pass(1000) // Until here the message of success shows.
  await press(first!)
  expect(screen.queryByText('确定取消订单?')).toBeNull()

  // Together with the second above, 3500 ms have passed, more than the 2000 ms that the list
  // needs. The dialog must now name the goods of the next order, not those of the cancelled one.
  await pass(2500)
  await press(screen.getAllByText('取消订单')[0]!)
  expect(screen.getByText('复合维生素B片 60片 x2')).toBeOnTheScreen()
})

test('if the list can’t be loaded after an operation, the buttons work again', async () => {
  const {sandbox} = await openPage('Orders', {tab: 'unshipped'}, {as})
  const [first] = screen.getAllByText('取消订单')
  await press(first!)
  // Fails the reload after the cancellation just once. The old rows stay, and a block that waited
  // for a successful load would leave their buttons dead.
  await sandbox.trouble(PAGE, {does: 'fail', times: 1})
  await press('取消订单')
  await pass(1000)
  await press(first!)
  expect(screen.getByText('确定取消订单?')).toBeOnTheScreen()
})

test('an order without lines is listed, and can be opened', async () => {
  const before: Options['before'] = ({setData}) => setData({orders: {700600: {lines: []}}})
  const {sandbox} = await openPage('Orders', {tab: 'unshipped'}, {as, before, also: ['OrderDetail']})
  const {code} = (await sandbox.getData()).orders[700600]!
  expect(screen.getAllByText(/^共0件/)[0]).toBeVisible()
  await change(() => NavigationService.navigate('OrderDetail', {orderId: 700600}))
  expect(screen.getByText(code)).toBeVisible()
})

test('each order in the history opens', async () => {
  // A time of archiving moves this order into the history, where order 702700 is found without any
  // preparation.
  const before: Options['before'] = ({setData}) => setData({orders: {701800: {archivedAt: 1}}})
  const {sandbox} = await openPage('Orders', {tab: 'history'}, {as, before, also: ['OrderDetail']})
  const {orders} = await sandbox.getData()
  for (const [name, id] of [
    [/蜂蜜柚子茶/, 702700],
    [/板蓝根颗粒/, 701800],
  ] as const) {
    // Each round ends back in the list, so the second order also proves that the list still works
    // after a return.
    await press(screen.getByRole('link', {name}))
    expect(screen.getByText(orders[id]!.code)).toBeVisible()
    await press('返回')
    expect(screen.queryByText('再次购买')).toBeNull() // The list offers nothing for old orders.
  }
})

test('an in-house order opens in the staff’s mall, and the list is loaded again in the public one', async () => {
  const before: Options['before'] = ({setData}) => setData({orders: {700100: {isInHouse: true}}})
  const {sent, shown} = await openPage('Orders', {}, {as, before})
  await scrollToEnd()
  await press(screen.getAllByRole('link', {name: /x1/})[0]!)
  expect(shown()).toMatchObject({name: 'OrderDetail', params: {orderId: 700100}})
  expect(await storage.get('internal')).toBe('INTERNAL')
  NavigationService.goBack()
  await settle()
  // Opening and scrolling loaded two pages of 10. After the return a single request for 20 rows
  // fetches both again, so the list keeps its length.
  expect(sent(PAGE).slice(2)).toMatchObject([{body: {pageNo: 1, pageSize: 20}}])
  expect(await storage.get('internal')).not.toBe('INTERNAL')
})

test('a cancelled order on the third page keeps its place in the list and shows its new state', async () => {
  await openPage('Orders', {pageSize: 5}, {as, also: ['OrderDetail']})
  await scrollToEnd()
  await scrollToEnd()
  // Rows in other states are left out, so these arrays show the order of the matching rows, not
  // their places in the whole list.
  const states = () => screen.getAllByText(/^(待发货|清关中|已取消)$/).map((state) => state.children.join(''))
  expect(states()).toEqual(['待发货', '待发货', '待发货', '清关中'])

  // The last but one of the buttons belongs to the third of the four states compared here, as the
  // next expectation shows.
  await press(screen.getAllByText('取消订单').at(-2)!)
  await press('取消订单')
  await pass(1000)
  expect(states()).toEqual(['待发货', '待发货', '已取消', '清关中'])

  // This time the order is cancelled on its own page, where the first press asks and the second
  // confirms. The list must take over the new state when the user returns.
  await press(screen.getByRole('link', {name: /复合维生素B片/}))
  await press('取消订单')
  await press('取消订单')
  await press('返回')
  expect(states()).toEqual(['待发货', '已取消', '已取消', '清关中'])
  // Three pages of 5 make 15 rows, so the updates have neither lost nor doubled an order.
  expect(screen.getAllByText(/^共\d+件/)).toHaveLength(15)
})

// A refusal shows the backend's own words, whereas a lost answer still ends with the message of
// success.
test.each([
  {why: 'is refused', trouble: {does: 'fail', message: '订单状态已变化'}, message: '订单状态已变化'},
  {why: 'gets no answer', trouble: {does: 'lose-answer'}, message: '订单取消成功'},
] as const)('when an operation $why, the list shows the newest states', async ({trouble, message}) => {
  const {sandbox} = await openPage('Orders', {tab: 'unpaid'}, {as})
  await press(screen.getAllByText('取消订单')[0]!)
  // The backend's time moves on while the page keeps its old rows. Only a new load can remove
  // their buttons.
  await sandbox.passTime(3600) // The unpaid orders expire.
  await sandbox.trouble('*/order/cancel', {...trouble, times: 1})
  await press('取消订单')
  expect(screen.getByText(message)).toBeTruthy()
  expect(screen.queryByText('取消订单')).toBeNull()
})

test('when a merged payment is refused, the list shows the newest states', async () => {
  const {sandbox} = await openPage('SearchOrders', {keyword: '700200'}, {as})
  await press('合并支付')
  await sandbox.passTime(3600)
  await sandbox.trouble('*/secondary-pay', {does: 'fail', message: '订单状态已变化', times: 1})
  // The first press leads to another element with the same text, and the last one on the screen
  // confirms the payment.
  await press(screen.getAllByText('合并支付').at(-1)!)
  expect(screen.getByText('订单状态已变化')).toBeTruthy()
  await pass(500)
  expect(screen.queryByText('合并支付')).toBeNull()
})

test('the button to pay disappears when an order’s time to pay is over', async () => {
  await openPage('Orders', {tab: 'unpaid'}, {as})
  expect(screen.getByText('支付')).toBeVisible()
  // Half an hour in milliseconds. No answer is prepared here, so the page has to notice the end of
  // the time by itself.
  await pass(30 * 60_000)
  expect(screen.queryByText('支付')).toBeNull()
})

test('when an order’s time to pay is over, the list is loaded once, even if the backend closes the order later', async () => {
  // Builds a list with one unpaid order. A negative `payDeadlineMillis` stands for an order whose
  // time is over although its state is still unpaid.
  const answer = (payDeadlineMillis: number) => {
    const order = {id: 700100, displayStatus: 'PENDING_PAY', payDeadlineMillis}
    return {does: 'answer', data: {data: [order], total: 1}} as const
  }
  const {sent} = await openPage(
    'Orders',
    {tab: 'unpaid'},
    {
      as,
      // Prepared before the page opens, because the first load must already get the order with
      // 2000 ms left. That answer serves once, and later loads get the overdue order.
      async before({trouble}) {
        await trouble(PAGE, {...answer(2000), times: 1})
        await trouble(PAGE, answer(-100))
      },
    },
  )
  expect(screen.getByText(/秒后被超时关闭/)).toBeOnTheScreen()
  for (let seconds = 0; seconds < 10; seconds++) await pass(1000)
  // The load on opening and one reload at the deadline. If an overdue order caused a reload by
  // itself, ten seconds would bring more than two requests.
  expect(sent(PAGE)).toHaveLength(2)
  expect(screen.queryByText(/秒后被超时关闭/)).toBeNull()
})

test.each([
  {name: 'SearchOrders', params: {keyword: '700100'}},
  {name: 'OrderDetail', params: {orderId: 700100}},
] as const)(
  'whoever returns to the app learns on the page $name that the order was paid on another phone',
  async ({name, params}) => {
    const {sandbox} = await openPage(name, params, {as})
    expect(screen.getByText('待付款')).toBeOnTheScreen()
    const {contracts, orders} = await sandbox.getData()
    // Payments are kept with the contract, not with the order, so the way leads from the order
    // through `contractId` to its dues.
    const {id, dues} = contracts[orders[700100]!.contractId]!
    await sandbox.setData({contracts: {[id]: {dues: dues.map((due) => ({...due, paidAt: 1}))}}})
    await visitOtherApp()
    expect(screen.queryByText('待付款')).toBeNull()
  },
)

test('a link with search words shows only the results, without tabs', async () => {
  await openPage('SearchOrders', {keyword: '没有这样的订单'}, {as})
  expect(screen.getByText('订单搜索结果')).toBeOnTheScreen()
  expect(screen.getByText('暂无相关订单~')).toBeOnTheScreen()
  // This text is also the title of a tab, so its absence shows that there are no tabs.
  expect(screen.queryByText('待付款')).toBeNull()
})
