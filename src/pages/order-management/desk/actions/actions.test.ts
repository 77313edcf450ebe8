/*
 * Drives the order desk as staff do, by pressing what the screen shows, and checks both the
 * messages and the requests that reach a sandbox backend. openDesk opens one tab; the tests then
 * change the data as a colleague would, or use sandbox.trouble to slow, fail or lose answers, and
 * let time go by with pass. Such trouble is set after the desk has opened, close to the press it
 * is meant for, or it would hit the first list.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {keyBy} from 'es-toolkit/array/keyBy'
import {partRefund} from '@/api/order-management/goods'
import {postApiOrderSearch} from '@/api/order-management/orders'
import type {OmsParcel} from '@/api/order-management/orders'
import {chooseStore} from '@/pages/order-management/shared/chosen-store'
import {finishLogin} from '@/services/login'
import {
  change,
  fill,
  leaveAndReturn,
  mobiles,
  openPage,
  pass,
  press,
  pressBack,
  settle,
  visitOtherApp,
} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {Sandbox} from '../../../../../sandbox/control-client'

/**
 * Without a count it goes on for later requests, and each slowed request needs a further
 * pass(1000). The two below strike once, which lets the next try through.
 */
const slowly = {does: 'slow', ms: 1000} as const
const lost = {does: 'lose-answer', times: 1} as const
const failing = {does: 'fail', message: '系统繁忙', times: 1} as const

/**
 * The list shows one store's orders, so each type opens with a store that has test orders of that
 * type.
 */
const stores = {PICK_UP: 301, FLASH: 301, EXPRESS: 303, OFFLINE: 301}

/**
 * prepare runs before the store is chosen and the page opens, so the first list already shows the
 * changed data. The tab is matched by its start, because its label may end in a count, such as 待审核
 * 1. bodies gives what was sent to one path, for tests that count requests.
 */
async function openDesk(type: keyof typeof stores, tab: string, prepare?: (sandbox: Sandbox) => unknown) {
  const before = async (sandbox: Sandbox) => {
    await prepare?.(sandbox)
    await chooseStore({id: stores[type]})
  }
  const options: Options = {as: mobiles.employee, before, also: ['OmsCallRider']}
  const {sandbox, sent, shown, stack} = await openPage('OrderManagement', {tab: type}, options)
  await press(new RegExp(`^${tab}`))
  return {sandbox, shown, stack, bodies: (path: string) => sent(`*/order/${path}`).map(({body}) => body)}
}

/**
 * An express parcel has an id of its own: order 741400 has parcel 1000741400. The pick-up rows
 * below use the order id as allotOrderId instead.
 */
const parcel = (id: number) => ({allotOrderId: 1_000_000_000 + id})
const byOwnStaff = (sandbox: Sandbox) =>
  sandbox.setData({orders: {740900: {carrier: {name: '门店配送员 阿桐', isOwnStaff: true}}}})

// oxfmt-ignore
test.each([
  {type: 'EXPRESS', tab: '待发货', operation: '发货', asks: '是否发货', path: 'expressDeliver', body: parcel(741400), says: '发货成功！'},
  {type: 'EXPRESS', tab: '待发货', operation: '取消快递', asks: '是否取消快递', path: 'cancelExpress', body: {...parcel(741400), fulfilmentOrderId: 741400}, says: '取消快递成功！'},
  {type: 'EXPRESS', tab: '配送异常', operation: '取消拦截', asks: '是否确认取消拦截', path: 'cancelIntercept', body: {...parcel(741600), fulfilmentOrderId: 741600}, says: '取消拦截成功！'},
  {type: 'EXPRESS', tab: '售后单', operation: '确认收货', asks: '是否确认收货', path: 'confirmReceiveGoods', body: {reverseApplyOrderId: 712100}, says: '确认收货成功'},
  {type: 'FLASH', tab: '已取货', operation: '已送达', asks: '是否确认已送达', path: 'delivered', body: {fulfilmentOrderId: 740900}, says: '确认已送达成功', prepare: byOwnStaff},
] as const)('"$operation" needs a confirmation, and is sent once', async ({type, tab, operation, path, ...row}) => {
  const {sandbox, bodies} = await openDesk(type, tab, 'prepare' in row ? row.prepare : undefined)
  await press(operation)
  expect(screen.getByText(row.asks)).toBeTruthy()
  await press('再想想')
  expect(bodies(path)).toEqual([])

  await sandbox.trouble(`*/order/${path}`, slowly)
  // The button in the list and the one that confirms have the same text, so the first press opens
  // the question and the second one answers it.
  await press(operation)
  await leaveAndReturn() // The list loads again while the question is open.
  await press(operation)
  expect(screen.queryByText(operation)).toBeNull()
  // The operation's answer comes after 1000 ms and the new list after 2000, so the check in
  // between sees the moment when the work is done but the list is old.
  await sandbox.trouble('*/order/search', slowly)
  await pass(1000)
  expect(screen.queryByText(operation)).toBeNull() // The button is gone until the list has loaded again.
  await pass(1000)
  // A list of exactly one body also proves that loading the list again didn't send the operation
  // twice.
  expect(bodies(path)).toEqual([expect.objectContaining(row.body)])
  expect(screen.getByText(row.says, {exact: false})).toBeTruthy()
  expect(screen.queryByText(operation)).toBeNull()
})

test('an operation that fails shows its message and can be tried again', async () => {
  const {sandbox} = await openDesk('EXPRESS', '待发货')
  await sandbox.trouble('*/order/expressDeliver', failing)
  await press('发货')
  await press('发货')
  expect(screen.getByText(/^系统繁忙 FO\d+741400 宋知夏$/)).toBeTruthy() // The staff may be at the next order by now.
  expect(screen.queryByText(/发货成功/)).toBeNull()
  await press('发货')
  await press('发货')
  expect(screen.getByText(/发货成功/)).toBeTruthy()
})

test('an operation without a network can be tried again once the network is back', async () => {
  const {sandbox} = await openDesk('EXPRESS', '待发货')
  await press('发货')
  // The star hits the operation and any list request with it, yet the staff should read about the
  // network once.
  await sandbox.trouble('*', {does: 'offline'})
  await press('发货')
  expect(screen.getAllByText(/^网络连接失败/)).toHaveLength(1)
  await sandbox.endTrouble()
  await press('发货')
  await press('发货')
  expect(screen.getByText(/发货成功/)).toBeTruthy()
})

test('after a lost answer the desk shows how the order stands', async () => {
  const {sandbox} = await openDesk('EXPRESS', '待发货')
  // The backend does carry out the operation; the app just doesn't hear of it. So the button must
  // go although no success was reported.
  await sandbox.trouble('*/order/expressDeliver', lost)
  await press('发货')
  await press('发货')
  expect(screen.queryByText('发货')).toBeNull()
})

test('an order is handed out only for the buyer’s code, which is asked for until it is right', async () => {
  // Moves the second waiting order to another store. With one order left, getByText finds a single
  // button.
  const noOther = (sandbox: Sandbox) => sandbox.setData({orders: {701400: {shopId: 302}}})
  const {sandbox, bodies} = await openDesk('PICK_UP', '待自提', noOther)
  await press('校验自提码')
  await press('提交')
  expect(screen.getByText('请输入自提码')).toBeTruthy()
  expect(bodies('verifyPickupCode')).toEqual([])

  await fill('请输入自提码', '12')
  // Submitting first looks the order up again. When that search fails, the code must stay unsent.
  await sandbox.trouble('*/order/search', failing)
  await press('提交')
  expect(screen.getByText(/^系统繁忙 FO/)).toBeOnTheScreen()
  expect(bodies('verifyPickupCode')).toEqual([])

  await sandbox.trouble('*/order/search', slowly)
  await press('提交')
  await pass(1000) // The desk looks at the order only once for each code.
  // The sandbox puts the right code in its message about a wrong one, and the test reads the six
  // digits from there.
  const [pickUpCode] = /\d{6}/.exec(String(screen.getByText(/^自提码不正确/).props.children))!
  // The new code needs a new look at the order, 1000 ms, and then its own request, another 1000.
  // After the first of these the code is on its way, so closing the prompt can't call it back.
  await sandbox.trouble('*/order/verifyPickupCode', slowly)
  await fill('请输入自提码', pickUpCode)
  await press('提交')
  await press('提交')
  await pass(1000)
  await press('取消')
  expect(screen.queryByText('校验自提码')).toBeNull() // The order is being handed out.
  await sandbox.endTrouble()
  await pass(1000)
  expect(bodies('verifyPickupCode')).toMatchObject([
    {fulfilmentOrderId: 740300, pickupCode: '12'},
    {fulfilmentOrderId: 740300, pickupCode: pickUpCode},
  ])
  // The staff may be at the next order when the answer comes.
  expect(screen.getByText(/^校验自提码成功 FO\d+740300 知夏$/)).toBeTruthy()
  expect(screen.queryByPlaceholderText('请输入自提码')).toBeNull()
  expect(screen.queryByText('校验自提码')).toBeNull()
  expect(screen.getByRole('tab', {name: /^待自提/})).toHaveTextContent('待自提')
  const {orders} = await sandbox.getData()
  expect(orders[740300].steps.at(-1)?.stage).toBe('COMPLETE')
})

/**
 * Writes back a list of just the first line with another quantity. Its id stays, so a refund can
 * still name it as the order id plus one.
 */
const setQuantity = async ({getData, setData}: Sandbox, id: number, quantity: number) => {
  const [line] = (await getData()).orders[id]!.lines
  await setData({orders: {[id]: {lines: [{...line!, quantity}]}}})
}

/**
 * Said when an order has left the tab and the app can't tell pick-up from cancellation, so it must
 * not claim success.
 */
const NO_LONGER_WAITS = /^订单已不在待自提，是已提货还是已取消，请查看顾客的订单详情 FO\d+740300 知夏$/

test.each([
  {type: 'PICK_UP', tab: '待自提', operation: '校验自提码', id: 740300, record: {allotOrderId: 740300}},
  {type: 'FLASH', tab: '待骑手接单', operation: '取消订单', id: 740700, record: {fulfilmentOrderId: 740700}},
  {type: 'EXPRESS', tab: '待发货', operation: '发货', id: 741400, record: parcel(741400)},
] as const)('the question of "$operation" names only goods that no colleague has refunded since', async (row) => {
  const {type, tab, operation, id, record} = row
  const {sandbox} = await openDesk(type, tab, (sandbox) => setQuantity(sandbox, id, 2))
  const refund = {applyType: 'ONLY_REFUND_NOT_SHIP', isRefundShipAmt: false}
  const lines = [{allotOrderLineId: id + 1, refundNum: 1}]
  // The refund is sent past the desk, so the list on screen still shows two pieces while the
  // backend has one left.
  await change(() => partRefund({...refund, ...record, partRefundLineTOList: lines}))
  const ask = () => press(screen.getAllByText(operation)[0]!)
  // This press finds goods unlike those in the list and gives a message instead of the question.
  // The next one starts from the new goods and asks, with x1.
  await ask()
  expect(screen.getByText(new RegExp(`^商品有退款或变化，请核对 FO\\d+${id} `))).toBeOnTheScreen()
  expect(screen.queryByText(/再想想|请输入自提码|取消原因/)).toBeNull()
  await ask()
  expect(screen.getByText(new RegExp(`^FO\\d+${id} .+ x1$`))).toBeOnTheScreen()
  await press(/^(取消|再想想|关闭)$/)

  await sandbox.setData({orders: {[id]: {cancelledAt: 1}}})
  await ask()
  const changed = new RegExp(`^FO\\d+${id} .+ 已有变化，请查看最新状态$`)
  expect(screen.getByText(type === 'PICK_UP' ? NO_LONGER_WAITS : changed)).toBeOnTheScreen()
  expect(screen.queryByText(/再想想|请输入自提码|取消原因/)).toBeNull()
})

/**
 * How to answer the question of each operation. The code 12 is wrong, which doesn't matter where a
 * test just counts requests.
 */
const answers = {
  发货: () => press('发货'),
  async 校验自提码() {
    await fill('请输入自提码', '12')
    await press('提交')
  },
}

test.each([
  {type: 'EXPRESS', tab: '待发货', operation: '发货', id: 741400, path: 'expressDeliver'},
  {type: 'PICK_UP', tab: '待自提', operation: '校验自提码', id: 740300, path: 'verifyPickupCode'},
] as const)(
  'the answer to "$operation" doesn’t hand out a refunded piece',
  async ({type, tab, operation, id, path}) => {
    const {sandbox, bodies} = await openDesk(type, tab, (sandbox) => setQuantity(sandbox, id, 2))
    const ask = () => press(screen.getAllByText(operation)[0]!)
    await ask()
    // Changed while the question is open: it names two pieces, but one is left. Answering it must
    // send nothing; a new question, about one piece, may lead to the request.
    await setQuantity(sandbox, id, 1)
    await visitOtherApp() // The list loads again, but the question still names the order as it was.
    await answers[operation]()
    expect(screen.getByText(/^商品有退款或变化，请核对 FO/)).toBeOnTheScreen()
    expect(bodies(path)).toEqual([])

    await ask()
    await answers[operation]()
    expect(bodies(path)).toHaveLength(1)
  },
)

test.each([
  {operation: '发货', path: 'expressDeliver'},
  {operation: '取消快递', path: 'cancelExpress'},
])('"$operation" is sent although a colleague has just checked the goods', async ({operation, path}) => {
  const {sandbox, bodies} = await openDesk('EXPRESS', '待复核')
  // Set after the list has loaded, so the desk still shows the order in 待复核 though it has moved on
  // to the next tab. Its goods are the same, so the operation goes through.
  await sandbox.setData({orders: {741400: {isReviewed: true}}})
  await press(operation)
  await press(operation)
  expect(bodies(path)).toHaveLength(1)
})

test('if an order can’t be looked for in its next tab, the message names the order', async () => {
  const {sandbox} = await openDesk('EXPRESS', '待复核')
  // The search in the tab on screen finds nothing and the one in the next tab fails. With no fresh
  // record at hand, the message must name the order from the one the list had.
  await sandbox.trouble('*/order/search', {does: 'answer', data: {total: 0, data: []}, times: 1})
  await sandbox.trouble('*/order/search', failing)
  await press('发货')
  expect(screen.getByText(/^系统繁忙 FO\d+741400 宋知夏$/)).toBeOnTheScreen()
})

test('a page still finds its order if a colleague has just checked the goods', async () => {
  const {sandbox} = await openDesk('FLASH', '待复核')
  await sandbox.setData({orders: {740600: {isReviewed: true}}})
  await press(screen.getAllByText('呼叫骑手')[0]!)
  expect(screen.getByText(/^FO\d+740600$/)).toBeOnTheScreen()
  expect(screen.getByText('提交')).toBeOnTheScreen()
})

test('a parcel can be sent although the newest answer lists its goods in another order', async () => {
  // A single line can't be put in another order, so the parcel gets the lines of two orders.
  const {sandbox, bodies} = await openDesk('EXPRESS', '待发货', async ({getData, setData}) => {
    const {orders} = await getData()
    await setData({orders: {741400: {lines: [...orders[741400]!.lines, ...orders[741300]!.lines]}}})
  })
  const {data} = (await postApiOrderSearch({storeId: 303, orderType: 'EXPRESS', tabType: 'WAITING'}))!
  const newest = data![0] as OmsParcel
  const reversed = {...newest, allotOrderLineBOList: newest.allotOrderLineBOList!.toReversed()}
  // No count here, because the desk looks at the order both before the question and after the
  // answer, and each look must get the reversed lines.
  await sandbox.trouble('*/order/search', {does: 'answer', data: {total: 1, data: [reversed]}})
  await press('发货')
  await answers.发货()
  expect(bodies('expressDeliver')).toHaveLength(1)
})

test.each([
  {how: 'by its button', leave: () => press('取消')},
  {how: 'by a press beside it', leave: () => press('收起弹层')},
  {how: 'by the back key', leave: pressBack},
])('whoever closes the prompt $how before its code is sent hands nothing out, and can ask again', async ({leave}) => {
  const {sandbox, bodies} = await openDesk('PICK_UP', '待自提')
  const ask = () => press(screen.getAllByText('校验自提码')[0]!)
  await ask()
  // Slows just the look that comes before the code is sent, so the prompt is closed while the code
  // is still waiting.
  await sandbox.trouble('*/order/search', {...slowly, times: 1})
  await answers.校验自提码()
  await leave()
  expect(screen.getByText(/^这次没有提交自提码 FO\d+740300 知夏$/)).toBeOnTheScreen()
  await ask()
  // By now the slow look has ended. Its code must be dropped, even though a new prompt for the
  // same order is open.
  await pass(1000)
  expect(bodies('verifyPickupCode')).toEqual([])
  await answers.校验自提码()
  expect(bodies('verifyPickupCode')).toHaveLength(1)
})

/**
 * Leaves the prompt open with the right code typed but not sent. On the way it sends the wrong
 * code 12, so one request has already been made.
 */
async function enterRightCode() {
  await press(screen.getAllByText('校验自提码')[0]!)
  await fill('请输入自提码', '12')
  await press('提交')
  const [pickUpCode] = /\d{6}/.exec(String(screen.getByText(/^自提码不正确/).props.children))!
  await fill('请输入自提码', pickUpCode)
}

test.each(['lose-answer', 'do-and-fail'] as const)('a right pick-up code is not asked for again: %s', async (does) => {
  const {sandbox} = await openDesk('PICK_UP', '待自提')
  await enterRightCode()
  // Set after enterRightCode, or the trial with 12 would use it up. In both cases the backend
  // accepts the code while the app sees a failure.
  await sandbox.trouble('*/order/verifyPickupCode', {does, times: 1})
  await press('提交')
  expect(screen.getByText(NO_LONGER_WAITS)).toBeOnTheScreen()
  expect(screen.queryByPlaceholderText('请输入自提码')).toBeNull()
})

test.each<{what: string; does: 'lose-answer' | 'offline'; meanwhile?: (sandbox: Sandbox) => unknown}>([
  {what: 'has handed the order out', does: 'lose-answer'},
  {
    what: 'hasn’t, but a colleague has cancelled the order',
    does: 'offline',
    meanwhile: ({setData}) => setData({orders: {740300: {cancelledAt: 1}}}),
  },
])('if nobody knows whether a code was accepted, the next press asks: the backend $what', async ({does, meanwhile}) => {
  const {sandbox, bodies} = await openDesk('PICK_UP', '待自提')
  await enterRightCode()
  await sandbox.trouble('*/order/verifyPickupCode', slowly)
  await sandbox.trouble('*/order/verifyPickupCode', {does, times: 1})
  await press('提交')
  // Set after the press, since the look before the code has to succeed. The one after the code
  // fails, so the app can't learn what became of the order.
  await sandbox.trouble('*/order/search', {does: 'offline', times: 1})
  await pass(1000)
  expect(screen.getByPlaceholderText('请输入自提码')).toBeOnTheScreen()
  await meanwhile?.(sandbox)
  // The trial with 12 is in this count already. The next press must look at the order first and
  // add no request.
  const sentBefore = bodies('verifyPickupCode').length
  await press('提交')
  expect(screen.getByText(NO_LONGER_WAITS)).toBeOnTheScreen()
  expect(screen.queryByPlaceholderText('请输入自提码')).toBeNull()
  expect(screen.queryByText(/成功/)).toBeNull()
  expect(bodies('verifyPickupCode')).toHaveLength(sentBefore)
})

test('whoever signs in meanwhile reads nothing about an order whose code wasn’t sent', async () => {
  const {sandbox, stack} = await openDesk('PICK_UP', '待自提')
  await press(screen.getAllByText('校验自提码')[0]!)
  await sandbox.trouble('*/order/search', {...slowly, times: 1})
  await answers.校验自提码()
  // Another sign-in takes the desk away while the code waits. Closing the prompt by hand at this
  // point gives a message with the order's code, which the next user must not see.
  await sandbox.signIn()
  await change(finishLogin)
  expect(stack()).toEqual(['Main'])
  expect(screen.queryByText(/FO\d+740300/)).toBeNull()
})

test('an answer about one order leaves the question about the next one open', async () => {
  const {sandbox} = await openDesk('PICK_UP', '待自提')
  await sandbox.trouble('*/order/cancel', slowly)
  const [first, next] = screen.getAllByText('取消订单')
  await press(first!)
  await press('商品缺货')
  await press('取消订单')
  // Closing the sheet doesn't stop the request. Its answer arrives while the second sheet is open
  // and must leave that one alone.
  await press('关闭')
  await press(next!)
  await pass(1000)
  expect(screen.getByText(/^取消成功！ FO\d+740300 知夏$/)).toBeOnTheScreen()
  expect(screen.getByText(/^FO\d+701400 小满 缬沙坦胶囊/)).toBeOnTheScreen()
})

test('an operation on another page updates the list and the counts on the return', async () => {
  const {sandbox, stack} = await openDesk('FLASH', '待呼叫骑手')
  const offers = () => screen.queryAllByText('呼叫骑手')
  expect(offers()).toHaveLength(2)
  await press(offers()[1]!)
  await press('手动呼叫')
  await press(/^承运商 /)
  await press('松果骑手')
  await press(/^承运商账号 /)
  await press('松果骑手门店账号')
  await press('提交')
  await sandbox.trouble('*/order/search', slowly)
  await pass(2000)
  expect(stack()).toEqual(['Main', 'OrderManagement'])
  // The other order keeps its button. This one has none until the list has loaded again.
  expect(offers()).toHaveLength(1)
  await pass(1000)
  expect(screen.getAllByText('OMS订单号')).toHaveLength(1)
  // The order has moved one tab on: 待呼叫骑手 goes from 2 to 1, and 待骑手接单 counts it among its 2.
  for (const tab of ['待审核 1', '待呼叫骑手 1', '待骑手接单 2']) expect(screen.getByText(tab)).toBeTruthy()
})

test('staff who come back without a network can still press the buttons', async () => {
  const {sandbox, stack} = await openDesk('FLASH', '待呼叫骑手')
  const offers = () => screen.queryAllByText('呼叫骑手')
  await press(offers()[0]!)
  // The visited order has no button until a new list arrives. If none can arrive, the button must
  // come back, or the staff could do nothing with the order.
  await sandbox.trouble('*/order/search', {does: 'offline'})
  await press('返回')
  expect(stack()).toEqual(['Main', 'OrderManagement'])
  expect(offers()).toHaveLength(2)
})

// oxfmt-ignore
test.each([
  {type: 'FLASH', tab: '待骑手接单', operation: '取消订单', word: '取消', reason: '商品缺货', path: 'cancel', body: {fulfilmentOrderId: 740700, reasonConfigDetailId: 11, reasonContent: '商品缺货', reasonCode: 'R11'}, says: '取消成功！'},
  {type: 'EXPRESS', tab: '待审核', operation: '取消订单', word: '取消', reason: '商品缺货', path: 'cancel', body: parcel(741200), isAnswerLost: true, says: /^FO\d+741200 .+ 已有变化，请查看最新状态$/},
  {type: 'EXPRESS', tab: '售后单', operation: '拒绝收货', word: '拒绝收货', reason: '商品有使用痕迹', path: 'refuseReceiveGoods', body: {reverseApplyOrderId: 712100, reasonConfigDetailId: 33, reasonContent: '商品有使用痕迹'}, says: '拒绝收货成功！'},
] as const)('"$operation" ($type) needs a reason, which stays chosen after a failure', async (row) => {
  const {sandbox, bodies} = await openDesk(row.type, row.tab)
  await press(row.operation)
  await press(row.operation)
  expect(screen.getByText(`请选择${row.word}原因`)).toBeTruthy()
  await press(row.reason)
  await sandbox.trouble(`*/order/${row.path}`, failing)
  await press(row.operation)
  expect(screen.getByText(/^系统繁忙/)).toBeTruthy()

  await sandbox.trouble(`*/order/${row.path}`, slowly)
  if ('isAnswerLost' in row) await sandbox.trouble(`*/order/${row.path}`, lost)
  // No reason is pressed again: the request can carry one only if the sheet kept it through the
  // failure.
  await press(row.operation)
  await pass(100)
  expect(screen.queryByText(row.reason)).toBeNull() // The sheet takes no press while it shows what is being sent.
  await press(row.operation)
  await pass(1000)
  // The failed try and this one make two; the press during sending added none.
  expect(bodies(row.path)).toEqual([expect.anything(), expect.objectContaining(row.body)])
  expect(screen.getByText(row.says, {exact: false})).toBeTruthy()
  expect(screen.queryByText(row.operation)).toBeNull()
})

/** A page of the desk holds at most 100 records, so these hide an older return. One of them is about the same order. */
async function addNewerReturns({getData, setData}: Sandbox) {
  const {orders, afterSales} = await getData()
  const old = afterSales[712100]!
  // A copy under its own id, so that the other hundred returns don't belong to the old return's
  // order.
  const order = {...orders[old.orderId]!, id: 790_000, code: 'T790000'}
  // Place 0 is falsy, so return 790000 keeps the old order, and 790001 to 790100 go to the copy.
  const newer = Array.from({length: 101}, (_, place) => ({
    ...old,
    id: 790_000 + place,
    orderId: place ? order.id : old.orderId,
  }))
  await setData({orders: {[order.id]: order}, afterSales: keyBy(newer, ({id}) => id)})
}

test.each([
  {does: 'fail', says: /^系统繁忙 ROT/},
  {does: 'lose-answer', says: /^ROT\d+ .+ 已有变化，请查看最新状态$/},
] as const)('the desk still knows how a return stands if 100 newer ones are open: $does', async (row) => {
  const {sandbox, bodies} = await openDesk('EXPRESS', '售后单')
  // Added after the desk has opened, so the old return is still on screen to press, although a new
  // page of the list would no longer hold it.
  await addNewerReturns(sandbox)
  await sandbox.trouble('*/order/confirmReceiveGoods', {does: row.does, message: '系统繁忙', times: 1})
  await press('确认收货')
  await press('确认收货')
  expect(screen.getAllByTestId('toast-message').at(-1)).toHaveTextContent(row.says)
  expect(bodies('confirmReceiveGoods')).toHaveLength(1)
})

test('a press that comes just after the orders have moved doesn’t cancel another one, and the question names its order', async () => {
  const {sandbox, bodies} = await openDesk('PICK_UP', '待自提')
  const offers = () => screen.getAllByText('取消订单')
  expect(offers()).toHaveLength(2)
  // A colleague has handled the first order, so the second one takes its place.
  await leaveAndReturn(() => sandbox.setData({orders: {740300: {shopId: 302}}}))
  // Pressed through fireEvent, straight after the move, when the finger may have been meant for
  // the order that stood there before. The later press counts, and its question names 701400.
  fireEvent.press(offers()[0]!)
  await settle()
  expect(screen.queryByText('取消原因')).toBeNull()

  await press(offers()[0]!)
  expect(screen.getByText('取消原因')).toBeOnTheScreen()
  expect(screen.getByText(/^FO\d+701400 小满 缬沙坦胶囊 80mg×28粒 x1$/)).toBeOnTheScreen()
  await press('商品缺货')
  await press('取消订单')
  expect(bodies('cancel')).toMatchObject([{fulfilmentOrderId: 701400}])
})

test('the question why an order is cancelled stays open when a colleague handles the order meanwhile', async () => {
  const {sandbox, bodies} = await openDesk('PICK_UP', '待自提')
  await press(screen.getAllByText('取消订单')[0]!)
  await press('商品缺货')
  // The order is completed while its sheet is open. The sheet and the chosen reason stay, the
  // request is still sent, and the message then says that the order has changed.
  await leaveAndReturn(() => sandbox.setData({orders: {740300: {steps: [{stage: 'COMPLETE', at: 0}]}}}))
  expect(screen.getByText('商品缺货')).toBeOnTheScreen()
  await press('取消订单')
  expect(bodies('cancel')).toMatchObject([{fulfilmentOrderId: 740300}])
  expect(screen.getByText(/^FO\d+740300 知夏 已有变化，请查看最新状态$/)).toBeOnTheScreen()
})

/**
 * The middle of a code is left open. The start tells an order (FO) from a parcel (AO), and the end
 * is the order's id even for a parcel, whose own id is larger by 1000000000.
 */
const orderCode = (id: number) => expect.stringMatching(`^FO.*${id}$`)
const parcelCode = (id: number) => expect.stringMatching(`^AO.*${id}$`)

// oxfmt-ignore
test.each([
  {type: 'EXPRESS', tab: '待审核', presses: ['审核'], name: 'OrderAudit', params: {id: 1_000_741_200, storeId: 303, orderType: 'EXPRESS', tabType: 'WAIT_AUDIT', allotOrderCode: parcelCode(741200), channelId: 1}},
  {type: 'EXPRESS', tab: '售后单', presses: ['审核'], name: 'OrderAudit', params: {id: 711900, storeId: 303, orderType: 'EXPRESS', tabType: 'REVERSE', fulfilmentOrderCode: expect.stringMatching(/^FO/), channelId: 1}},
  {type: 'OFFLINE', tab: '线下处方', presses: ['审核'], name: 'OrderAudit', params: {id: 54001, storeId: 301, orderType: 'OFFLINE', tabType: '', prescriptionOMSCode: 'XC54001'}},
  {type: 'EXPRESS', tab: '配送异常', presses: ['物流详情'], name: 'OmsExpressLogistics', params: parcel(741600)},
  {type: 'EXPRESS', tab: '待发货', presses: ['更多', '部分退款'], name: 'OmsRefund', params: {...parcel(741400), storeId: 303, orderType: 'EXPRESS', tabType: 'WAITING', allotOrderCode: parcelCode(741400)}},
  {type: 'EXPRESS', tab: '待收货', presses: ['部分退款'], name: 'OmsRefund', params: {...parcel(741500), hasDelivery: true, storeId: 303, orderType: 'EXPRESS', tabType: 'SEND_DELIVERY', allotOrderCode: parcelCode(741500)}},
  {type: 'FLASH', tab: '待骑手接单', presses: ['更多', '部分退款'], name: 'OmsRefund', params: {fulfilmentOrderId: 740700, storeId: 301, orderType: 'FLASH', tabType: 'WAIT_NOTICE', fulfilmentOrderCode: orderCode(740700)}},
  {type: 'PICK_UP', tab: '待复核', presses: ['订单复核'], name: 'OmsRefund', params: {allotOrderId: 740200, from: 'WAIT_DELIVERY', storeId: 301, orderType: 'PICK_UP', tabType: 'WAIT_REVIEW', fulfilmentOrderCode: orderCode(740200)}},
  {type: 'FLASH', tab: '待呼叫骑手', presses: ['自配送'], name: 'OmsSelfDistribution', params: {id: 740600, storeId: 301, orderType: 'FLASH', tabType: 'WAIT_DELIVERY', fulfilmentOrderCode: orderCode(740600)}},
  {type: 'FLASH', tab: '待骑手接单', presses: ['转自配送'], name: 'OmsSelfDistribution', params: {id: 740700, toSelf: true, storeId: 301, orderType: 'FLASH', tabType: 'WAIT_NOTICE', fulfilmentOrderCode: orderCode(740700)}},
] as const)('$type, $tab: $presses leads to $name', async ({type, tab, presses, name, params}) => {
  const {shown} = await openDesk(type, tab)
  for (const text of presses) await press(screen.getAllByText(text)[0]!)
  expect(shown()).toMatchObject({name})
  // toEqual also fails on a parameter too many. The rows show that the id's name depends on the
  // page: parcel 1000741200 goes to OrderAudit as id, while OmsRefund gets parcels as
  // allotOrderId.
  expect(shown().params).toEqual(params)
})
