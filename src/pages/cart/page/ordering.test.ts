/*
 * Tests that an order holds exactly what the buyer has seen and pressed, even when answers are
 * slow, lost or out of date. The tests open a cart, delay or break requests in the sandbox, change
 * something and press the checkout while that is still under way. They then check three things:
 * which page is open, whether the buyer was told to look at the cart again, and which goods the
 * checkout has got.
 */
import {screen, within} from '@testing-library/react-native'
import {delay} from 'es-toolkit/promise/delay'
import {postApiTradeCartRender} from '@/api/trade/cart'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, leaveAndReturn, mobiles, openPage, pass, press, pressBack} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {CartLine} from '../../../../sandbox/records/users'

/**
 * Covers all requests under this path, so reading the cart is delayed or cut off together with
 * changing it.
 */
const CART = '*/trade/cart/*'
const SELECT = '*/update-selected-status'
const COLD = /感冒灵颗粒/
const VITAMINS = /维生素C/
/** Longer than all answers together. */
const ENOUGH_MS = 20_000

/**
 * Without a cart the sandbox keeps the one it starts with. The options are spread last, so a test
 * that passes its own before replaces the one here, and its cart argument then has no effect.
 */
const open = (cart?: Partial<CartLine>[], options: Options = {}) =>
  openPage(
    'Cart',
    {},
    {
      as: mobiles.shopper,
      before: ({setData}) => cart && setData({users: {90001: {cart: cart as CartLine[]}}}),
      ...options,
    },
  )

const tick = (name: RegExp) => press(screen.getByRole('checkbox', {name}))
const isTicked = (name: RegExp) => !!screen.queryByRole('checkbox', {name, checked: true})
const submit = () => press(/^去结算/)
const isTold = (text: RegExp) => !!screen.queryByText(text)
/**
 * Anchored at both ends, so the other message about checking the cart can't be taken for this one.
 */
const CHANGED = /^页面已更新，请核对后再操作$/

/**
 * Closes the page and opens it anew, so whatever it should still know must have been kept outside
 * it.
 */
async function reopen() {
  await pressBack()
  await change(() => NavigationService.navigate('Cart'))
}

/** The packs and quantities that the checkout has got. */
const ordered = () => {
  const lines = getCommonData().preOrderCommonData?.redirectParams?.orderLineList ?? []
  // Keyed by pack, so a test needn't care about the order of the lines. Before any checkout the
  // result is an empty object.
  return Object.fromEntries(lines.map(({sku, tradeQty}) => [sku?.id, tradeQty]))
}

test('a cart that is opened again before the answers have come shows and orders what was pressed last', async () => {
  const {sandbox, shown} = await open()
  // No change has an answer when the cart is closed. The reopened one has to show 3 pieces and no
  // tick on the vitamins from what was pressed.
  await sandbox.trouble(CART, {does: 'slow', ms: 1200})
  await press('增加 感冒灵颗粒 10g×9袋')
  await tick(VITAMINS)
  await reopen()
  await pass(1200)
  expect([isTicked(COLD), isTicked(VITAMINS)]).toEqual([true, false])
  expect(screen.getByLabelText(/^数量 感冒灵/)).toHaveProp('value', '3')
  await submit()
  await pass(ENOUGH_MS)
  expect([shown().name, ordered()]).toEqual(['PreOrder', {101021: 3}])
})

test('deleted goods don’t come back while an earlier change has no answer', async () => {
  const {sandbox} = await open()
  await sandbox.trouble(SELECT, {does: 'hang', times: 1})
  await tick(VITAMINS)
  await press('编辑')
  await tick(COLD)
  await press(within(screen.getByTestId('bottom-bar')).getByText('删除'))
  await press('删除')
  await reopen()
  // Looks for the checkbox of the deleted goods itself, because isTicked would also be false if
  // they had come back unticked.
  expect([isTicked(VITAMINS), !!screen.queryByRole('checkbox', {name: COLD})]).toEqual([false, false])
})

// The same press serves both cases: it ticks the first gift if none was taken, and unticks the one
// that is in the cart already.
test.each<{what: string; given: Partial<CartLine>[]; label: string; goods: object}>([
  {what: 'chosen', given: [], label: '选赠品', goods: {107021: 1, 115031: 1}},
  {
    what: 'removed',
    given: [{id: 2, shopSkuId: 115031, skuQty: 1, rewardOf: 813}],
    label: '选赠品',
    goods: {107021: 1},
  },
])('the order waits for the answer about a gift that was $what', async ({given, label, goods}) => {
  const {sandbox, shown} = await open([{id: 1, shopSkuId: 107021, skuQty: 1}, ...given], {also: ['PromotionList']})
  await press(label)
  await press(screen.getAllByRole('checkbox')[0]!)
  // Starts after the gifts have loaded, so it delays just what the confirmation sets off. The
  // buyer steps back to the cart before that answer comes.
  await sandbox.trouble(CART, {does: 'slow', ms: 1200})
  await press('确定')
  await pressBack()
  await submit()
  await pass(ENOUGH_MS)
  if (given.length) await press('确定') // Another gift could still be chosen.
  expect([shown().name, ordered()]).toEqual(['PreOrder', goods])
})

test('the order waits for the goods of an earlier order, and the buyer has to see them first', async () => {
  const {sandbox, shown} = await open([{id: 1, shopSkuId: 101021, skuQty: 2}], {also: ['OrderDetail']})
  await change(() => NavigationService.navigate('OrderDetail', {orderId: 702500}))
  await sandbox.trouble('*/buy-again', {does: 'slow', ms: 1200})
  await press('再次购买')
  await pressBack()
  await submit()
  await pass(1200)
  // The goods have arrived, but the buyer pressed the checkout before seeing them. The cart
  // therefore shows them first and orders nothing.
  expect([shown().name, isTold(CHANGED)]).toEqual(['Cart', true])
})

test('the order doesn’t wait long for the goods of an earlier order if no answer comes', async () => {
  const {sandbox, shown} = await open([{id: 1, shopSkuId: 101021, skuQty: 2}], {also: ['OrderDetail']})
  await change(() => NavigationService.navigate('OrderDetail', {orderId: 702500}))
  // No answer ever comes. Within 5 seconds the order has to go on with the goods that were in the
  // cart before.
  await sandbox.trouble('*/buy-again', {does: 'hang'})
  await press('再次购买')
  await pressBack()
  await submit()
  await pass(5000)
  expect([shown().name, ordered()]).toEqual(['PreOrder', {101021: 2}])
})

// In both cases the app sees a failed request. Only the newly read cart tells whether the goods
// were added after all.
test.each([
  {what: 'without a network', does: 'offline', isAdded: false},
  {what: 'with a lost answer', does: 'lose-answer', isAdded: true},
] as const)('after a failed "buy again" $what, buyers check their cart only if it has changed', async (failed) => {
  const {sandbox, shown} = await open([{id: 1, shopSkuId: 101021, skuQty: 2}], {also: ['OrderDetail']})
  const openOrder = () => change(() => NavigationService.navigate('OrderDetail', {orderId: 702500}))
  await openOrder()
  await sandbox.trouble('*/buy-again', {does: failed.does, times: 1})
  await press('再次购买')
  // Keeps the new reading of the cart under way while the checkout is pressed, so the press has to
  // wait for it.
  await sandbox.trouble('*/cart/render', {does: 'slow', ms: 1200, times: 1})
  await pressBack()
  await submit()
  await pass(1200)
  expect([shown().name, isTold(CHANGED)]).toEqual(failed.isAdded ? ['Cart', true] : ['PreOrder', false])

  await pass(500)
  await openOrder()
  await press('再次购买')
  await submit()
  // Pack 104021 is there once in both cases, although after the lost answer it was in the cart
  // before the second try.
  expect([shown().name, ordered()]).toEqual(['PreOrder', {101021: 2, 104021: 1}])
})

test('an order that waits for the goods of an earlier order isn’t made without them, but the next press goes on', async () => {
  const {sandbox, shown} = await open([{id: 1, shopSkuId: 101021, skuQty: 2}], {also: ['OrderDetail']})
  await change(() => NavigationService.navigate('OrderDetail', {orderId: 702500}))
  // Together the two troubles make a request that fails only after a while, so the press on the
  // checkout comes before the failure.
  await sandbox.trouble('*/buy-again', {does: 'slow', ms: 1200})
  await sandbox.trouble('*/buy-again', {does: 'offline'})
  await press('再次购买')
  await pressBack()
  await submit()
  await pass(2000)
  expect(shown().name).toBe('Cart')
  // The wait is over and the goods are known to be missing, so a new press orders what the cart
  // shows.
  await submit()
  expect([shown().name, ordered()]).toEqual(['PreOrder', {101021: 2}])
})

test('goods that were added elsewhere are ordered only once the buyer has seen them', async () => {
  const {sandbox, shown} = await open([{id: 1, shopSkuId: 101021, skuQty: 2}])
  await sandbox.trouble(CART, {does: 'slow', ms: 1200})
  const both = [
    {id: 1, shopSkuId: 101021, skuQty: 2},
    {id: 2, shopSkuId: 101011, skuQty: 1},
  ]
  // The cart changes while the app is in the background. The press below comes before the new
  // reading has an answer, when the screen still shows the old goods alone.
  await leaveAndReturn(() => sandbox.setData({users: {90001: {cart: both as CartLine[]}}}))
  await submit()
  await pass(1200)
  expect([shown().name, isTold(CHANGED)]).toEqual(['Cart', true])
  await pass(500)
  await submit()
  await pass(ENOUGH_MS)
  expect([shown().name, ordered()]).toEqual(['PreOrder', {101021: 2, 101011: 1}])
})

test('a press on the checkout waits while the cart is read once more', async () => {
  const {sandbox, shown} = await open()
  await sandbox.trouble(SELECT, {does: 'slow', ms: 1000})
  await tick(VITAMINS)
  await leaveAndReturn()
  await sandbox.trouble('*/cart/render', {does: 'slow', ms: 1000})
  // Just past the answer to the tick at 1000 ms, so the press falls into the reading of the cart
  // that comes after it.
  await pass(1100)
  await submit()
  await pass(ENOUGH_MS)
  expect([shown().name, ordered()]).toEqual(['PreOrder', {101021: 2}])
})

test('if nobody knows what has become of a tick, the buyer checks the cart before ordering it', async () => {
  const {sandbox, shown} = await open([
    {id: 1, shopSkuId: 101021, skuQty: 2},
    {id: 2, shopSkuId: 101011, skuQty: 1, isSelected: false},
  ])
  // The backend ticks the goods but reports a failure, and the reading that could clear this up
  // fails too. The later order contains pack 101011, which shows that the tick was carried out.
  await sandbox.trouble(SELECT, {does: 'do-and-fail', times: 1})
  await sandbox.trouble('*/cart/render', {does: 'fail', times: 1})
  await tick(/布洛芬/)
  await press('增加 感冒灵颗粒 10g×9袋')
  await submit()
  expect([shown().name, isTold(/请核对购物车/)]).toEqual(['Cart', true])
  await pass(500)
  await submit()
  expect([shown().name, ordered()]).toEqual(['PreOrder', {101021: 3, 101011: 1}])
})

test('all goods can be ticked while two packs of a product become one', async () => {
  const {sandbox, shown} = await open([
    {id: 1, shopSkuId: 109011, skuQty: 1, isSelected: false},
    {id: 2, shopSkuId: 109012, skuQty: 1, isSelected: false},
  ])
  // Keeps the change of pack without an answer while everything is ticked.
  await sandbox.trouble(CART, {does: 'slow', ms: 1200})
  await press('400ml')
  await press('200ml')
  await press('加入购物车')
  await press('全选')
  await pass(3000)
  // This message would show if a tick were sent for the line that has gone.
  expect(isTold(/数据不存在/)).toBe(false)
  await submit()
  await pass(ENOUGH_MS)
  expect([shown().name, ordered()]).toEqual(['PreOrder', {109011: 2}])
})

test('a cart below another one shows and sends what was pressed last in either', async () => {
  // The tab's cart stays open below the one that is pushed on top, so two carts are alive at once
  // and have to agree.
  const {sandbox} = await openPage('TabCart', {}, {as: mobiles.shopper, also: ['Cart']})
  const openAbove = () => change(() => NavigationService.push('Cart'))
  await openAbove()
  await tick(VITAMINS)
  await press('增加 感冒灵颗粒 10g×9袋')
  await pass(500)
  // Delays the next reading, so what the lower cart shows on return can't come from a fresh
  // answer.
  await sandbox.trouble('*/cart/render', {does: 'slow', ms: 1200, times: 1})
  await pressBack()
  expect([isTicked(VITAMINS), isTicked(COLD)]).toEqual([false, true])
  await pass(1200)

  await sandbox.trouble(SELECT, {does: 'slow', ms: 5000})
  // The cold medicine is pressed three times from here on, across both carts: off below, on above,
  // and off again below. The last press has to win although the answers to the earlier ones take 5
  // seconds.
  await tick(VITAMINS)
  await tick(COLD)
  await openAbove()
  await tick(COLD)
  await pressBack()
  await tick(COLD)
  await pass(ENOUGH_MS)
  const {cart} = (await sandbox.getData()).users[90001]!
  expect([isTicked(COLD), cart.find(({id}) => id === 2)?.isSelected]).toEqual([false, false])
})

test.each([0, 1200])('a recommended product whose answer takes %i ms isn’t missing in the next order', async (ms) => {
  const {sandbox, shown} = await open([{id: 1, shopSkuId: 101021, skuQty: 2}])
  await sandbox.trouble('*', {does: 'slow', ms})
  await press(/^加入购物车：布洛芬/)
  await submit()
  // Time for two answers one after the other: the one to the added product and the one to a
  // reading of the cart.
  await pass(2 * ms)
  expect([shown().name, isTold(CHANGED)]).toEqual(['Cart', true])
  await pass(500)
  await submit()
  await pass(ENOUGH_MS)
  expect([shown().name, ordered()]).toEqual(['PreOrder', {101021: 2, 101011: 1}])
})

/**
 * Goes through the edit mode and back. The press in the bottom bar opens the dialog, and the one
 * after it confirms.
 */
async function remove(name: RegExp) {
  await press('编辑')
  await tick(name)
  await press(within(screen.getByTestId('bottom-bar')).getByText('删除'))
  await press('删除')
  await press('完成')
}

test.each([
  {what: 'deleted', act: () => remove(COLD)},
  {what: 'unticked', act: () => tick(COLD)},
  {what: 'raised', act: () => press(/^增加 感冒灵/).then(() => pass(500))},
])('goods that were $what without a network can be ordered, once the buyer has checked them', async ({act}) => {
  const {sandbox, shown} = await open([{id: 1, shopSkuId: 101021, skuQty: 2}])
  await sandbox.trouble(CART, {does: 'offline'})
  await act()
  await sandbox.endTrouble()
  // None of the three changes has reached the backend, so the cart shows the old tick and quantity
  // again. The buyer still has to check it before the order goes through.
  expect([isTicked(COLD), screen.getByLabelText(/^数量 感冒灵/).props.value]).toEqual([true, '2'])
  await submit()
  expect([shown().name, isTold(/请核对购物车/)]).toEqual(['Cart', true])
  await pass(500)
  await submit()
  expect([shown().name, ordered()]).toEqual(['PreOrder', {101021: 2}])
})

/** The backend does at once what is asked, but the answer takes a while and may then be out of date. */
function answerLate(path: string, ms: number) {
  // Keeps the previous function, which the new one calls. Looking it up later would find the
  // replacement and call that without end.
  const {fetch} = globalThis
  globalThis.fetch = async (url, init) => {
    const answer = await fetch(url, init)
    // Waits after the backend has answered and not before. The answer thus describes the cart as
    // it was at the time of the request.
    if (String(url).includes(path)) await delay(ms)
    return answer
  }
}

test('goods that are added while a tick’s answer is on its way aren’t missing in the order', async () => {
  const {shown} = await open()
  // The answer to the tick was made before the ibuprofen was added. Taking it as the newest cart
  // would drop those goods from the order.
  answerLate('update-selected-status', 1000)
  await tick(VITAMINS)
  await press(/^加入购物车：布洛芬/)
  await pass(1000)
  await submit()
  expect([shown().name, ordered()]).toEqual(['PreOrder', {101021: 2, 101011: 1}])
})

test('two packs that are changed while a tick has no answer are both ordered in their new size', async () => {
  const {sandbox, shown} = await open([
    {id: 1, shopSkuId: 109011, skuQty: 1},
    {id: 2, shopSkuId: 107011, skuQty: 1},
    {id: 3, shopSkuId: 101021, skuQty: 1},
  ])
  await sandbox.trouble(SELECT, {does: 'slow', ms: 1200})
  await tick(COLD)
  // Both packs change while the tick's request is under way: 109011 becomes 109012, and 107011
  // becomes 107012. Neither change may undo the other.
  for (const [old, pack] of [
    ['200ml', '400ml'],
    [/^标准款；/, '语音款'],
  ] as const) {
    await press(old)
    await press(pack)
    await press('加入购物车')
  }
  await pass(3000)
  await submit()
  await pass(ENOUGH_MS)
  expect([shown().name, ordered()]).toEqual(['PreOrder', {109012: 1, 107012: 1}])
})

test('an order doesn’t wait long for goods that are being added, and the buyer sees them before they order them', async () => {
  const {sandbox, shown} = await open([{id: 1, shopSkuId: 101021, skuQty: 2}])
  const ADD = '*/cart/batch-add*'
  // The first addition gets no answer, so after 5 seconds the order goes on without it.
  await sandbox.trouble(ADD, {does: 'hang', times: 1})
  await press(/^加入购物车：布洛芬/)
  await submit()
  await pass(5000)
  expect([shown().name, ordered()]).toEqual(['PreOrder', {101021: 2}])

  await pressBack()
  await sandbox.trouble(ADD, {does: 'slow', ms: 6000, times: 1})
  await press(/^加入购物车：莫匹罗星/)
  // Longer than an order would wait. With the 900 ms below it makes 6100, just past the answer at
  // 6000, so the goods are in the cart when the checkout is pressed.
  await pass(5200)
  await press(/^增加 感冒灵/)
  await pass(900)
  await submit()
  expect([shown().name, isTold(CHANGED)]).toEqual(['Cart', true])
  await pass(4000)

  // This time the backend adds the goods at once and only the answer is late. After 5 seconds the
  // order stops waiting, and the cart as read by then has goods that the buyer hasn't seen.
  answerLate('batch-add', 7000)
  await press(/^加入购物车：蒙脱石散/)
  await submit()
  expect(isTold(CHANGED)).toBe(false)
  await pass(5000)
  expect([shown().name, isTold(CHANGED)]).toEqual(['Cart', true])
})

/**
 * Puts one piece of each given pack in the cart, with line ids from 1. The store has no minimum,
 * so a single cheap item can be ordered.
 */
const oneOfEach = (...skuIds: number[]) => ({
  shops: {301: {minimumFee: 0}, 303: {shopType: 'BBC' as const}},
  users: {90001: {cart: skuIds.map((shopSkuId, id) => ({id: id + 1, shopSkuId, skuQty: 1}))}},
})
/**
 * These packs belong to shops 303, 301 and 304, as the orders at the end show.
 */
const [parcel, broughtByRider, fromAbroad] = [305011, 101021, 405031]

test('goods of a "BBC" shop are ordered as a parcel', async () => {
  const {sandbox, sent} = await open([], {
    also: ['PreOrder'],
    // Replaces the before that open would set, so the cart comes from oneOfEach and not from the
    // empty list.
    before: ({setData}) => setData(oneOfEach(parcel)),
  })
  await submit()
  await pass(500)
  // A parcel has no delivery slot, so the order can be submitted without choosing a time.
  expect(isTold(/配送时间/)).toBe(false)
  expect(sent('*/order/render')).toMatchObject([{body: {tradeType: 'NORMAL_SALE_B2C'}}])
  await press('提交订单')
  expect((await sandbox.getPlaced()).orders).toMatchObject([{shopId: 303, delivery: 'SITE_SHIPPING'}])
})

test('a store’s riders come at the chosen time, also if the cart doesn’t name the type of this store', async () => {
  const {sandbox, sent} = await open([], {
    also: ['PreOrder'],
    before: ({setData}) => setData(oneOfEach(fromAbroad, broughtByRider, parcel)),
  })
  type Query = Parameters<typeof postApiTradeCartRender>[0]
  // Asks for the cart with the page's own query, to get a real answer that needs just one
  // alteration.
  const cart = JSON.stringify(await postApiTradeCartRender(sent('*/cart/render')[0]!.body as Query))
  await sandbox.trouble('*/cart/render', {
    does: 'answer',
    data: JSON.parse(cart.replace('"type":"O2O"', '"type":null')),
  })
  // Coming back makes the page read the cart again, and this time it gets the altered answer.
  await leaveAndReturn()
  await submit()
  await pass(500)
  await press('配送时间')
  await press('明天')
  await press('11:00-11:30')
  await press('确定')
  await press('提交订单')
  const {orders} = await sandbox.getPlaced()
  // The chosen time goes to shop 301 alone. The two others send parcels and must not get a slot.
  expect(orders.map(({shopId, timeSlot}) => [shopId, timeSlot?.startTime])).toEqual([
    [303, undefined],
    [301, '11:00'],
    [304, undefined],
  ])
})
