/*
 * Runs whole checkouts against a simulated backend and checks both what buyers read and which
 * orders come of it, from delivery and pickup times to addresses, notes and phone numbers.
 * checkOut opens the page with the given goods; its sandbox changes data or spoils answers, `sent`
 * lists the requests to a path, and getPlaced returns the orders that went through. Coming back
 * from another app makes the checkout calculate again, unless an order is just being placed, and
 * that is how changed data reach the page. setClock sets the hour where a test depends on a
 * store's timetable.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {postApiTradeOrderRender} from '@/api/trade/checkout'
import type {CalculationRequest} from '@/api/trade/checkout'
import {DEFAULT_LOCATION} from '@/constants/address'
import {setChosenInvoice} from '@/services/checkout'
import {openCheckout} from '@/services/checkout/input'
import {getCommonData} from '@/services/common-data'
import {changeLanguage} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {checkOut} from '@/testing/buying'
import {mobiles, change, fill, openPage, pass, press, pressBack, settle, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {moveTo} from '@/testing/phone'
import {timeInChina} from '@/utils/clock'
import {writeSlot} from '../slot'
import type {Trouble} from '../../../../../sandbox/session'

const CHANGE_SHOP = '/api/trade/order/change/shop'
const RENDER = '/api/trade/order/render'
/**
 * In these tests shop 303 sends this by parcel, while ibuprofen comes with the riders of store
 * 301.
 */
const vitaminC = 305011
const ibuprofen = 101011
const HOUR = 60 * 60_000
const NOTE = '选填，请详细说明您的需求'

test('goods that are sent by parcel can be collected from another store, at the chosen time', async () => {
  const {sandbox, sent} = await checkOut([vitaminC], {tradeType: 'b2c'}, {also: ['PreorderSwitchShop']})
  await press('到店自提')
  await fill(NOTE, '上午来取')
  await press('切换门店')
  const other = screen.getByText('松果湾药房（梧桐里店）')
  // Only the first answer is empty, so the same store can be pressed again after the error
  // message.
  await sandbox.trouble(CHANGE_SHOP, {does: 'answer', data: null, times: 1})
  await press(other)
  expect(screen.getByText('响应异常')).toBeOnTheScreen()
  // The second tap comes while the first one's request is still open. Two requests in all, the
  // failed one and one more, show that a double tap switches the store once.
  fireEvent.press(other)
  fireEvent.press(other)
  await settle()
  expect(sent(CHANGE_SHOP)).toHaveLength(2)

  await press('自提时间')
  await press('明天')
  await press('10:00-11:00')
  await press('确定')
  expect(screen.getByText('明天 10:00-11:00')).toBeVisible()
  await pass(500)
  await press('提交订单')
  const {orders} = await sandbox.getPlaced()
  // The other store sells the same goods under its own SKU, so 305011 is ordered as 205011 from
  // shop 302.
  const timeSlot = {startTime: '10:00'}
  expect(orders).toMatchObject([{shopId: 302, remark: '上午来取', timeSlot, lines: [{shopSkuId: 205011}]}])
})

test('the store expects nobody at a time that the buyer hasn’t chosen', async () => {
  const {sandbox} = await checkOut([ibuprofen])
  await press('到店自提')
  await press('提交订单')
  const [order] = (await sandbox.getPlaced()).orders
  // Pickup needs no time. The order goes through without one, and the checkout must not fill in a
  // time by itself.
  expect([order!.delivery, order!.timeSlot]).toEqual(['SITE_PICK_UP', undefined])
})

test('two stores deliver at the times that the checkout shows, also beside a parcel', async () => {
  const {sandbox} = await checkOut([vitaminC, ibuprofen, 201011], {tradeType: 'B2C', storeIds: ['301', '302']})
  expect(screen.getAllByText(/^最早送达/)).toHaveLength(2)
  // The index serves twice. It picks the store's row, and it tells how many rows still show the
  // earliest time: 1 - 0 = 1 after the first choice, 1 - 1 = 0 after the second.
  for (const [place, time] of ['11:00-11:30', '10:00-10:30'].entries()) {
    await press(screen.getAllByText('配送时间')[place]!)
    await press('明天')
    await press(time)
    await press('确定')
    expect(screen.queryAllByText(/^最早送达/)).toHaveLength(1 - place)
  }
  await press('提交订单')
  const {orders} = await sandbox.getPlaced()
  // Different times per store reveal a mix-up: 11:00 must end at shop 301 and 10:00 at 302, with
  // the parcel of shop 303 beside them.
  expect(orders).toMatchObject([
    {shopId: 303},
    {shopId: 301, timeSlot: {startTime: '11:00'}},
    {shopId: 302, timeSlot: {startTime: '10:00'}},
  ])
})

// Without `earliest` the answer offers riders but names no time for them. Only the last case
// starts with riders and has to switch to the parcel first.
test.each<{why: string; sku: number; tradeType: string; way?: string; earliest?: string}>([
  {why: 'whose shop also has riders', sku: vitaminC, tradeType: 'B2C'},
  {why: 'whose shop also names the riders’ time', sku: vitaminC, tradeType: 'B2C', earliest: 'soon'},
  {why: 'that the buyer wants in place of riders', sku: ibuprofen, tradeType: 'o2o', way: '快递', earliest: 'soon'},
])('a parcel $why is ordered without a delivery time', async ({sku, tradeType, way, earliest}) => {
  const {sandbox, sent, shown} = await checkOut([sku], {tradeType, storeIds: ['301']})
  if (way) await press(way)
  // Repeating the checkout's own last request yields a complete answer, to which only the riders'
  // fields are added.
  const answer = await postApiTradeOrderRender(sent(RENDER).at(-1)!.body as CalculationRequest)
  Object.assign(answer.renderTradeContractRspVO!.renderTradeOrderTOList![0]!, {
    rapidDistributeTypeList: ['RAPID', 'CITY'],
    rapidDeliveryTime: true,
    immediateDeliveryTime: earliest && {hashKey: earliest},
  })
  await sandbox.trouble(RENDER, {does: 'answer', data: answer})
  // The first return brings the altered answer to the page. Only a request after that could pass
  // its time on.
  await visitOtherApp()
  await visitOtherApp() // This request would name the time.
  expect(screen.queryByText(/^配送/)).toBeNull()
  expect(JSON.stringify(sent(RENDER).at(-1)!.body)).not.toContain('soon')
  await press('提交订单')
  expect(shown().name).toBe('Cashier')
  expect((await sandbox.getPlaced()).orders).toMatchObject([{shopId: 303, delivery: 'SITE_SHIPPING'}])
})

test('a chosen time can be confirmed, although the store’s schedule doesn’t list it', async () => {
  const {sent} = await checkOut([ibuprofen])
  // The day comes from the checkout's own data, so the invented slot lies on a day that the page
  // knows, and just its hours and key are missing from the schedule.
  const {day} = getCommonData().preOrderCommonData!.deliveryTimeMap![301]!
  const soon = {hashKey: 'soon', day, startTime: '23:07', endTime: '23:37'}
  await change(() => writeSlot({deliveryTimeMap: {301: soon}}))
  await press('配送时间')
  await press('确定')
  expect(screen.queryByText('选择配送时间')).toBeNull()
  // Requests name a time by its key alone, in a map from shop id to hashKey.
  const asked = {body: expect.objectContaining({shopExpectedDeliveryTime: {301: 'soon'}})}
  expect(sent('/api/trade/order/render')).toContainEqual(expect.objectContaining(asked))
})

/** Chooses a time of the day after tomorrow that has filled up since the checkout offered it. */
async function chooseFullTime() {
  // The first day of the schedule list holds the times of all days, so its last full entry is the
  // one wanted here. The sandbox must have at least one full time, or the spread below has nothing
  // to copy.
  const [order] = getCommonData().preOrderCommonData!.renderTradeOrderTOList!
  const full = order!.shopScheduleTimeList![0]!.arriveTimeList!.findLast(({enable}) => !enable)!
  // The copy claims to be free while the schedule's own slot with the same key stays full, just as
  // if it had filled up in the meantime.
  await change(() => writeSlot({deliveryTimeMap: {301: {...full, enable: true}}}))
}

// Chilled goods normally show no time row, yet their buyers must learn of the change as well.
test.each([
  {goods: 'ordinary', sku: ibuprofen},
  {goods: 'chilled', sku: 102041},
])('a buyer of $goods goods whose time has filled up reads which one holds now', async ({sku}) => {
  // setClock is a constant declared further down. That works because test bodies run after the
  // whole module has been evaluated.
  const {sandbox} = await checkOut([sku], {}, {before: setClock('10:00')})
  await chooseFullTime()
  await visitOtherApp()
  expect(screen.getByText('配送时间有变化')).toBeOnTheScreen()
  expect(screen.getByText(/^.天 10:30-11:00$/)).toBeOnTheScreen()
  await press('确定')
  await press('提交订单')
  expect((await sandbox.getPlaced()).orders).toMatchObject([{timeSlot: {startTime: '10:30'}}])
})

// Covers both sides of the rule in DeliveryTimeRow: no row while the earliest time is the chosen
// one, and a row as soon as the store names none or the buyer has picked another.
test('buyers of chilled goods choose a time only if the store names no earliest one', async () => {
  const {sandbox, sent} = await checkOut([102041])
  expect(screen.queryByText('配送时间')).toBeNull()
  const answer = await postApiTradeOrderRender(sent(RENDER).at(-1)!.body as CalculationRequest)
  const [order] = answer.renderTradeContractRspVO!.renderTradeOrderTOList!
  order!.immediateDeliveryTime = null
  await sandbox.trouble(RENDER, {does: 'answer', data: answer})
  // Empties the stored times, so that none from the first calculation can stand in for the missing
  // one.
  await change(() => writeSlot({deliveryTimeMap: {}}))
  await visitOtherApp()
  await press('提交订单')
  // No request to create an order may leave the phone while the required time is missing.
  expect(sent('/api/trade/order/create')).toEqual([])

  await press('配送时间')
  await press('明天')
  await press('10:00-10:30')
  await press('确定')
  expect(screen.getByText('明天 10:00-10:30')).toBeVisible()
  await sandbox.endTrouble() // The store names an earliest time again, but the buyer's own one still counts.
  await visitOtherApp()
  expect(screen.getByText('明天 10:00-10:30')).toBeVisible()
  await press('提交订单')
  expect((await sandbox.getPlaced()).orders).toMatchObject([{timeSlot: {startTime: '10:00'}}])
})

// TimeSheet looks through the schedule before it looks at the chosen slot. It therefore finds the
// full entry rather than the copy that claims to be free, and refuses it.
test('a time that has filled up can’t be confirmed', async () => {
  const {sent} = await checkOut([ibuprofen])
  await chooseFullTime()
  // An accepted time would trigger a new calculation. An unchanged count, together with the sheet
  // still being open, proves that nothing was taken over.
  const before = sent('/api/trade/order/render').length
  await press('配送时间')
  await press('确定')
  expect(screen.getByText('选择配送时间')).toBeOnTheScreen()
  expect(sent('/api/trade/order/render')).toHaveLength(before)
})

test('a group purchase names no time, because nothing leaves the store before the group is full', async () => {
  await checkOut([106011], {isGroupPurchasing: true, groupPurchasingId: null})
  expect(screen.getByText('配送方式')).toBeVisible()
  // The phone number is still asked for at pickup, so it's the time alone that a group purchase
  // hides.
  expect(screen.queryByText('配送时间')).toBeNull()
  await press('到店自提')
  expect(screen.getByText('预留手机号')).toBeVisible()
  expect(screen.queryByText('自提时间')).toBeNull()
})

// By courier, shop 303 delivers both goods, so two orders become one and their notes are joined
// with "；". Going back and forth must neither lose a part nor append it a second time.
test('note and invoice stay with the goods when other shops deliver them, there and back', async () => {
  const {sandbox} = await checkOut([ibuprofen, vitaminC])
  const notes = () => screen.getAllByPlaceholderText(NOTE)
  for (const [at, text] of ['放门口', '轻放'].entries()) await change(() => fireEvent.changeText(notes()[at]!, text))
  // The invoice is stored under shop 301 but has to arrive with the order of shop 303.
  await change(() => setChosenInvoice(301, {id: 601, title: '林小满'}))
  await press('快递')
  expect(notes().map(({props}) => props.value)).toEqual(['放门口；轻放'])
  await press('快速配送')
  expect(notes().map(({props}) => props.value)).toEqual(['放门口；轻放'])
  await press('快递')
  await press('提交订单')
  const {orders} = await sandbox.getPlaced()
  expect(orders).toMatchObject([{shopId: 303, remark: '放门口；轻放', invoice: {id: 601}}])
})

test('a distributor also earns by an order that another shop delivers', async () => {
  // The distributor is attached to the order line, not to the shop, and has to survive the move of
  // the goods from one shop to another.
  const orderLineList = [{skuShopRelation: {id: ibuprofen}, tradeQty: 1, orderedQty: 1, distributorId: 60001}]
  const {sandbox} = await checkOut([], {orderLineList})
  await press('快递')
  await press('提交订单')
  const {orders} = await sandbox.getPlaced()
  expect(orders).toMatchObject([{shopId: 303, lines: [{distributorId: 60001}]}])
})

/** Tomorrow at this hour in China. */
const setClock = (time: string) => () =>
  jest.setSystemTime(Date.parse(`${timeInChina(Date.now() + 24 * HOUR).slice(0, 10)}T${time}:00+08:00`))

// The first half lets the earliest time go stale; the second returns to the app while the order is
// being placed, when a new calculation would be out of place.
test('a buyer who returns after an hour gets a delivery time that is still offered', async () => {
  const options: Options = {also: ['PreorderSwitchShop'], before: setClock('10:00')}
  const {sandbox, sent, shown} = await checkOut([ibuprofen], {}, options)
  await press('切换门店')
  await change(NavigationService.goBack) // From now on the earliest time counts as chosen.
  await visitOtherApp(60 * 60_000)
  await pass(500)

  // Counted after the recalculation, so that any further request must stem from the visit during
  // the slow order.
  const before = sent('/api/trade/order/render').length
  await sandbox.trouble('/api/trade/order/create', {does: 'slow', ms: 3000})
  await press('提交订单')
  await visitOtherApp()
  expect(sent('/api/trade/order/render')).toHaveLength(before)
  await pass(3000)
  expect(shown().name).toBe('Cashier')
})

// At 20:10 the earliest tour is 20:30-21:00. An hour later, at 21:10, it is over, and the next one
// starts at 08:30 the following day.
test('a buyer who returns after the riders’ last tour is told that they come tomorrow', async () => {
  const {sandbox} = await checkOut([ibuprofen], {}, {before: setClock('20:10')})
  expect(screen.getByText('最早送达 | 20:30-21:00')).toBeVisible()
  await visitOtherApp(HOUR)
  expect(screen.getByText('配送时间有变化')).toBeOnTheScreen()
  expect(screen.getByText('明天 08:30-09:00')).toBeOnTheScreen()
  await press('确定')
  await press('提交订单')
  expect((await sandbox.getPlaced()).orders).toMatchObject([{timeSlot: {startTime: '08:30'}}])
})

// At 21:10 the next tour is tomorrow at 08:30. Twelve hours on, at 09:10, that day has become
// today and its earliest time 09:30, so a notice that still says tomorrow would mislead.
test('a delivery time that has changed twice is named only as it is now', async () => {
  await checkOut([ibuprofen], {}, {before: setClock('20:10')})
  await visitOtherApp(HOUR)
  await visitOtherApp(12 * HOUR)
  expect(screen.queryByText(/明天/)).toBeNull()
  expect(screen.getByText(/今天 09:30-10:00$/)).toBeOnTheScreen()
})

test('a buyer who returns is told that the store no longer delivers their order', async () => {
  const {sandbox} = await checkOut([ibuprofen])
  // The store now wants ¥30 for a delivery, more than the ¥19.80 that the goods cost, which leaves
  // pickup as the way to get them.
  await sandbox.setData({shops: {301: {minimumFee: 30_00}}})
  await visitOtherApp(HOUR)
  expect(screen.getByText('配送方式有变化')).toBeOnTheScreen()
  expect(screen.getByText(/^到店自提\s合计有变化\s¥19\.80$/)).toBeOnTheScreen()
})

// A pickup time belongs to the store whose schedule offered it, so it's dropped rather than
// carried over to the next store.
test('a buyer who has chosen a time and then another store is told to choose again', async () => {
  await checkOut([ibuprofen], {}, {also: ['PreorderSwitchShop']})
  await press('到店自提')
  await press('自提时间')
  await press('明天')
  await press('10:00-11:00')
  await press('确定')
  await press('切换门店')
  await press('松果湾药房（梧桐里店）')
  expect(screen.getByText('自提时间有变化')).toBeOnTheScreen()
  expect(screen.getByText('请选择自提时间')).toBeOnTheScreen()
})

// The clock starts at 20:10 with the slot 20:30-21:00. Half an hour away leads to 20:40, within
// the slot, and a full hour to 21:10, after its end.
test.each([
  {time: 'has begun', awayMs: HOUR / 2},
  {time: 'is over', awayMs: HOUR},
])('an order can be placed once its time $time, if the store no longer names any', async ({awayMs}) => {
  const {sandbox, shown} = await checkOut([ibuprofen], {}, {before: setClock('20:10')})
  // With equal start and end the riders have no hours left, so no new earliest time replaces the
  // old one.
  await sandbox.setData({shops: {301: {rapidStartTime: '00:00', rapidEndTime: '00:00'}}})
  await visitOtherApp(awayMs)
  await press('确定')
  await press('提交订单')
  expect(shown().name).toBe('Cashier')
})

test('a store that lacks the goods can’t be chosen, and says why', async () => {
  const {shown} = await checkOut([ibuprofen], {}, {also: ['PreorderSwitchShop']})
  await press('到店自提')
  await press('切换门店')
  await press('松果湾药房（银杏坊店）')
  expect(screen.getByText(/暂时没有全部商品/)).toBeTruthy()
  // The page for choosing a store stays open, so that the buyer can pick another one.
  expect(shown().name).toBe('PreorderSwitchShop')
})

test('the goods of the second store can move to the first', async () => {
  await checkOut([ibuprofen, 205011], {}, {also: ['PreorderSwitchShop']})
  // The second row belongs to the second store's order. After the move a single order remains, and
  // with it a single row.
  await press(screen.getAllByText('切换门店')[1]!)
  await press('松果湾药房（滨江路店）')
  expect(screen.getAllByText('切换门店')).toHaveLength(1)
})

test.each([
  {way: '快速配送', near: 'the address', store: '松果湾药房（滨江路店）'},
  {way: '到店自提', near: 'the buyer', store: '松果湾药房（银杏里店）'},
])('for $way, a buyer who is in another city chooses from stores near $near', async ({way, store}) => {
  await checkOut([ibuprofen], {}, {also: ['PreorderSwitchShop']})
  // Moves the phone but not the delivery address. Riders start from a store near the address,
  // while a buyer who collects goods wants one nearby, so the two lists begin with different
  // stores.
  await moveTo(39.996312, 116.480631)
  await press(way)
  await press('切换门店')
  expect(screen.getAllByText(/^松果湾药房/)[0]).toHaveTextContent(store)
})

const forPoints = {tradeType: 'point', pointsMall: {shopId: 301, merchantId: 31, shopType: 'O2O'}}
const onlyFetched = 101031
const told = {addressChange: true}

// If no store reached the first address, nothing calculated for it can have changed, so the
// request must lack the flag.
test.each([
  {why: 'is reported as a change', sku: ibuprofen, body: expect.objectContaining(told)},
  {
    why: 'is reported as a change in the points mall too',
    sku: onlyFetched,
    input: forPoints,
    body: expect.objectContaining(told),
  },
  {
    why: 'isn’t reported as a change if the first one was out of reach',
    sku: ibuprofen,
    input: {overCoveredArea: true} as const,
    body: expect.not.objectContaining(told),
  },
])('another address $why', async ({sku, input, body}) => {
  const shopSkus = {[onlyFetched]: {pointPrice: {type: 'POINT_TURN_CASH', points: 0, cash: 5_00}}} as const
  // The input is compared by identity, so the stored mark is set only for the case that passes
  // forPoints itself.
  const {sent} = await checkOut([sku], input, {
    stored: input === forPoints ? {integralMall: 'integralMall'} : {},
    before: (sandbox) => sandbox.setData({shopSkus}),
  })
  await press('快速配送')
  await press(/林小满/)
  await press(/林知秋/)
  expect(sent('/api/trade/order/render').at(-1)).toMatchObject({body})
})

/**
 * Both addresses below share receiver and place, so that only their details tell which one an
 * order goes to.
 */
const nearby = {
  receiverName: '林小满',
  receiverPhone: mobiles.shopper,
  location: {lat: DEFAULT_LOCATION.latitude, lon: DEFAULT_LOCATION.longitude},
}
/**
 * Keeps the id of the address that the checkout opens with, whose detail was "3号楼602室". A
 * correction changes the text, not the id.
 */
const corrected = {...nearby, id: 502, detail: '3号楼902室'}
const other = {...nearby, id: 501, detail: '18层前台'}

// The corrected address stands second in the list, so the checkout has to find it by its id and
// can't just take the first. After the deletion the id is gone and the remaining address takes
// over.
test.each([
  {what: 'corrected', addresses: [other, corrected], now: '3号楼902室'},
  {what: 'deleted', addresses: [other], now: '18层前台'},
])(
  'an address that was $what on another phone is shown before the order goes there',
  async ({what, addresses, now}) => {
    const {sandbox, shown} = await checkOut([ibuprofen])
    expect(screen.getByText(/3号楼602室/)).toBeVisible()
    // Changes the data behind the app's back. The page still shows the old address until the first
    // attempt to order finds out.
    await sandbox.setData({users: {90001: {addresses}}})
    await press('提交订单')
    await pass(500)
    expect(screen.getByText('收货地址有变化，请确认后重新提交')).toBeOnTheScreen()
    expect((await sandbox.getPlaced()).orders).toEqual([])
    await press('关闭')
    if (what === 'deleted') await press('确定') // A dialog says so.
    expect(screen.getByText(new RegExp(now))).toBeVisible()
    await press('提交订单')
    expect(shown().name).toBe('Cashier')
    expect((await sandbox.getPlaced()).orders).toMatchObject([{address: {detail: now}}])
  },
)

test('a buyer learns that the order goes to somebody else now, although the list of addresses can’t be loaded', async () => {
  const {sandbox} = await checkOut([ibuprofen])
  await press(screen.getByRole('button', {name: /林小满/}))
  await press(/林知秋/)
  // The address just chosen disappears and another one is left. The checkout must notice this even
  // though the list itself fails to load once.
  await sandbox.setData({users: {90001: {addresses: [corrected]}}})
  await sandbox.trouble('*/address/list', {does: 'fail', times: 1})
  await visitOtherApp()
  expect(screen.getByText('原收货地址已删除，请重新确认')).toBeOnTheScreen()
  await press('确定')
  expect(screen.getByText(/3号楼902室/)).toBeVisible()
})

/**
 * Leaves the address form while its save is still under way and opens a checkout on top of that.
 * The trouble has to be set before the save is pressed, or the answer would come at once.
 */
async function orderWhileSaving(trouble: Trouble) {
  const page = await openPage(
    'CreateAddress',
    {addressId: 502},
    {as: mobiles.shopper, also: ['PreOrder'], over: ['About']},
  )
  await page.sandbox.trouble('*/address/save', trouble)
  await fill('详细地址', '3号楼902室')
  await press('保存')
  await pressBack()
  const orderLineList = [{skuShopRelation: {id: ibuprofen}, tradeQty: 1, orderedQty: 1}]
  await change(() => openCheckout({tradeType: 'o2o', orderLineList}, 'cart'))
  return page
}

test('a checkout shows the address that was still being saved when it opened', async () => {
  await orderWhileSaving({does: 'slow', ms: 3000})
  await pass(3000)
  expect(screen.getByText(/3号楼902室/)).toBeVisible()
})

// After 11 seconds the checkout has given up waiting and shows the old address, but it still holds
// back orders, since the save might yet succeed. After 61 seconds in all, the order goes through.
test('a checkout opens although a change of the address gets no answer, but nothing can be ordered meanwhile', async () => {
  const {sent, shown} = await orderWhileSaving({does: 'hang'})
  await pass(11_000)
  expect(screen.getByText(/3号楼602室/)).toBeVisible()
  await press('提交订单')
  expect(sent('/api/trade/order/create')).toEqual([])
  await pass(50_000)
  await press('提交订单')
  expect(shown().name).toBe('Cashier')
})

test('a wrong phone number is reported when the buyer leaves the field', async () => {
  await checkOut([ibuprofen])
  await press('到店自提')
  await fill('请输入手机号', '123')
  // Typing alone reports nothing; the message appears once the field loses focus.
  fireEvent(screen.getByDisplayValue('123'), 'blur')
  await settle()
  expect(screen.getByText('请输入正确的手机号')).toBeTruthy()
})

// The second paste boils down to the number that is already stored, so the state doesn't change.
// The field must replace the raw text all the same.
test('a phone number that is pasted twice loses its blanks and country code, on the screen and for the store', async () => {
  const {sent} = await checkOut([ibuprofen])
  await press('到店自提')
  for (let time = 0; time < 2; time++) {
    await fill('请输入手机号', '+86 138 1234 5678')
    expect(screen.getByDisplayValue('13812345678')).toBeVisible()
  }
  await press('提交订单')
  expect(sent('/api/trade/order/create')).toMatchObject([{body: {pickupPhone: '13812345678'}}])
})

test('a typed phone number stays when the language changes', async () => {
  await checkOut([ibuprofen])
  await press('到店自提')
  await fill('请输入手机号', '13812345678')
  await change(() => changeLanguage('en-US'))
  expect(screen.getByDisplayValue('13812345678')).toBeVisible()
})

// The cart takes the place of the page instead of lying on top of it, so going back doesn't lead
// to the empty choice again.
test('the choice of a store without a checkout leads to the cart', async () => {
  const {stack} = await openPage('PreorderSwitchShop', {shopId: 301}, {as: mobiles.shopper, over: ['About']})
  expect(stack()).toEqual(['Main', 'About', 'Cart'])
})
