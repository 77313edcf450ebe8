/*
 * Plays whole purchases on the checkout page against a sandbox backend, above all those in which
 * the answer to the order is late, lost or a refusal. A test opens the page, lays troubles on
 * requests, presses buttons and lets time pass; then it compares the requests sent, the contracts
 * that the backend holds and the page shown. Many cases guard one rule: a purchase becomes one
 * contract, whatever happens to its answer. Troubles take effect in the order in which they were
 * set, and a `slow` one joins the next trouble on the same request.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {sendEvent} from '@/platform/event-sender'
import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'
import {openCheckout} from '@/services/checkout/input'
import {getEnvAsync} from '@/services/environment'
import {finishLogin, forgetUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {beginCustomerOrder, enterInternalMall} from '@/services/shopping-mode'
import {buying, checkOut} from '@/testing/buying'
import {change, mobiles, openPage, pass, press, pressBack, settle, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {Sandbox} from '../../../../../sandbox/control-client'
import type {Trouble} from '../../../../../sandbox/session'
import {getSlot, writeSlot} from '../slot'

jest.mock('@/platform/event-sender', () => ({sendEvent: jest.fn()}))

const CREATE = '/api/trade/order/create'
const CALCULATE = '/api/trade/order/render'
const FIND = '/api/trade/order/contract/query/for-pay'
const BALANCE = '/api/trade/order/update/presale'
const ibuprofen = 101011
const SUBMIT = '提交订单'

test('two presses order slow goods of two shops once, and the page is blocked meanwhile', async () => {
  const {sandbox, sent, shown} = await checkOut([ibuprofen, 305011])
  await sandbox.trouble(CREATE, {does: 'slow', ms: 15_000})
  // `fireEvent` doesn't wait, so the second press comes while the first is still at work.
  fireEvent.press(screen.getByText(SUBMIT))
  await press(SUBMIT)
  expect(screen.getByTestId('loading-overlay')).toBeVisible()
  await pass(15_000)
  const [first, second] = (await sandbox.getPlaced()).orders
  const {id, code} = first!
  // The cashier gets one list for the orders of both shops, as a JSON string, while `shopId`,
  // `orderId` and `orderCode` belong to the first order.
  const order = {shopId: 301, orderId: id, orderCode: code, tradeOrderIdList: `[${id},${second!.id}]`}
  expect(shown()).toMatchObject({name: 'Cashier', params: {...order, needDaLianHipp: false, medicalType: ''}})
  expect(sent(CREATE)).toHaveLength(1)
})

// A lost answer leaves a contract behind, so the question for the order finds it, and one request
// is enough. An answer without data was made up by the sandbox, and nothing was placed. The
// question finds nothing then, and the same request goes out a second time.
test.each([
  {why: 'was lost', trouble: {does: 'lose-answer'}, requests: 1},
  {why: 'has no data', trouble: {does: 'answer', data: null}, requests: 2},
] as const)('an order whose answer $why is found again, not placed twice', async ({trouble, requests}) => {
  const {sandbox, sent, shown} = await checkOut([ibuprofen])
  await sandbox.trouble(CREATE, {...trouble, times: 1})
  await press(SUBMIT)
  await pass(500)
  await press('重新确认')
  const [contract, ...others] = (await sandbox.getPlaced()).contracts
  expect(others).toEqual([])
  expect(shown()).toMatchObject({name: 'Cashier', params: {contractId: contract!.id}})
  const bodies = sent(CREATE).map(({body}) => body)
  // Checks two things at once: how many requests there were, and that a repeated one has the same
  // body as the first.
  expect(bodies).toEqual(Array(requests).fill(bodies[0]))
})

const AGAIN = '重新确认'
const LOOK = '查看订单'
const lost: Trouble = {does: 'lose-answer'}
const busy: Trouble = {does: 'fail', status: 429, message: '系统繁忙'}
const soldOut = {does: 'answer', data: {buyCanBuyTO: {canBuy: false, reason: '已售罄'}}} as const
/** The order is placed all the same. */
const error: Trouble = {does: 'do-and-fail'}
/**
 * As an answer to the question for the order, this counts as "not found", and the order is sent
 * again. `offline` and a status of 401 count as "unknown" instead, and the buyer is asked once
 * more.
 */
const failed: Trouble = {does: 'fail'}
const chooseNoBeans = () => press(screen.getByRole('switch', {name: '健康豆抵扣'}))

// `troubles` are the answers to successive order requests, `look` is the trouble for the question
// whether the order exists, and `steps` are buttons or actions. In the first row the order is
// placed, but its answer is lost. `AGAIN` asks for it, the question fails, and the repeated
// request is refused. The next `SUBMIT` asks for the noted order before it sends anything, finds
// it, and `LOOK` opens it.
test.each<{
  what: string
  troubles: Trouble[]
  look?: Trouble
  steps: (string | (() => Promise<unknown>))[]
  leadsTo?: string
}>([
  {what: 'lost, then refused', troubles: [lost, busy], look: failed, steps: [SUBMIT, AGAIN, SUBMIT, LOOK]},
  {
    what: 'lost, then refused, and the buyer visits another app',
    troubles: [lost, busy],
    look: failed,
    steps: [SUBMIT, AGAIN, () => visitOtherApp(5000), SUBMIT, LOOK],
  },
  {
    what: 'lost, then refused, and the buyer chooses no beans',
    troubles: [lost, busy],
    look: failed,
    steps: [SUBMIT, AGAIN, chooseNoBeans, SUBMIT, LOOK],
  },
  {
    what: 'lost, then refused, and so is the next question for the order',
    troubles: [lost, busy],
    look: {...failed, times: 2},
    steps: [SUBMIT, AGAIN, SUBMIT, '取消', SUBMIT, LOOK],
  },
  {what: 'lost, then sold out', troubles: [lost, soldOut], look: failed, steps: [SUBMIT, AGAIN, '关闭', SUBMIT, LOOK]},
  {what: 'lost, then an error', troubles: [lost, error], steps: [SUBMIT, AGAIN], leadsTo: 'Cashier'},
  {
    what: 'lost, and so is the question for the order',
    troubles: [lost, soldOut],
    look: {does: 'offline'},
    steps: [SUBMIT, AGAIN, AGAIN],
    leadsTo: 'Cashier',
  },
  {
    what: 'lost, and the login expires before the question for the order',
    troubles: [lost, soldOut],
    look: {does: 'fail', status: 401},
    steps: [SUBMIT, AGAIN, () => change(finishLogin)],
    leadsTo: 'Cashier',
  },
  {
    what: 'late, then refused, and the buyer chooses no beans',
    troubles: [{does: 'do-late', ms: 3000}, busy],
    steps: [SUBMIT, AGAIN, chooseNoBeans, SUBMIT, '取消', () => pass(3000), SUBMIT, LOOK],
  },
  {what: 'always an error', troubles: [error, error], steps: [SUBMIT], leadsTo: 'Cashier'},
  {
    what: 'an error, and the question for the order is lost',
    troubles: [error],
    look: {does: 'offline'},
    steps: [SUBMIT, SUBMIT, LOOK],
  },
  {what: 'refused, then an error', troubles: [busy, error], steps: [SUBMIT, SUBMIT], leadsTo: 'Cashier'},
])(
  'one purchase is one order, although its answer is $what',
  async ({troubles, look, steps, leadsTo = 'OrderDetail'}) => {
    const {sandbox, shown} = await checkOut([ibuprofen])
    for (const trouble of troubles) await sandbox.trouble(CREATE, {...trouble, times: 1})
    // `times` stands before the spread, so that a row can raise it, as the one with two failed
    // questions does. For the order requests it stands after the spread and is fixed at 1.
    if (look) await sandbox.trouble(FIND, {times: 1, ...look})
    for (const step of steps) {
      await (typeof step === 'string' ? press(step) : step())
      await pass(500)
    }
    const [contract, ...others] = (await sandbox.getPlaced()).contracts
    expect(others).toEqual([])
    // The cashier is opened for the contract, and the details for one of its orders, so the two
    // pages are recognized by different ids.
    const params = leadsTo === 'Cashier' ? {contractId: contract!.id} : {orderId: contract!.orderIds[0]}
    expect(shown()).toMatchObject({name: leadsTo, params})
  },
)

// The buyer's own order takes the last piece, so a calculation that comes after it finds none
// left. In the late row the order is placed, but its answer is an error. The question for it takes
// 1000 ms and a new calculation 300 ms, so the page could say "sold out" before it knows that the
// order has succeeded.
test.each<{answered: string; troubles: Asked[]}>([
  {answered: 'at once', troubles: []},
  {
    answered: 'late',
    troubles: [
      [CREATE, {...error, times: 1}],
      [FIND, {does: 'slow', ms: 1000}],
      [CALCULATE, {does: 'slow', ms: 300}],
    ],
  },
])('whoever signs in to order the last piece doesn’t read that it is sold out: $answered', async ({troubles}) => {
  const {sandbox, shown} = await checkOut([ibuprofen])
  await sandbox.setData({shopSkus: {[ibuprofen]: {stock: 1}}})
  await sandbox.endLogin()
  await press(SUBMIT)
  for (const trouble of troubles) await sandbox.trouble(...trouble)
  await sandbox.signIn()
  await change(finishLogin)
  await pass(500)
  // By now the calculation may have arrived, but not yet the answer to the question. The same
  // check a second later covers the time after both.
  expect(screen.queryByText(/已售罄/)).toBeNull()
  await pass(1000)
  expect(screen.queryByText(/已售罄/)).toBeNull()
  expect(shown().name).toBe('Cashier')
})

test('a buyer who leaves while a lost order is looked for orders nothing more, and stays where they are', async () => {
  const {sandbox, sent, shown} = await checkOut([ibuprofen])
  await sandbox.trouble(CREATE, {does: 'offline', times: 1})
  await press(SUBMIT)
  await pass(500)
  await sandbox.trouble(FIND, {does: 'slow', ms: 3000, times: 1})
  await press(AGAIN)
  // The order never reached the backend, so the search finds nothing, which on the open page would
  // send it again. As the buyer is on another page by then, that must not happen.
  await change(() => NavigationService.navigate('Guide'))
  await pass(3000)
  expect(sent(CREATE)).toHaveLength(1)
  expect(shown().name).toBe('Guide')
})

test('a buyer whom the backend refuses with the status 500 reads why, and can order something else', async () => {
  const {sandbox, shown} = await checkOut([ibuprofen])
  // An answer with this status is a refusal and not a missing answer. So the buyer isn't asked
  // whether to try again, and the choices can be changed before the next press.
  await sandbox.trouble(CREATE, {does: 'fail', status: 500, message: '健康豆不可用于此商品', times: 1})
  await press(SUBMIT)
  expect(screen.getByText('健康豆不可用于此商品')).toBeOnTheScreen()
  expect(screen.queryByText(AGAIN)).toBeNull()
  await chooseNoBeans()
  await press(SUBMIT)
  expect(shown().name).toBe('Cashier')
})

test('an order can be placed and paid although fields are missing', async () => {
  const {sandbox, sent, shown} = await checkOut([ibuprofen])
  const {method, headers, body} = sent(CALCULATE)[0]!
  const again = {method, headers, body: JSON.stringify(body)}
  // Repeats the page's own first calculation to get a complete answer, from which the next lines
  // take fields away. The rest stays as the backend sends it.
  const {data} = await (await fetch(`https://phone${CALCULATE}`, again)).json()
  const renderTradeContractRspVO = {...data.renderTradeContractRspVO, needPayAmt: null}
  const answer = {...data, renderTradeContractRspVO, buyCanBuyTO: null, visibleTO: {}}
  await sandbox.trouble(CALCULATE, {does: 'answer', data: answer})
  // Coming back from another app makes the page calculate again, which brings the incomplete
  // answer onto the screen.
  await visitOtherApp()
  expect(screen.getByTestId('amount-due')).toHaveTextContent('合计: -')
  const placed = {id: 7, payUniqueKey: 'P7'}
  // `canBuy: null` must not count as a refusal, as only a stated one may stop the buyer.
  await sandbox.trouble(CREATE, {does: 'answer', data: {...placed, buyCanBuyTO: {canBuy: null}}})
  await press(SUBMIT)
  expect(shown()).toMatchObject({name: 'Cashier', params: {tradeId: 'P7', contractId: 7}})
})

test('an order that comes without its payment is paid from the list of orders', async () => {
  const {sandbox, shown} = await checkOut([ibuprofen])
  // With an id but no `payUniqueKey` there is nothing to open the cashier with, and `openPayment`
  // falls back to the list.
  await sandbox.trouble(CREATE, {does: 'answer', data: {id: 7}})
  await press(SUBMIT)
  expect(shown().name).toBe('Orders')
})

test('the cashier learns that Dalian’s medical insurance pays for an order', async () => {
  const {sandbox, shown} = await checkOut([ibuprofen])
  // `needDaLianHipp` needs both fields: the flag alone, or another `medicalType`, leaves it false.
  const insured = {medicalInsuranceOrder: true, medicalType: 'DALIAN_MEDICAL'}
  await sandbox.trouble(CREATE, {does: 'answer', data: {id: 7, payUniqueKey: 'P7', ...insured}})
  await press(SUBMIT)
  expect(shown()).toMatchObject({name: 'Cashier', params: {needDaLianHipp: true}})
})

test('a slow double tap on the page before doesn’t place an order', async () => {
  const {sent} = await openPage('PreOrder', {from: 'itemDetail'}, buying([ibuprofen]))
  // 400 ms after the page has opened, a press still counts as the end of a double tap. After
  // another 500 ms it is meant for the button.
  await pass(400)
  fireEvent.press(screen.getByText(SUBMIT))
  await settle()
  expect(sent(CREATE)).toEqual([])
  await pass(500)
  await press(SUBMIT)
  expect(sent(CREATE)).toHaveLength(1)
})

test('a buyer who has left while the order was placed is told, and can pay, but not order it again', async () => {
  const {sandbox, shown, stack} = await checkOut([ibuprofen])
  await sandbox.trouble(CREATE, {does: 'slow', ms: 3000})
  await press(SUBMIT)
  await change(() => NavigationService.navigate('Guide'))
  await pass(3000)
  expect(shown().name).toBe('Guide')
  await press('去支付')
  const [contract] = (await sandbox.getPlaced()).contracts
  expect(shown()).toMatchObject({name: 'Cashier', params: {contractId: contract!.id}})
  // The first step back leaves the cashier, the second the guide. The checkout beneath them was
  // emptied when the late answer came, so the stack ends with the cart and not with `PreOrder`.
  await change(NavigationService.goBack)
  await change(NavigationService.goBack)
  expect(stack()).toEqual(['Main', 'About', 'Cart'])
})

test.each([
  {who: 'the buyer is told', isBuyer: true},
  {who: 'the next person on the phone isn’t told', isBuyer: false},
])('after a buyer has left, $who why the order was refused', async ({isBuyer}) => {
  const {sandbox} = await checkOut([ibuprofen])
  await sandbox.setData({shopSkus: {[ibuprofen]: {stock: 0}}})
  await sandbox.trouble(CREATE, {does: 'slow', ms: 3000})
  await press(SUBMIT)
  await change(NavigationService.goBack)
  // The message names the goods, so it must not appear once `isSameShopper` has become false. The
  // answer still arrives after 3000 ms in both rows.
  if (!isBuyer) await change(forgetUser)
  await pass(3000)
  expect(!!screen.queryByText(/已售罄/)).toBe(isBuyer)
  expect(!!screen.queryByText('布洛芬缓释胶囊 x1')).toBe(isBuyer)
})

test('an order that is answered late doesn’t change the next checkout', async () => {
  const {sandbox, shown} = await checkOut([ibuprofen])
  await sandbox.trouble(CREATE, {does: 'slow', ms: 3000, times: 1})
  await press(SUBMIT)
  // The next checkout has the same goods as the first. What tells them apart is the identity of
  // the `redirectParams` object, which `isSameCheckout` compares.
  const orderLineList = [{skuShopRelation: {id: ibuprofen}, tradeQty: 1, orderedQty: 1}]
  const next = {tradeType: 'o2o', orderSource: 'PRODUCT_DETAIL_PAGE', orderLineList} as const
  await change(() => openCheckout(next, 'itemDetail'))
  await pass(3000)
  expect(screen.getByText('布洛芬缓释胶囊 x1')).toBeOnTheScreen()
  expect((await sandbox.getPlaced()).contracts).toHaveLength(1)
  expect(shown().name).toBe('PreOrder')
  // If the late order emptied whatever checkout is open, the buyer would lose this one. `toBe`
  // checks that the very same object is still there.
  expect(getSlot().redirectParams).toBe(next)
})

test('a buyer who has left isn’t asked about a lost answer, and can’t return and order again', async () => {
  const {sandbox, stack} = await checkOut([ibuprofen])
  await sandbox.trouble(CREATE, {does: 'lose-answer'})
  // The press isn't awaited, so the buyer is already on the next page when the answer gets lost.
  // Nobody is asked then, and the checkout is emptied, because the order may exist.
  fireEvent.press(screen.getByText(SUBMIT))
  await change(() => NavigationService.navigate('Guide'))
  expect(screen.queryByText('重新确认')).toBeNull()
  await change(NavigationService.goBack)
  expect(stack()).toEqual(['Main', 'About', 'Cart'])
})

test('closing a warning places no order', async () => {
  const oftenBought = 101071
  const {sent, shown} = await checkOut([oftenBought])
  await press(SUBMIT)
  await pass(500)
  // Dismissing the warning with the back key has to count as a "no", although no button of it was
  // pressed.
  await pressBack()
  expect(screen.queryByText('确定')).toBeNull()
  expect(shown().name).toBe('PreOrder')
  expect(sent(CREATE)).toEqual([])
})

test('a buyer who confirms a warning orders what the page behind it shows by then', async () => {
  const {sandbox, shown} = await checkOut([101071])
  await press(SUBMIT)
  // The price changes while the warning is open, and the visit to another app lets the page
  // calculate again. What is sent after the confirmation has to come from that new calculation,
  // and not from the one at the time of the press.
  await sandbox.setData({shopSkus: {101071: {price: 50_00}}})
  await visitOtherApp()
  await press('确定')
  expect(shown().name).toBe('Cashier')
})

test.each([
  {sku: {stock: 0}, why: 'sold out meanwhile'},
  {sku: {price: 999_00}, why: 'more expensive meanwhile'},
])('goods that are $why are not ordered, and the checkout is loaded again', async ({sku}) => {
  const {sandbox, sent, shown} = await checkOut([ibuprofen])
  await sandbox.setData({shopSkus: {[ibuprofen]: sku}})
  await press(SUBMIT)
  expect((await sandbox.getPlaced()).contracts).toEqual([])
  await pass(500)
  await press('关闭')
  expect(shown().name).toBe('PreOrder')
  // The first calculation came with the page. The second follows when the refusal is closed,
  // because a buyer who stays gets the checkout reloaded.
  expect(sent(CALCULATE)).toHaveLength(2)
})

const list = 'hasAddedShoppingList_90001'
const line = {shop: {id: 301}, skuShopRelation: {id: ibuprofen}, tradeQty: 1, orderedQty: 1}
type Asked = Parameters<Sandbox['trouble']>
/**
 * Storage holds strings, so the list is kept as JSON. Its only entry is the same product as in
 * `line`, and ordering `line` therefore empties the list.
 */
const stored = {[list]: JSON.stringify([{shopId: 301, shopItemId: ibuprofen, skuQty: 1}])}

const reported = () => jest.mocked(sendEvent).mock.calls.filter(([{eventId}]) => eventId === 'Um_Event_OrderSubmit')

test('goods leave the purchase list, and are reported, only when they are really ordered', async () => {
  const {sandbox} = await checkOut([], {orderLineList: [line]}, {stored})
  // Tracking is switched on before the first press, so that the missing report after the refusal
  // means something.
  Object.assign(await getEnvAsync(), {enableTrack: true})
  // The price changes after the page was calculated, and the first press is refused. Closing the
  // refusal loads the new price, and the second press succeeds.
  await sandbox.setData({shopSkus: {[ibuprofen]: {price: 30_00}}})
  await press(SUBMIT)
  expect(await storage.get(list)).toBe(stored[list])
  expect(reported()).toEqual([])
  await pass(500)
  await press('关闭')
  await press(SUBMIT)
  expect(await storage.get(list)).toBeNull()
  const [contract] = (await sandbox.getPlaced()).contracts
  expect(reported()).toMatchObject([[{args: {Um_Key_OrderContractID: String(contract!.id), Um_Key_UserID: '90001'}}]])
})

// The rows differ in whose purchase list is concerned and where the buyer lands after leaving.
// Staff who order for a customer work on the list of customer 90001, and in their own mall on
// their own, 90002. The button differs too, because staff with a customer are led back and not to
// the orders.
test.each([
  {who: 'a buyer', button: '查看订单', leadsTo: ['Main', 'About', 'Orders']},
  {
    who: 'staff who order for a customer',
    enter: () => beginCustomerOrder(90001),
    mall: 'CustomerMarket',
    button: '返回',
    leadsTo: ['Main', 'About', 'CustomerMarket'],
  },
  {
    who: 'staff in their own mall',
    enter: enterInternalMall,
    mall: 'InternalPurchase',
    button: '查看订单',
    leadsTo: ['Main', 'About', 'InternalPurchase'],
    buyer: 90002,
  },
] as const)(
  'after a lost answer $who can leave, and the goods leave the purchase list as soon as the order is found',
  async ({enter, mall, button, leadsTo, buyer = 90001}) => {
    const key = `hasAddedShoppingList_${buyer}` as const
    const {sandbox, shown, stack} = await openPage('About', undefined, {
      as: mall ? mobiles.employee : mobiles.shopper,
      also: ['PreOrder'],
      stored: {[key]: stored[list]},
      before: ({setData}) =>
        setData({users: {90002: {customerIds: [90001]}}, shopItems: {10101: {medicalType: 'SHENZHEN_ONLINE_MEDICAL'}}}),
    })
    if (mall) await change(() => enter().then(() => NavigationService.navigate(mall)))
    await change(() => openCheckout({tradeType: 'o2o', orderLineList: [line]}, 'cart'))
    await pass(500)
    await sandbox.trouble(CREATE, {does: 'slow', ms: 80_000, times: 1})
    await press(SUBMIT)
    // The request needs 80 seconds, but the app gives up before 61 have passed and asks the buyer
    // what to do.
    await pass(61_000)
    await press(button)
    expect(stack()).toEqual(leadsTo)
    // Nobody knows yet whether the order exists, so its goods have to stay on the list until it is
    // found.
    expect(await storage.get(key)).toBe(stored[list])

    // Ends 121 seconds after the press. The order arrives after 80, and the search that goes on in
    // the background finds it within the rest.
    await pass(60_000)
    expect(await storage.get(key)).toBeNull()
    await press('去支付')
    const [contract, ...others] = (await sandbox.getPlaced()).contracts
    expect(others).toEqual([])
    // No medical insurance pays for what staff buy in their own mall.
    const medicalType = mall === 'InternalPurchase' ? '' : 'SHENZHEN_ONLINE_MEDICAL'
    expect(shown()).toMatchObject({name: 'Cashier', params: {contractId: contract!.id, medicalType}})
  },
)

test('while a customer’s order is looked for, it isn’t sent again for the next customer', async () => {
  const {sandbox, sent} = await openPage('About', undefined, {
    as: mobiles.employee,
    also: ['PreOrder'],
    before: ({setData}) => setData({users: {90002: {customerIds: [90001, 90003]}}}),
  })
  await change(() => beginCustomerOrder(90001))
  await change(() => openCheckout({tradeType: 'o2o', orderLineList: [line]}, 'cart'))
  await pass(500)
  await sandbox.trouble(CREATE, {does: 'lose-answer', times: 1})
  await press(SUBMIT)
  await pass(500)
  // The search is still running when staff change to customer 90003. Its result must not lead to a
  // second request, which would be placed for the wrong person.
  await sandbox.trouble(FIND, {does: 'slow', ms: 5000})
  await press('返回')
  await change(() => beginCustomerOrder(90003))
  await pass(5000)
  expect(sent(CREATE)).toHaveLength(1)
})

test.each(['paying', 'cancelled'])(
  'a buyer who has found the order by themselves isn’t told of it: %s',
  async (what) => {
    const {sandbox} = await checkOut([ibuprofen])
    await sandbox.trouble(CREATE, {does: 'lose-answer', times: 1})
    await press(SUBMIT)
    await pass(500)
    // With the whole backend out of reach, the search that starts when the buyer leaves can't find
    // the order at once. This gives the buyer time to come across it by themselves.
    await sandbox.trouble('/api/*', {does: 'offline'})
    await press('查看订单')
    await sandbox.endTrouble()
    const [contract] = (await sandbox.getPlaced()).contracts
    const {id, dues} = contract!
    // Two ways in which the order needs no message: it is closed by the time the search finds it,
    // or the cashier already shows the same contract.
    if (what === 'cancelled') await sandbox.setData({contracts: {[id]: {closedAt: 1}}})
    else await change(() => NavigationService.navigate('Cashier', {tradeId: dues[0]!.payKey, contractId: id}))
    await pass(60_000)
    expect(screen.queryByText('去支付')).toBeNull()
  },
)

test.each<{by: string; close: () => Promise<unknown>; options?: Options}>([
  {by: 'the button', close: () => press('关闭')},
  {by: 'the back key', close: pressBack},
  {
    by: 'staff in their own mall',
    close: () => press('关闭'),
    options: {as: mobiles.employee, stored: {internal: 'INTERNAL'}},
  },
])('once the message is closed by $by, the list of orders shows an order that arrived late', async (row) => {
  const {close, options} = row
  const {sandbox} = await checkOut([ibuprofen], {}, {also: ['Orders', 'InternalPurchase'], ...options})
  await sandbox.trouble(CREATE, {does: 'slow', ms: 80_000, times: 1})
  await press(SUBMIT)
  await pass(61_000)
  await press('查看订单')
  // The list was loaded before the order arrived. One more entry than now can only appear if
  // closing the message loads the list again, whichever way it is closed.
  const before = screen.getAllByText('待付款').length
  await pass(60_000)
  await close()
  expect(screen.queryByText('去支付')).toBeNull()
  expect(screen.getAllByText('待付款')).toHaveLength(before + 1)
})

test('goods of an order that never arrived stay on the purchase list', async () => {
  const {sandbox} = await checkOut([], {orderLineList: [line]}, {stored})
  await sandbox.trouble(CREATE, {does: 'offline'})
  await press(SUBMIT)
  await pass(500)
  await press('查看订单')
  await sandbox.endTrouble()
  // Long enough for the search in the background to come to nothing. Giving up must not be taken
  // for an order that was placed.
  await pass(5 * 60_000)
  expect((await sandbox.getPlaced()).contracts).toEqual([])
  expect(await storage.get(list)).toBe(stored[list])
})

/** Ends the app before the answer to an order has come, and starts it again with what phone and backend have kept. */
async function orderAndRestart(
  lost: Trouble | Trouble[],
  {change = {}, atStart, meanwhile}: {change?: object; atStart?: Asked; meanwhile?: () => Promise<unknown>} = {},
) {
  const bought: Parameters<typeof buying>[1] = {orderLineList: [line], orderSource: 'CART_NORMAL'}
  const first = await checkOut([], bought, {stored})
  for (const trouble of [lost].flat()) await first.sandbox.trouble(CREATE, {times: 1, ...trouble})
  await press(SUBMIT)
  await meanwhile?.()
  // Copies whatever the phone has stored at this moment, including the note about the order that
  // has no answer yet.
  const kept = Object.fromEntries(await storage.getMultiple((await storage.getKeys()) as StoredKey[]))
  const {contracts, orders} = await first.sandbox.getPlaced()
  // `setData` takes rows keyed by their id, while `getPlaced` returns lists.
  const table = <Row extends {id: number}>(rows: Row[]) => Object.fromEntries(rows.map((row) => [row.id, row]))
  return checkOut([], bought, {
    stored: kept as Record<StoredKey, string>,
    async before(sandbox) {
      // The second checkout has a backend of its own, so contracts and orders are carried over by
      // hand. `change` is laid over each contract, for example `{closedAt: 1}` for one that was
      // cancelled. An order that hadn't arrived by the restart doesn't exist there.
      await sandbox.setData({contracts: table(contracts.map((one) => ({...one, ...change}))), orders: table(orders)})
      if (atStart) await sandbox.trouble(...atStart)
    },
  })
}

test('an order that was placed while the app ended isn’t placed again before the buyer knows of it', async () => {
  const {sandbox, sent, shown} = await orderAndRestart({does: 'lose-answer'})
  expect(await storage.get(list)).toBe(stored[list])
  await press(SUBMIT)
  expect(sent(CREATE)).toEqual([])
  // The goods leave the list as soon as the last order is found, even before the buyer has
  // answered the message.
  expect(await storage.get(list)).toBeNull()
  const [order] = (await sandbox.getPlaced()).orders
  await press('查看订单')
  expect(shown()).toMatchObject({name: 'OrderDetail', params: {orderId: order!.id}})

  await change(NavigationService.goBack)
  await pass(500)
  await press(SUBMIT)
  // One contract was carried over by the restart, and the other is new. Once the buyer knows of
  // the first, the same goods can be ordered again.
  expect((await sandbox.getPlaced()).contracts).toHaveLength(2)
})

// `questions` counts how often the backend is asked for the last order. A refused order is
// forgotten at once, so nothing is asked. One without an answer has left a note, which costs one
// question, even if the order turns out to be missing or closed.
test.each<{why: string; lost: Trouble; change?: object; questions: number}>([
  {why: 'never arrived', lost: {does: 'offline'}, questions: 1},
  {why: 'was cancelled since', lost: {does: 'lose-answer'}, change: {closedAt: 1}, questions: 1},
  {why: 'was refused', lost: {does: 'fail'}, questions: 0},
])('after a restart the goods are ordered at once if their last order $why', async ({questions, ...last}) => {
  const {sent, shown} = await orderAndRestart(last.lost, last)
  await press(SUBMIT)
  expect(sent(FIND)).toHaveLength(questions)
  expect(sent(CREATE)).toHaveLength(1)
  expect(shown().name).toBe('Cashier')
})

test.each<{why: string; lost: Trouble[]; meanwhile?: () => Promise<unknown>}>([
  {why: 'has no answer yet', lost: [{does: 'slow', ms: 10_000}]},
  {why: 'was given up by a gateway', lost: [{does: 'do-late', ms: 10_000}]},
  {
    why: 'was given up by a gateway, and the network failed then',
    lost: [{does: 'do-late', ms: 10_000}, {does: 'offline'}],
    // The press on "again" looks for the order, which the gateway hasn't delivered yet, and sends
    // it once more. This second request fails on the network, but the first can still arrive, so
    // the note has to survive.
    meanwhile: () => pass(500).then(() => press(AGAIN)),
  },
  {
    why: 'broke off on its way',
    lost: [{does: 'slow', ms: 1500}, {does: 'offline'}],
    // `slow` and `offline` act on the same request: it breaks off after 1500 ms, when it may
    // already have reached the backend.
    meanwhile: () => pass(1500),
  },
  {why: 'has timed out', lost: [{does: 'slow', ms: 80_000}], meanwhile: () => pass(61_000)},
])('after a restart buyers are asked for some minutes if their last order $why', async ({lost, meanwhile}) => {
  const {sent, shown} = await orderAndRestart(lost, {meanwhile})
  await press(SUBMIT)
  expect(screen.getByText('无法确认上次的订单')).toBeOnTheScreen()
  await press('取消')
  expect(sent(CREATE)).toEqual([])
  // After five minutes the note no longer holds the buyer up, and the same press orders without a
  // question.
  await pass(5 * 60_000)
  await press(SUBMIT)
  expect(shown().name).toBe('Cashier')
})

test('an order that waited for a login, and was then given up by a gateway, may still arrive', async () => {
  const {sandbox, sent} = await checkOut([ibuprofen])
  await sandbox.trouble(CREATE, {does: 'fail', status: 401, times: 1})
  await sandbox.trouble(CREATE, {does: 'do-late', ms: 60_000, times: 1})
  await press(SUBMIT)
  // The first request is refused for want of a login, and the order waits four minutes for one.
  // Only the request after the login can still arrive late. The time before it must not be counted
  // against the note, or the next checkout would order without asking.
  await pass(4 * 60_000)
  await change(finishLogin)
  await pass(500)
  await press(LOOK)
  await change(() => openCheckout({tradeType: 'o2o', orderLineList: [line]}, 'itemDetail'))
  await pass(500)
  await press(SUBMIT)
  expect(screen.getByText('无法确认上次的订单')).toBeOnTheScreen()
  expect(sent(CREATE)).toHaveLength(2)
})

test.each([
  {does: 'offline', after: 0, says: /网络/},
  {does: 'hang', after: 10_000, says: /超时/},
] as const)('while the question for the last order is "$does", nothing is ordered', async ({does, after, says}) => {
  const {sandbox, sent} = await orderAndRestart({does: 'lose-answer'})
  await sandbox.trouble(FIND, {does, times: 1})
  await press(SUBMIT)
  await pass(after)
  expect(sent(CREATE)).toEqual([])
  expect(screen.getByText(says)).toBeOnTheScreen()
  // The trouble was meant for one question. This press repeats it, gets an answer and shows the
  // order that was found.
  await press(SUBMIT)
  expect(sent(CREATE)).toEqual([])
  expect(screen.getByText('查看订单')).toBeOnTheScreen()
})

test('a buyer hears of an order that another tab of the browser has sent, even if it is answered there meanwhile', async () => {
  const {sandbox, sent} = await orderAndRestart({does: 'lose-answer'})
  await sandbox.trouble(FIND, {does: 'slow', ms: 1000, times: 1})
  await press(SUBMIT)
  // The other tab shares this storage and removes the note while the question is on its way. The
  // answer has to count all the same, because this press hasn't told the buyer anything yet.
  await storage.remove('unansweredOrders')
  await pass(1000)
  expect(screen.getByText('上次的订单已提交')).toBeOnTheScreen()
  expect(sent(CREATE)).toEqual([])
})

test('if the login expires while the last order is looked for, nothing is ordered', async () => {
  const {sandbox, sent} = await orderAndRestart({does: 'lose-answer'})
  // Both troubles meet the same question: it is refused with 401, but only after a second.
  await sandbox.trouble(FIND, {does: 'slow', ms: 1000, times: 1})
  await sandbox.trouble(FIND, {does: 'fail', status: 401, times: 1})
  await press(SUBMIT)
  await change(finishLogin) // The buyer signs in again before the refusal arrives.
  await pass(1000)
  await press(SUBMIT)
  expect(sent(CREATE)).toEqual([])
  expect(screen.getByText('查看订单')).toBeOnTheScreen()
})

test.each<Trouble>([{does: 'fail', status: 500}, {does: 'fail', status: 503}, {does: 'no-json'}])(
  'if the question for the last order is always answered by %j, the buyer can order all the same',
  async (answer) => {
    const {sandbox, sent, shown} = await orderAndRestart({does: 'offline'})
    // Without a `times` the trouble lasts, so waiting for a better answer would block the buyer
    // for good. They can cancel, which orders nothing, or decide on the next press to order
    // regardless.
    await sandbox.trouble(FIND, answer)
    await press(SUBMIT)
    await press('取消')
    expect(sent(CREATE)).toEqual([])
    await press(SUBMIT)
    await press('仍要提交')
    expect(shown().name).toBe('Cashier')
  },
)

test('the last order is found although the backend can’t say who the buyer is', async () => {
  // Set before the restarted app sends its first request. The note about the last order has to be
  // found although this answer, which names the buyer, fails.
  const atStart: Asked = ['*/current-user', {does: 'fail', status: 500}]
  const {sent} = await orderAndRestart({does: 'lose-answer'}, {atStart})
  await press(SUBMIT)
  expect(screen.getByText('上次的订单已提交')).toBeOnTheScreen()
  expect(sent(CREATE)).toEqual([])
})

/** Goes back while an order is still on its way, and places another one. */
async function orderAgainTooEarly() {
  await press(SUBMIT)
  await change(NavigationService.goBack)
  await change(() => openCheckout({tradeType: 'o2o', orderLineList: [line]}, 'itemDetail'))
  // About one of the five seconds that the first order takes in these tests is over at the second
  // press. The wait after that press goes beyond the rest, so both presses have come to their end.
  await pass(1000)
  await press(SUBMIT)
  await pass(5000)
}

test.each<{why: string; look?: Trouble}>([
  {why: 'once'},
  {why: 'once, also if the question for the order fails', look: {does: 'fail', status: 500}},
])('while an order is on its way, the next one waits for it, and the buyer is told $why', async ({look}) => {
  const {sandbox, sent} = await checkOut([ibuprofen])
  await sandbox.trouble(CREATE, {does: 'slow', ms: 5000, times: 1})
  if (look) await sandbox.trouble(FIND, look)
  await orderAgainTooEarly()
  expect(sent(CREATE)).toHaveLength(1)
  // The late message about the first order is what the buyer reads. The second press has waited
  // for the same answer and must not add its own message about a last order.
  expect(screen.getByText('订单已提交')).toBeOnTheScreen()
  expect(screen.queryByText(/上次的订单/)).toBeNull()
})

test.each([
  {when: 'after they were told that nobody answers', waitMs: 61_000, leave: () => press('查看订单')},
  {when: 'before that', waitMs: 0, leave: () => change(NavigationService.goBack)},
])('a buyer who leaves $when is asked before they order the same again', async ({waitMs, leave}) => {
  const {sandbox, sent} = await checkOut([ibuprofen])
  await sandbox.trouble(CREATE, {does: 'slow', ms: 80_000, times: 1})
  await press(SUBMIT)
  await pass(waitMs)
  await leave()
  await change(() => openCheckout({tradeType: 'o2o', orderLineList: [line]}, 'itemDetail'))
  await pass(1000)
  await press(SUBMIT)
  // Brings both rows to 61 seconds after the first press, when its request has timed out. For the
  // buyer who was told before, nothing remains to wait: 61,000 - 61,000 = 0.
  await pass(61_000 - waitMs)
  await press('取消')
  expect(sent(CREATE)).toHaveLength(1)
  await pass(60_000)
  expect((await sandbox.getPlaced()).contracts).toHaveLength(1)
  expect(screen.getByText('订单已提交')).toBeOnTheScreen()
})

test('if the backend refuses an order that is still on its way, the next one is placed at once', async () => {
  const {sandbox, sent, shown} = await checkOut([ibuprofen])
  await sandbox.trouble(CREATE, {does: 'slow', ms: 5000, times: 1})
  // Joins the `slow` trouble on the first request, which is refused after five seconds. The second
  // press has waited for that, and its own request meets no trouble.
  await sandbox.trouble(CREATE, {does: 'fail', status: 500, times: 1})
  await orderAgainTooEarly()
  expect(sent(CREATE)).toHaveLength(2)
  expect(shown().name).toBe('Cashier')
})

test('a buyer who learns of a lost order from their next one is told only once', async () => {
  const {sandbox, sent} = await checkOut([], {orderLineList: [line]}, {stored})
  await sandbox.trouble(CREATE, {does: 'lose-answer', times: 1})
  await press(SUBMIT)
  await pass(500)
  // The first search after leaving fails, so it is the next checkout that finds the order and
  // tells the buyer.
  await sandbox.trouble(FIND, {does: 'offline', times: 1})
  await press('查看订单')
  await change(() => openCheckout({tradeType: 'o2o', orderLineList: [line]}, 'cart'))
  await pass(500)
  await press(SUBMIT)
  await press('关闭')
  // The search in the background may still be going on. It must not report an order that the buyer
  // has already been told of.
  await pass(2 * 60_000)
  expect(sent(CREATE)).toHaveLength(1)
  expect(screen.queryByText('去支付')).toBeNull()
})

const openForStaff = () =>
  openPage('About', undefined, {
    as: mobiles.employee,
    also: ['PreOrder', 'OrderDetail'],
    before: ({setData}) => setData({users: {90002: {customerIds: [90001, 90003]}}}),
  })

/**
 * Orders the same goods for each customer, so that a note can be told from another only by the
 * customer. 500 ms pass before the press and 500 after it.
 */
async function orderFor(customer: number) {
  await change(() => NavigationService.navigate('About'))
  await change(() => beginCustomerOrder(customer))
  await change(() => openCheckout({tradeType: 'o2o', orderLineList: [line]}, 'cart'))
  await pass(500)
  await press(SUBMIT)
  await pass(500)
}

test('staff who order for somebody else when an order is answered hear of it before the customer’s next one', async () => {
  const {sandbox, sent} = await openForStaff()
  // The answer comes 1200 ms after the first press. Until then 500 ms pass in the first `orderFor`
  // and 500 before the press in the second, so customer 90003 is being served when it arrives. The
  // note of customer 90001 is kept for that reason, and their next order brings the message.
  await sandbox.trouble(CREATE, {does: 'slow', ms: 1200, times: 1})
  await orderFor(90001)
  await orderFor(90003)
  await orderFor(90001)
  expect(screen.getByText('上次的订单已提交')).toBeOnTheScreen()
  expect(sent(CREATE)).toHaveLength(2)
})

test('a customer’s lost order is asked for before their next one, and not before that of another customer', async () => {
  const {sandbox, sent} = await openForStaff()
  await sandbox.trouble(CREATE, {does: 'lose-answer', times: 1})
  // Fails the first search, so that the order is still unknown when staff go on to the next
  // customer.
  await sandbox.trouble(FIND, {does: 'offline', times: 1})
  await orderFor(90001)
  await press('返回')
  await orderFor(90003)
  expect(sent(CREATE)).toHaveLength(2)
  await orderFor(90001)
  // Still the two requests from before: one for each customer. The second order for 90001 was
  // stopped because their lost one was found.
  expect(sent(CREATE)).toHaveLength(2)
  await press('查看订单')
  expect(screen.getByText('支付')).toBeVisible()
})

test('goods that a prescription has replaced stay on the purchase list', async () => {
  const renderTradeOrderLineReqVO = [{shopSkuId: 101021, tradeQty: 1, orderedQty: 1}]
  // The slot now has 101021 in place of the 101011 that the buyer came with. What is ordered is no
  // longer what stands on the purchase list, so nothing may be taken off.
  const before = () => writeSlot({renderTradeOrderLineReqVO})
  const {shown} = await checkOut([], {orderLineList: [line]}, {stored, before})
  await press(SUBMIT)
  expect(shown().name).toBe('Cashier')
  expect(await storage.get(list)).toBe(stored[list])
})

test('a presale is ordered with its deposit, and its balance belongs to the same order', async () => {
  const deposit = {activityTag: 'PRESELL', preSellPayTypeDict: 'DEPOSIT_PAYMENT'}
  const {sandbox, sent, shown} = await checkOut([107061], deposit)
  expect(screen.getByText(/^定金: /)).toBeVisible()
  expect(screen.queryByText('配送时间')).toBeNull()
  await press('我已阅读并完全同意接受')
  await press(SUBMIT)
  const {contracts, orders} = await sandbox.getPlaced()
  const [contract] = contracts
  expect(shown()).toMatchObject({name: 'Cashier', params: {contractId: contract!.id}})
  expect(orders[0]!.timeSlot).toBeUndefined() // The riders can't come before the goods are there.

  const dues = contract!.dues.map((due) => ({...due, paidAt: contract!.createdAt}))
  const {addresses} = (await sandbox.getData()).users[90001]!
  // Marks the deposit as paid directly in the backend, and cuts the buyer's addresses down to the
  // first.
  await sandbox.setData({contracts: {[contract!.id]: {dues}}, users: {90001: {addresses: addresses.slice(0, 1)}}})
  await change(() => NavigationService.push('PreOrder', {tradeContractId: contract!.id, orderSource: 'order'}))
  expect(screen.getByText(/^合计实付尾款: /)).toBeVisible()
  expect(screen.getByText(/3号楼602室/)).toBeVisible() // The order still goes to this address, although it was deleted.
  expect(screen.queryByRole('button', {name: /3号楼602室/})).toBeNull()
  await pass(500)
  // Four ways to fail in turn, one per press: refused, answer lost, done but answered by an error,
  // and never sent. After each the buyer stays on the page and can press again, because the
  // contract exists already and a repeated press adds none.
  for (const trouble of [{does: 'fail', status: 500}, lost, error, {does: 'offline'}] as const) {
    await sandbox.trouble(BALANCE, {...trouble, times: 1})
    await press('支付尾款')
    expect(shown().name).toBe('PreOrder') // The payment of the deposit is no proof that the balance is paid.
  }
  await press('支付尾款')
  expect(sent(CREATE)).toHaveLength(1)
  const {tradeId} = shown().params as {tradeId: string}
  // The first entry is the deposit and the second the balance. The cashier must open with the key
  // of the second.
  const [, balance] = (await sandbox.getData()).contracts[contract!.id]!.dues
  expect(tradeId).toBe(balance!.payKey)
})

const balanceOf = (tradeContractId: number) => ({tradeContractId, orderSource: 'order'}) as const
/**
 * The id is that of the contract whose balance is sent in the tests, so that the message fits that
 * contract.
 */
const free = {id: 700499, payUniqueKey: 'P7', isFreeTrade: true}

test.each<{by: string; leave: () => Promise<unknown>; answer?: object; says: string; button: string; leadsTo: string}>([
  {by: 'the header', leave: () => press('返回'), says: '待支付尾款', button: '去支付', leadsTo: 'Cashier'},
  {by: 'the back key', leave: pressBack, says: '待支付尾款', button: '去支付', leadsTo: 'Cashier'},
  {by: 'the header', leave: () => press('返回'), answer: free, says: '支付成功', button: LOOK, leadsTo: 'Checkout'},
  {by: 'the back key', leave: pressBack, answer: soldOut.data, says: '支付失败', button: '确定', leadsTo: 'About'},
])(
  'a buyer who leaves by $by while a balance is sent reads "$says"',
  async ({leave, answer, says, button, leadsTo}) => {
    const {sandbox, shown} = await openPage('PreOrder', balanceOf(700499), {as: mobiles.shopper, over: ['About']})
    await pass(500)
    // In the rows with an `answer`, the delay and the answer meet the same request, so the buyer
    // has left before the answer is there.
    await sandbox.trouble(BALANCE, {does: 'slow', ms: 3000})
    if (answer) await sandbox.trouble(BALANCE, {does: 'answer', data: answer})
    await press('支付尾款')
    await leave()
    expect(shown().name).toBe('About')
    await pass(3000)
    expect(screen.getByText(says)).toBeOnTheScreen()
    await press(button)
    // The refusal has a single button that just closes it. The buyer then stays on `About`, which
    // has no contract among its parameters.
    expect(shown()).toMatchObject({name: leadsTo, ...(leadsTo !== 'About' && {params: {contractId: 700499}})})
  },
)

test.each([
  {qualityLimitFlag: 'RED'},
  {qualityLimitFlag: 'NO_ADULT'},
  {isNeedRegister: true},
  {isSpecialNeedRegister: true},
] as const)('what was checked with the deposit doesn’t stop the balance: %j', async (product) => {
  const {shown} = await openPage('PreOrder', balanceOf(700499), {
    as: mobiles.shopper,
    // Gives product 706 one restriction after another and leaves the buyer without a verified
    // person, so a repeated check would stop the press.
    before: ({setData}) => setData({products: {706: product}, users: {90001: {certifiedPeople: []}}}),
  })
  await pass(500)
  expect(screen.queryByText(/登记/)).toBeNull()
  await press('支付尾款')
  expect(shown().name).toBe('Cashier')
})

test('a buyer who has left and come back before a balance is answered can still pay it', async () => {
  const {sandbox, shown} = await openPage('PreOrder', balanceOf(700499), {as: mobiles.shopper, over: ['About']})
  await pass(500)
  await sandbox.trouble(BALANCE, {does: 'slow', ms: 3000, times: 1})
  await press('支付尾款')
  await press('返回')
  await change(() => NavigationService.navigate('PreOrder', balanceOf(700499)))
  expect(screen.queryByText('支付尾款')).toBeNull() // The first press could still replace other choices.
  // Past the 3000 ms of the answer. The button is back, and no message stands in its way, because
  // the page already shows this contract's balance.
  await pass(3500)
  await press('支付尾款')
  expect(shown().name).toBe('Cashier')
})

test('a balance that is answered late doesn’t open its payment over the balance of another order', async () => {
  const {sandbox, shown} = await openPage('PreOrder', balanceOf(700499), {as: mobiles.shopper, over: ['About']})
  await pass(500)
  await sandbox.trouble(BALANCE, {does: 'slow', ms: 3000})
  await press('支付尾款')
  await change(() => NavigationService.navigate('PreOrder', balanceOf(700399)))
  await pass(500)
  expect(screen.getByText('请先支付定金')).toBeOnTheScreen() // Another order doesn't wait for the answer.
  // Together with the 500 ms above this makes 3000, when the first balance is answered. Contract
  // 700499 is then offered in a message, while the page goes on showing 700399.
  await pass(2500)
  expect(shown()).toMatchObject({name: 'PreOrder', params: {tradeContractId: 700399}})
  expect(screen.getByText('去支付')).toBeOnTheScreen()
})

test.each([
  {why: 'at once', trouble: undefined},
  {why: 'also if the backend fails after the payment', trouble: error},
])('an order that a gift card pays for skips the cashier: $why', async ({trouble}) => {
  const selectedCards = [{benefitId: 8601, benefitType: 'SHOPPING_CARD'}]
  const {sandbox, shown} = await checkOut([ibuprofen], {}, {before: () => writeSlot({selectedCards})})
  // Lasts for the whole test. The order is placed and paid, but the answer is an error, so the app
  // has to find the contract and see from it that nothing is left to pay.
  if (trouble) await sandbox.trouble(CREATE, trouble)
  await press(SUBMIT)
  expect(shown().name).toBe('Checkout')
})

test.each([
  {stock: 10, next: 'Cashier'},
  {stock: 0, next: 'PreOrder'},
])(
  'goods from abroad are ordered once after the buyer’s name is verified, which leads to $next',
  async ({stock, next}) => {
    jest.spyOn(console, 'warn').mockImplementation() // React Navigation warns about functions among the parameters.
    const {sandbox, sent, shown} = await checkOut(
      [405031],
      {tradeType: 'cbe'},
      {before: (before) => before.setData({users: {90001: {certifiedPeople: []}}})},
    )
    await press(SUBMIT)
    expect(shown().name).toBe('CreateCertification')
    expect(sent(CREATE)).toEqual([])
    await sandbox.setData({shopSkus: {405031: {stock}}, users: {90001: {certifiedPeople: [{id: 1}]}}})
    const {afterCreate} = shown().params as {afterCreate: () => Promise<void>}
    // Calls the function twice without waiting in between, as a repeated tap would. One request
    // has to come of it.
    await change(() => void [afterCreate(), afterCreate()])
    expect(sent(CREATE)).toHaveLength(1)
    await pass(500)
    // With a stock of 0 the request is refused after the name was verified. Closing the refusal
    // leaves the buyer on the checkout.
    if (!stock) await press('关闭')
    expect(shown().name).toBe(next)
  },
)

test('a buyer who goes back before their name is saved orders nothing', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const uncertified = {before: (sandbox: Sandbox) => sandbox.setData({users: {90001: {certifiedPeople: []}}})}
  const {sent, shown} = await checkOut([405031, 305011], {tradeType: 'B2C'}, uncertified)
  await press(SUBMIT)
  const {afterCreate} = shown().params as {afterCreate: () => Promise<void>}
  await change(NavigationService.goBack)
  // The name is saved after the buyer has left the form. The function still runs then, and it must
  // notice that nobody is waiting for the order any more.
  await change(afterCreate)
  expect(sent(CREATE)).toEqual([])
  expect(shown().name).toBe('About')
})
