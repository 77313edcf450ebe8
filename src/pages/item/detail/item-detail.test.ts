/*
 * Covers an item's page from link to order: links that lead nowhere, items that can't be bought
 * again, refreshing, retrying, missing prices, and the race between the phone's position and the
 * buyer's address. The tests drive the whole page against a sandbox backend and check both what is
 * on screen and which requests were sent. Those about positions depend on simulated time, so the
 * order and length of their `pass` calls matter.
 */
import {screen} from '@testing-library/react-native'
import {links} from '@/platform/links'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {androidPhone, moveTo, phoneIn} from '@/testing/phone'
import {textsOnScreen} from '@/testing/texts'

const monitor = {shopId: 301, shopItemId: 10701}
const STATIC = '*/shopItem/static'
const DYNAMIC = '*/shopItem/dynamic'
/**
 * Whether this button is there serves as the sign that the item has loaded and is for sale.
 */
const buyNow = () => screen.queryByText('立即购买')

// An unknown id can be recognised only by the backend, so it costs one request. The other two
// links give no usable query and must cost none.
test.each([
  {why: 'an unknown id', params: {shopId: 301, shopItemId: 99999999}, asks: 1, text: '商品加载失败'},
  {why: 'an id that is no number', params: {shopId: 'abc', shopItemId: '10701'}, asks: 0, text: /已经找不到了/},
  {why: 'a mini program’s code', params: {scene: 'a1'}, asks: 0, text: /已经找不到了/},
])('a link with $why shows that there is no such item', async ({params, asks, text}) => {
  const {sent} = await openPage('ItemDetail', params as object)
  expect(screen.getByText(text)).toBeVisible()
  expect(sent(STATIC)).toHaveLength(asks)
})

// Only a paid order or an after-sale request on its own takes the button away. An order code must
// match in full, as "paid" doesn't stand for "paid1", and the unpaid order A2 keeps the item for
// sale even beside a request.
test.each([
  {why: 'a paid order', params: {orderCode: 'paid1'}, isSold: false},
  {why: 'an unpaid order', params: {orderCode: 'A2', reverseTradeOrderCode: 'R1'}, isSold: true},
  {why: 'a link with a part of its code', params: {orderCode: 'paid'}, isSold: true},
  {why: 'an after-sale request', params: {reverseTradeOrderCode: 'R1'}, isSold: false},
  {why: 'elsewhere', params: {}, isSold: true},
])('an item opened from $why can be bought: $isSold', async ({params, isSold}) => {
  await openPage(
    'ItemDetail',
    {...monitor, ...params},
    {
      as: mobiles.shopper,
      before: (sandbox) =>
        sandbox.setData({
          orders: {700700: {code: 'paid1'}, 700100: {code: 'A2'}}, // Order 700100 is unpaid.
          afterSales: {712000: {code: 'R1'}},
        }),
    },
  )
  expect(!!buyNow()).toBe(isSold)
})

test('coming back loads the current price, and another place loads the whole item again', async () => {
  const {sandbox, sent} = await openPage('ItemDetail', monitor)
  await change(() => NavigationService.push('About'))
  // The price changes while another page lies on top, so only a new request can bring it to the
  // screen. 19900 is shown as ¥199.00.
  await sandbox.setData({shopSkus: {107011: {price: 19900}}})
  await change(NavigationService.goBack)
  expect(screen.getByText('¥199.00')).toBeVisible()
  // Coming back repeats the dynamic request but not the static one.
  expect([sent(STATIC).length, sent(DYNAMIC).length]).toEqual([1, 2])

  // Moving asks for the static part a second time, now with the new position in the body.
  await moveTo(39.9, 116.4)
  expect(sent(STATIC).map(({body}) => body)).toEqual([
    expect.anything(),
    expect.objectContaining({geoLocation: {lat: 39.9, lon: 116.4}}),
  ])
})

test('an item whose first request has failed loads after a press on retry', async () => {
  // Only the first dynamic request fails, so the retry gets an answer.
  const before: Options['before'] = (sandbox) => sandbox.trouble(DYNAMIC, {does: 'offline', times: 1})
  await openPage('ItemDetail', monitor, {before})
  expect(buyNow()).toBeNull()
  await press('重试')
  expect(buyNow()).toBeVisible()
})

/**
 * A promotion that has begun and has no end, but whose price is unknown.
 */
const unpriced = {id: 1, playStartTime: 1, playEndTime: null, payAmount: null}

// A missing price must not be treated as 0, nor missing stock as sold out. Each kind of promotion
// has its own button text, so `buy` also shows that the promotion was recognised.
test.each([
  {why: 'of its SKU', data: {}, buy: '立即购买'},
  {why: 'of its flash sale', data: {hitPromotions: [{...unpriced, playType: 'SECKILL'}]}, buy: '立即购买'},
  {why: 'of its group purchase', data: {hitPromotions: [{...unpriced, playType: 'GROUP_PURCHASING'}]}, buy: /开团购买/},
  {why: 'of its presale', data: {hitPromotions: [{...unpriced, playType: 'PRESELL'}]}, buy: '全款预订'},
])('an item is neither free nor sold out if the backend tells nothing $why', async ({data, buy}) => {
  const {shown} = await openPage('ItemDetail', monitor, {
    as: mobiles.shopper,
    before: ({trouble}) => trouble(DYNAMIC, {does: 'answer', data}),
  })
  expect(textsOnScreen()).toContain('有货')
  expect(textsOnScreen()).not.toMatch(/¥0|NaN/)
  // The page's button opens the SKU sheet, whose amounts are checked too. The second press goes on
  // to the order.
  await press(buy)
  expect(textsOnScreen()).not.toMatch(/¥0|NaN|Infinity/)
  await press(buy)
  expect(shown().name).toBe('PreOrder')
})

test('another item opens above the first one', async () => {
  const {stack} = await openPage('ItemDetail', monitor)
  // `navigate` with other parameters must add a page here instead of changing the one that is
  // open.
  await change(() => NavigationService.navigate('ItemDetail', {shopId: 301, shopItemId: 99999999}))
  expect(stack()).toEqual(['Main', 'ItemDetail', 'ItemDetail'])
  expect(screen.getByText('商品加载失败')).toBeVisible()
})

test('on Android, an item whose link starts the app loads without waiting for the position', async () => {
  androidPhone()
  // The spy makes the app believe that it was started by this link. It changes the shared `links`
  // object, so it is put back below.
  const getFirst = jest.spyOn(links, 'getFirst').mockResolvedValue('https://mall.example.com/items/301/10701')
  const {stack} = await openPage('About', undefined, {also: ['Home', 'ItemDetail']})
  getFirst.mockRestore()
  await change(NavigationService.goBack)
  expect(stack()).toEqual(['Main', 'ItemDetail'])
  expect(buyNow()).toBeVisible()
})

/** The SKU sheet's button comes after the page's button of the same name. */
const pressInSheet = () => press(screen.getAllByRole('button', {name: '立即购买'}).at(-1)!)
/**
 * What the SKU sheet has handed over to the order, or undefined as long as nothing has been
 * ordered.
 */
const getPurchase = () => getCommonData().preOrderCommonData?.redirectParams

test('while the phone is being located, the item shows for the buyer’s address, which then stays', async () => {
  // The position takes ten seconds to arrive, far longer than the page waits for it.
  phoneIn('北京市', 10_000)
  await openPage('ItemDetail', monitor, {as: mobiles.shopper})
  expect(buyNow()).toBeNull()
  // After two seconds the item is there, loaded for the buyer's saved address.
  await pass(2000)
  expect(screen.getByText(/梧桐里小区/)).toBeVisible()
  await press('立即购买')
  // Now the position arrives while the sheet is open. It is stored as the changed position, but
  // the purchase must keep address 502 and must not count as out of reach.
  await pass(10_000)
  expect(getCommonData().changedPosition.addressComponent?.city).toBe('北京市')
  await pressInSheet()
  expect(getPurchase()).toMatchObject({locationList: {id: 502}})
  expect(getPurchase()).not.toHaveProperty('overCoveredArea')
})

test('a buyer without an address reads that their place is out of reach before the order becomes a pick-up', async () => {
  phoneIn('北京市', 10_000)
  // Without a saved address nothing outranks the position, so its late arrival changes the place
  // of delivery.
  const before: Options['before'] = ({setData}) => setData({users: {90001: {addresses: []}}})
  await openPage('ItemDetail', monitor, {as: mobiles.shopper, before})
  await pass(2000)
  await press('立即购买')
  await pass(10_000)
  // The first press only shows that the place can't be reached and must hand over no order. The
  // second one, half a second later, orders with `overCoveredArea` set.
  await pressInSheet()
  expect(screen.getByText('无法配送到当前地址')).toBeOnTheScreen()
  expect(getPurchase()).toBeUndefined()
  await pass(500)
  await pressInSheet()
  expect(getPurchase()).toMatchObject({overCoveredArea: true})
})
