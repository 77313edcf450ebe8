/*
 * Drives a store's page through its cart, from the list stored on the phone to the order data that
 * the checkout receives. A test usually fills the storage with `stored` and `line`, shapes the
 * sandbox backend in `before`, opens the page with `openGoods`, and then reads the bar or
 * `preOrderCommonData`. What `before` sets is there for the first load; a later change shows only
 * once the page asks again, for example after `leaveAndReturn`. Stored prices are in yuan, but the
 * minimum fees and SKU prices given to `setData` are in cents.
 */
import {screen, within} from '@testing-library/react-native'
import {getPurchaseList, updatePurchaseList} from '@/components/product/purchase-list/stored-list'
import {storage} from '@/platform/storage'
import {getCommonData} from '@/services/common-data'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, fill, leaveAndReturn, mobiles, openPage, pass, press, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {moveTo} from '@/testing/phone'
import {textsOnScreen} from '@/testing/texts'

/**
 * The key ends in the user id, 90001, the same one that the tests pass to `getPurchaseList` and
 * `updatePurchaseList`.
 */
const LIST = 'hasAddedShoppingList_90001'

/**
 * `options` comes last, so a test can replace the shopper; `as: undefined` opens the page for a
 * guest.
 */
const openGoods = (options: Options, shopId = 301) =>
  openPage('ShopHome', {shopId, selectKey: 'item'}, {as: mobiles.shopper, ...options})

const stored = (...lines: object[]) => ({[LIST]: JSON.stringify(lines)})
/**
 * `skuQty` is unknown so that a test can store a broken quantity. `more` comes last and can
 * replace any field, even the store. Both prices are equal by default, so no former price appears
 * unless a test asks for one.
 */
const line = (shopItemId: number, skuQty: unknown, salePrc = 10, more = {}) => ({
  shopId: 301,
  shopItemId,
  skuQty,
  salePrc,
  discountPrice: salePrc,
  qualityLimitFlag: 'GREEN',
  ...more,
})

/** The phone then only knows what it has stored. */
const withoutPrices: Options['before'] = ({trouble}) => trouble('*/shopItem/dynamic', {does: 'offline'})

const bar = () => screen.getByTestId('bottom-bar')
/**
 * The button's text changes with the cart, so it is found by its place, as the last one in the
 * bar.
 */
const checkOut = () => within(bar()).getAllByRole('button').at(-1)!

test('the checkout opens from the smallest order on, with the lines of this store only', async () => {
  const {shown, sent} = await openGoods({
    before: (sandbox) => sandbox.setData({shops: {301: {minimumFee: 5000}}}),
    stored: stored(line(101011, 1), line(201011, 5, 99, {shopId: 302}), line(103011, 0), line(102011, 1)),
  })
  // The minimum of 5000 cents is 50 yuan, and one piece each of the two goods costs 41.40, so 8.60
  // is missing. The line of store 302 and the line with quantity 0 add nothing.
  expect(checkOut()).toHaveTextContent('差¥8.60起送')
  expect(checkOut()).toBeDisabled()
  const region = {provinceId: 310000, cityId: 310100, regionId: 310101}
  // For arrays, `toMatchObject` also compares the length, so this proves that the other store's
  // goods and the empty line weren't asked about.
  expect(sent('*/shopItem/dynamic')).toMatchObject([
    {body: {shopSkuId: 101011, ...region}},
    {body: {shopSkuId: 102011, ...region}},
  ])
  expect(screen.getByText('预估配送费用 ¥5.00')).toBeOnTheScreen()

  // A second piece for 22.80 brings the sum to 64.20, which is above the minimum.
  await press(screen.getAllByLabelText(/^加入购物车/)[0])
  expect(within(bar()).getByTestId('badge-text')).toHaveTextContent('3')

  await press(checkOut())
  expect(shown()).toMatchObject({name: 'PreOrder', params: {from: 'cart'}})
  const {redirectParams} = getCommonData().preOrderCommonData!
  expect(redirectParams).toMatchObject({
    tradeType: 'O2O',
    orderSource: 'CART_NORMAL',
    distributeMode: [],
    locationList: {districtList: [{id: 310000}, {id: 310100}, {id: 310101}]},
  })
  expect(redirectParams!.orderLineList).toMatchObject([
    {sku: {id: 101011}, skuShopRelation: {id: 101011}, shop: {id: 301}, tradeQty: 2, orderedQty: 2},
    {sku: {id: 102011}, tradeQty: 1},
  ])
})

// Each line is stored with a price of 10, so five pieces would make 50 if the backend's price were
// ignored. The flash sale makes 5 × 5.94 = 29.70, and the members' price 5 × 79.20 = 396 instead
// of 5 × 88 = 440.
test.each([
  {what: 'a flash sale', skuId: 111011, total: '¥29.70'},
  {what: 'a price for members', skuId: 105051, total: '¥440.00'},
  {what: 'a price for members, whom it is for', skuId: 105051, isPaid: true, total: '¥396.00'},
  {what: 'a price for groups', skuId: 106011, total: '¥245.00'},
  {what: 'a presale', skuId: 107061, total: '¥9,495.00'},
])('with $what, goods from before cost what the checkout will ask', async ({skuId, isPaid = false, total}) => {
  await openGoods({
    also: ['PreOrder'],
    before: ({setData}) => setData({users: {90001: {member: {isPaid}}}}),
    stored: stored(line(skuId, 5)),
  })
  expect(textsOnScreen()).toContain(`联系商家 | ${total}`)
  // The checkout works out its subtotal from the order, so the same total must appear there as in
  // the bar.
  await press(checkOut())
  expect(textsOnScreen()).toContain(`小计 | ${total}`)
})

// Five pieces at 22.80 make 114.00. The members' 0 is ignored, so the checkout opens. The flash
// sale's 0 counts: the total is 0.00 beside a former 114.00, and the order is too small to be
// delivered.
test.each([
  {what: 'a members’ price of 0 is none', playType: 'MEMBERBENEFITS', shows: /¥114\.00.*去结算$/},
  {what: 'a flash sale can give goods away', playType: 'SECKILL', shows: /¥0\.00¥114\.00.*起送$/},
])('$what', async ({playType, shows}) => {
  const data = {salePrc: 22.8, hitPromotions: [{id: 1, playType, payAmount: 0}]}
  await openGoods({
    before: ({trouble}) => trouble('*/shopItem/dynamic', {does: 'answer', data}),
    stored: stored(line(101011, 5)),
  })
  expect(bar()).toHaveTextContent(shows)
})

test('a store whose id comes as a text has its cart, and orders from the same shop', async () => {
  // The id is a text in the shop's answer and in one stored line, and a number in the other. Both
  // lines must count, and the order must carry the number for both.
  const data = {id: '301', shopType: 'O2O'}
  await openGoods({
    before: ({trouble}) => trouble('*/shop/shop/query', {does: 'answer', data}),
    stored: stored(line(101011, 1), line(102011, 1, 10, {shopId: '301'})),
  })
  expect(within(bar()).getByTestId('badge-text')).toHaveTextContent('2')
  await press(checkOut())
  const ordered = getCommonData().preOrderCommonData?.redirectParams?.orderLineList
  expect(ordered).toMatchObject([{shop: {id: 301}}, {shop: {id: 301}}])
})

test('a new product asks only for its own price, and a return to the page asks for all', async () => {
  const {sent} = await openGoods({stored: stored(line(102011, 1))})
  const asked = () => sent('*/shopItem/dynamic').map(({body}) => (body as {shopSkuId: number}).shopSkuId)
  await press(screen.getAllByLabelText(/^加入购物车/)[0])
  expect(asked()).toEqual([102011, 101011])
  // Another page of the same store has put something into the cart meanwhile.
  await leaveAndReturn(() => updatePurchaseList(90001, {shopId: 301, shopItemId: 103011, skuQty: 1}))
  // `asked` lists all requests since the page opened: the stored line, then only the added one,
  // and after the return all three, with the one that was stored meanwhile.
  expect(asked()).toEqual([102011, 101011, 102011, 101011, 103011])
})

test('once a sale has ended, “+” on the card with the new price corrects the whole total', async () => {
  const {sandbox} = await openGoods({stored: stored(line(111011, 5, 5.94))})
  await sandbox.setData({campaigns: {801: {endAt: Date.now() - 1}}})
  await press('器械护理')
  await press('口罩消毒')
  expect(bar()).toHaveTextContent(/¥29\.70/)
  // One more piece makes 6 × 9.90 = 59.40. If only the new piece had the new price, the bar would
  // show 29.70 + 9.90 = 39.60.
  await press(/^加入购物车：碘伏消毒棉棒/)
  expect(bar()).toHaveTextContent(/¥59\.40/)
})

test.each([
  {what: 'a lost answer', trouble: {does: 'offline'} as const},
  {what: 'an answer without a price', trouble: {does: 'answer', data: null} as const},
])('$what brings no old price back', async ({trouble}) => {
  const {sandbox} = await openGoods({
    before: ({setData}) => setData({campaigns: {801: {endAt: Date.now() - 1}}}),
    stored: stored(line(111011, 5, 5.94)),
  })
  // The stored 5.94 is from the sale that has ended. The first answer corrects it to 9.90, so five
  // pieces make 49.50, and a later answer without a price must not undo that.
  expect(bar()).toHaveTextContent(/¥49\.50/)
  await leaveAndReturn(() => sandbox.trouble('*/shopItem/dynamic', trouble))
  expect(bar()).toHaveTextContent(/¥49\.50/)
  // The trouble goes on, so no answer can bring the price of the added goods. The total still
  // grows by their 22.80, from 49.50 to 72.30.
  await press(/^加入购物车：布洛芬缓释胶囊/)
  expect(bar()).toHaveTextContent(/¥72\.30/)
})

test('“−” at goods that groups buy cheaper brings no group’s price, even if the next answer gets lost', async () => {
  const {sandbox} = await openGoods({stored: stored(line(106011, 5))})
  await press('营养滋补')
  await sandbox.trouble('*/shopItem/dynamic', {does: 'offline'})
  await press(/^减少 头茬枸杞/)
  await pass(1000)
  // Four pieces at the usual 49 make 196. The request after “−” fails, so the total has to rest on
  // the price known before.
  expect(bar()).toHaveTextContent(/联系商家¥196\.00/)
})

test('what has sold out leaves the cart, as soon as the shopper opens the store or returns to it', async () => {
  const {sandbox, shown} = await openGoods({
    before: (session) => session.setData({shopSkus: {101011: {stock: 0}}}),
    stored: stored(line(101011, 9), line(102011, 2), line(103011, 1)),
  })
  const count = () => within(bar()).getByTestId('badge-text')
  // The nine sold-out pieces are gone, which leaves 2 + 1.
  expect(count()).toHaveTextContent('3')
  expect(screen.getByText(/^已售罄，已从购物车移除：布洛芬缓释胶囊/)).toBeOnTheScreen()

  await leaveAndReturn(() => sandbox.setData({shopSkus: {103011: {stock: 0}}}))
  expect(count()).toHaveTextContent('2')
  await press(checkOut())
  expect(shown().name).toBe('PreOrder')
  expect(getCommonData().preOrderCommonData?.redirectParams?.orderLineList).toMatchObject([{sku: {id: 102011}}])
})

test('what the backend has deleted leaves the cart', async () => {
  // Deleted goods have no answer that could name them, so the message takes the name from the
  // stored line.
  await openGoods({stored: stored(line(1, 1, 10, {skuName: '止咳糖浆'}), line(102011, 2))})
  expect(within(bar()).getByTestId('badge-text')).toHaveTextContent('2')
  expect(screen.getByText('已售罄，已从购物车移除：止咳糖浆')).toBeOnTheScreen()
})

// Only the code `data.not.found` means that goods are gone. Other refusals say nothing about the
// stock, so they must not empty the cart.
test.each([
  {code: 'system.busy', status: 400},
  {code: 'system.error', status: 500},
])('goods stay in the cart after the refusal $code', async (refusal) => {
  await openGoods({
    before: ({trouble}) => trouble('*/shopItem/dynamic', {does: 'fail', ...refusal}),
    stored: stored(line(101011, 1), line(102011, 2)),
  })
  expect(within(bar()).getByTestId('badge-text')).toHaveTextContent('3')
})

test.each([
  {after: 'a while in another app', renew: () => visitOtherApp(6 * 60_000)},
  {after: 'a return to the page', renew: () => leaveAndReturn()},
  {after: 'a new place', renew: () => moveTo(31.3, 121.5)},
])('a lost answer about one product doesn’t keep the others’ old prices after $after', async ({renew}) => {
  const {sandbox} = await openGoods({
    before: ({trouble}) => trouble('*/shopItem/dynamic', {does: 'offline', times: 1}),
    stored: stored(line(101011, 1, 22.8), line(102011, 1, 10)),
  })
  // The new price is 900 yuan, and 22.80 + 900 = 922.80. If only the line with the lost answer
  // were asked again, the other would keep its old price and the total would be wrong.
  await sandbox.setData({shopSkus: {102011: {price: 90000}}})
  await renew()
  expect(bar()).toHaveTextContent(/¥922\.80/)
})

test.each([
  {what: 'empty', data: null},
  {what: 'about other things', data: {skuName: '布洛芬缓释胶囊', shipAmt: 5}},
])('an answer about the stock that is $what empties no cart', async ({data}) => {
  // Goods count as sold out only if `purchaseLimit` is exactly 0, so an answer without that field
  // must leave the cart as it is.
  const {sandbox} = await openGoods({stored: stored(line(101011, 2), line(102011, 1))})
  await leaveAndReturn(() => sandbox.trouble('*/shopItem/dynamic', {does: 'answer', data}))
  expect(within(bar()).getByTestId('badge-text')).toHaveTextContent('3')
  expect(screen.queryByText(/已售罄/)).toBeNull()
})

test('the message names what has left the cart, even if the answer about its stock doesn’t', async () => {
  const {sandbox} = await openGoods({})
  await press(screen.getAllByLabelText(/^加入购物车/)[0])
  // This answer has neither a name nor a word about the delivery area. The goods still leave,
  // under the name that was stored when they were added.
  await leaveAndReturn(() => sandbox.trouble('*/shopItem/dynamic', {does: 'answer', data: {purchaseLimit: 0}}))
  expect(checkOut()).toHaveTextContent('¥20起送')
  expect(screen.getByText('已售罄，已从购物车移除：布洛芬缓释胶囊 0.3g×24粒')).toBeOnTheScreen()
})

test('goods leave the cart that is on the screen as soon as their order is found', async () => {
  const {sandbox, shown} = await openGoods({also: ['PreOrder'], stored: stored(line(101011, 2), line(102011, 1))})
  await press(checkOut())
  await pass(500)
  // The backend places the order, but its answer gets lost and the queries about it fail, so the
  // phone can't tell yet whether the order exists.
  await sandbox.trouble('*/order/create', {does: 'lose-answer', times: 1})
  await sandbox.trouble('*/query/for-pay', {does: 'offline'})
  await press('提交订单')
  await pass(500)
  await press('查看订单')
  await change(NavigationService.goBack)
  expect(shown().name).toBe('ShopHome')
  // While the order is uncertain, the goods stay: taking them out now would lose them if it had
  // failed.
  expect(within(bar()).getByTestId('badge-text')).toHaveTextContent('3')
  expect(screen.getAllByLabelText(/^数量/)[0]).toBeOnTheScreen()

  await sandbox.endTrouble()
  await pass(5000)
  await press('关闭')
  // Once the queries work again, the order is found, and both the bar and the quantity fields must
  // follow without a new visit to the page.
  expect(checkOut()).toHaveTextContent('¥20起送')
  expect(screen.queryByLabelText(/^数量/)).toBeNull()
})

test('a total is crossed out only if it was higher', async () => {
  await openGoods({before: withoutPrices, stored: stored(line(1, 1, 10, {discountPrice: 8}))})
  expect(bar()).toHaveTextContent(/¥8\.00¥10\.00/)
  // Here the shopper pays 12, more than the usual 10, so there is no higher price to cross out.
  await openGoods({before: withoutPrices, stored: stored(line(1, 1, 10, {discountPrice: 12}))})
  expect(bar()).not.toHaveTextContent(/¥10\.00/)
})

test('goods without a known price can be ordered, and have no total', async () => {
  const lines = stored(line(1, 1, 10), line(2, 1, 10, {discountPrice: null, salePrc: null}))
  await openGoods({before: withoutPrices, stored: lines})
  // One unknown price makes the whole total unknown: the bar shows a dash, not the 10 of the other
  // line. The missing amount can't be worked out either, so the checkout stays open.
  expect(bar()).toHaveTextContent(/联系商家-预估/)
  expect(checkOut()).toBeEnabled()
})

test('a quantity that was just typed is ordered, even if it is still being checked', async () => {
  const {sandbox, shown} = await openGoods({stored: stored(line(101011, 5))})
  await sandbox.trouble('*/queryQualityLimit', {does: 'slow', ms: 1000})
  await fill(/^数量/, '9')
  await press(checkOut())
  // The check takes a second, and the checkout waits for it; otherwise the order would go out with
  // the old quantity of 5.
  expect(shown().name).toBe('ShopHome')
  await pass(1000)
  expect(shown().name).toBe('PreOrder')
  expect(getCommonData().preOrderCommonData?.redirectParams?.orderLineList).toMatchObject([{tradeQty: 9}])
})

// One piece of 103011 costs 21.50, and with five pieces at 22.80 the total is 135.50.
test.each([
  {what: 'ordered all goods', left: [], shows: /^购物车联系商家¥0\.00.*¥20起送$/},
  {what: 'ordered some of the goods', left: [line(103011, 1)], shows: /^购物车1联系商家¥21\.50.*去结算$/},
  {what: 'changed a quantity', left: [line(101011, 5), line(103011, 1)], shows: /^购物车6联系商家¥135\.50.*去结算$/},
])('if another tab of the browser has $what, the buyer reads so, and then orders what is left', async (other) => {
  const {shown} = await openGoods({stored: stored(line(101011, 2), line(103011, 1))})
  // Writing to the storage directly goes past the page, as another tab would, so the page can
  // notice the change only when it reads the list again at the checkout.
  await storage.set(LIST, JSON.stringify(other.left))
  await press(checkOut())
  expect(screen.getByText('页面已更新，请核对后再操作')).toBeOnTheScreen()
  expect(shown().name).toBe('ShopHome')
  expect(bar()).toHaveTextContent(other.shows)
  const quantities = other.left.map(({skuQty}) => skuQty)
  expect(screen.queryAllByLabelText(/^数量/).map(({props}) => Number(props.value))).toEqual(quantities)
  if (!quantities.length) return
  await pass(500)
  await press(checkOut())
  const ordered = getCommonData().preOrderCommonData?.redirectParams?.orderLineList
  expect(ordered?.map(({tradeQty}) => tradeQty)).toEqual(quantities)
})

test('if another tab orders the goods of an open checkout, they are ordered again only on purpose', async () => {
  const {sandbox, shown} = await openGoods({also: ['PreOrder'], stored: stored(line(101011, 2))})
  await press(checkOut())
  await pass(500)
  await storage.remove(LIST)
  await press('提交订单')
  await press('取消')
  // Cancelling the question must leave nothing placed.
  expect((await sandbox.getPlaced()).contracts).toEqual([])
  await getPurchaseList(90001) // The buyer looks at the store's cart, and returns by the browser's forward button.
  await sandbox.trouble('*/order/create', {does: 'offline', times: 1})
  await press('提交订单')
  await press('仍要提交')
  await pass(500)
  await press('重新确认') // The second try asks nothing more.
  expect(shown().name).toBe('Cashier')
  // Of the two tries, the first never got through, so exactly one order may exist.
  expect((await sandbox.getPlaced()).contracts).toHaveLength(1)
})

test('after a quantity that couldn’t be checked, the buyer sees the old one before they can order it', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const {sandbox, shown} = await openGoods({stored: stored(line(101011, 5))})
  await sandbox.trouble('*/queryQualityLimit', {does: 'offline', times: 1})
  await fill(/^数量/, '9')
  await pass(2000)
  // The first press only reports that the quantity has gone back to 5. It takes a second press,
  // with the old quantity in view, to order it.
  await press(checkOut())
  expect(shown().name).toBe('ShopHome')
  expect(screen.getByText(/请核对购物车/)).toBeOnTheScreen()
  await pass(500)
  await press(checkOut())
  expect(getCommonData().preOrderCommonData?.redirectParams?.orderLineList).toMatchObject([{tradeQty: 5}])
})

test('a user who has left isn’t told about a purchase limit', async () => {
  const {sandbox} = await openGoods({
    before: ({setData}) => setData({products: {101: {quota: 5}}}),
    stored: stored(line(101011, 5)),
  })
  await sandbox.trouble('*/queryQualityLimit', {does: 'slow', ms: 1000})
  await fill(/^数量/, '9')
  await pass(500)
  // The shopper leaves while the check is under way. Its answer, that 9 is above the quota of 5,
  // arrives on another page and must stay silent there.
  await change(() => NavigationService.navigate('Cart'))
  await pass(2000)
  expect(screen.queryByText(/限购/)).toBeNull()
})

test('an order that has become too small for a delivery isn’t placed', async () => {
  const {shown} = await openGoods({
    before: (sandbox) => sandbox.setData({shops: {301: {minimumFee: 3000}}}),
    stored: stored(line(101011, 5)),
  })
  // Five pieces make 114 and pass the minimum of 30, but a single one for 22.80 doesn't. The press
  // must go by the new quantity, not by the button's state from before.
  await fill(/^数量/, '1')
  await press(checkOut())
  expect(shown().name).toBe('ShopHome')
  expect(checkOut()).toHaveTextContent(/^差/)
})

test.each([
  {how: 'by parcel', shop: {shopType: 'B2C'}, input: {tradeType: 'B2C', storeIds: []}},
  {how: 'by parcel', shop: {shopType: 'BBC'}, input: {tradeType: 'B2C', storeIds: []}},
  {how: 'from abroad', shop: {shopType: 'O2O', tradeType: 'CROSS-BORDER'}, input: {tradeType: 'cbe', storeIds: []}},
] as const)('goods of the shop $shop are ordered $how', async ({shop, input}) => {
  await openGoods(
    {
      before: async (sandbox) => {
        await sandbox.setData({shops: {303: shop}})
        // SKU 1 is unknown to the sandbox. Without this step, the backend would report it as
        // deleted and the line would leave the cart.
        await withoutPrices(sandbox)
      },
      stored: stored(line(1, 1, 10, {shopId: 303})),
    },
    303,
  )
  await press(checkOut())
  expect(getCommonData().preOrderCommonData).toMatchObject({redirectParams: input})
})

test('sums have no rounding errors: 8.7, 8.1 and 13.2 reach a smallest order of 30', async () => {
  await openGoods({
    before: async (sandbox) => {
      await sandbox.setData({shops: {301: {minimumFee: 3000}}})
      await withoutPrices(sandbox)
    },
    stored: stored(line(1, 1, 8.7), line(2, 1, 8.1), line(3, 1, 13.2)),
  })
  // Added as plain numbers, 8.7 + 8.1 + 13.2 gives 29.999999999999996, and the button would stay
  // disabled for an amount too small to see.
  expect(checkOut()).toHaveTextContent('去结算')
  expect(checkOut()).toBeEnabled()
})

test('the checkout doesn’t open if a line has reached its purchase limit, and the message names the goods', async () => {
  const {shown} = await openGoods({
    before: withoutPrices,
    stored: stored(
      line(1, 9),
      line(2, 1, 10, {qualityLimitFlag: 'LIMIT_REACHED:每人限购2件。', skuName: '止咳糖浆'}),
      line(3, 1, 10, {qualityLimitFlag: 'YELLOW'}),
    ),
  })
  await press(checkOut())
  // The message is the part of the flag after the colon, and the name below it shows which line
  // has reached its limit.
  expect(screen.getByText('每人限购2件。')).toBeOnTheScreen()
  expect(screen.getByText('止咳糖浆')).toBeOnTheScreen()
  expect(shown().name).toBe('ShopHome')
  // A refused checkout must not leave order data behind either.
  expect(getCommonData().preOrderCommonData).toBeUndefined()
})

test.each([
  {why: 'broken', text: '[{"shopId":301'},
  {why: 'of another kind', text: '{"a":1}'},
  {why: 'of odd lines', text: JSON.stringify([null, 5, line(1, '二'), line(2, -1), {...line(3, 0)}])},
])('the cart is empty when the stored list is $why', async ({text}) => {
  // The last case holds a null, a bare number, a quantity in words, a negative one and a 0. None
  // of them may become a line or break the page.
  await openGoods({stored: {[LIST]: text}})
  expect(checkOut()).toHaveTextContent('¥20起送')
})

test('“−” lowers a quantity that is still more than the shopper may buy', async () => {
  await openGoods({
    before: ({setData}) => setData({products: {101: {quota: 2}}}),
    stored: stored(line(101011, 5)),
  })
  await press(/^减少 布洛芬/)
  await pass(1000)
  // Four is still above the quota of 2, but a step down must be accepted without a message, or the
  // shopper could never get below the limit.
  expect(within(bar()).getByTestId('badge-text')).toHaveTextContent('4')
  expect(screen.queryByText(/限购2件/)).toBeNull()
})

test('a medicine that has come to need a prescription can still be taken out', async () => {
  await openGoods({
    before: ({setData}) => setData({products: {101: {medicineType: '4'}}}),
    stored: stored(line(101011, 1)),
  })
  // The card no longer offers “+”, but “−” has to stay for what is already in the cart.
  expect(screen.queryByLabelText(/^加入购物车：布洛芬/)).toBeNull()
  await press(/^减少 布洛芬/)
  await pass(1000)
  expect(checkOut()).toHaveTextContent('¥20起送')
})

test('a pack can be taken out once the card shows another one', async () => {
  const {sandbox} = await openGoods({before: ({setData}) => setData({shopSkus: {101011: {stock: 0}}})})
  await press('加入购物车：布洛芬缓释胶囊 0.3g×48粒')
  // The 24-capsule pack is back in stock, and switching the category and back makes the card show
  // it instead of the 48-capsule one.
  await sandbox.setData({shopSkus: {101011: {stock: 9}}})
  await press('器械护理')
  await press('家庭药箱')
  await press('加入购物车：布洛芬缓释胶囊 0.3g×24粒')
  expect(within(bar()).getByTestId('badge-text')).toHaveTextContent('2')
  // The larger pack has lost its “+” but must keep its “−”, since the cart still holds one. After
  // that press, only 101011 is ordered.
  expect(screen.queryByLabelText('加入购物车：布洛芬缓释胶囊 0.3g×48粒')).toBeNull()
  await press('减少 布洛芬缓释胶囊 0.3g×48粒')
  await pass(1000)
  await press(checkOut())
  expect(getCommonData().preOrderCommonData?.redirectParams?.orderLineList).toMatchObject([{sku: {id: 101011}}])
})

test('in the points mall a store sells for points only, and has no cart', async () => {
  // The stored line would fill the cart of an ordinary store, so the missing bar is due to the
  // points mall alone.
  await openGoods({stored: {...stored(line(101011, 9)), integralMall: 'integralMall'}})
  await press('全部商品')
  expect(screen.getAllByText('积分')[0]).toBeOnTheScreen()
  expect(screen.queryByLabelText(/^加入购物车/)).toBeNull()
  expect(screen.queryByTestId('bottom-bar')).toBeNull()
})

test('a guest doesn’t see the last user’s cart', async () => {
  // The list of user 90001 is still on the phone, but without a login it must not be read: the bar
  // shows the text for an empty cart.
  await openGoods({as: undefined, stored: stored(line(1, 9))})
  expect(checkOut()).toHaveTextContent('¥20起送')
})

test('an item that a guest adds is in the cart after the login, together with the user’s own', async () => {
  const {sandbox, shown} = await openGoods({as: undefined, stored: stored(line(101011, 1))})
  await press(screen.getAllByLabelText(/^加入购物车/)[0])
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  await change(finishLogin)
  expect(shown().name).toBe('ShopHome')
  // The stored piece and the one that the guest chose before the login make two; neither may
  // replace the other.
  expect(within(bar()).getByTestId('badge-text')).toHaveTextContent('2')
})

test('after an expired login, “+” opens the login page', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const {sandbox, shown} = await openGoods({})
  // The check of the quantity is the first to learn that the login has expired, so its 401 has to
  // lead to the login page.
  await sandbox.trouble('*/queryQualityLimit', {does: 'fail', status: 401, times: 1})
  await press(screen.getAllByLabelText(/^加入购物车/)[0])
  expect(shown().name).toBe('Login')
})
