/*
 * Checks what becomes of a purchase or an addition to the cart when the buyer closes the sheet or
 * leaves the page before the answers arrive. The tests delay, hang or fail chosen requests in the
 * sandbox, act in the meantime, and then let time pass. A purchase ends with its sheet, while an
 * addition to the cart goes on and reports its failure even on another page. Each trouble has to
 * be set before the press whose request it should meet.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, pressBack} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const GROUP = {activityId: 805, groupId: 852}
const points = {integralMall: 'integralMall'}

/** The sheet's buttons come after those of the page. */
const pressLast = (name: string) => press(screen.getAllByRole('button', {name}).at(-1)!)
const choose = (name: string) => press(screen.getByRole('checkbox', {name}))

/**
 * One row of the table below: how to start a purchase of this kind, and which request holds it up.
 */
interface Way {
  way: string
  shopItemId: number
  params?: object
  stored?: Options['stored']
  /**
   * Opens the sheet from the page. The button is then pressed within the sheet, and in a group or
   * a presale the two have different names.
   */
  opener: string | RegExp
  button: string
  /** The request that is answered late. */
  waitsFor: string
}

const buyNow = {opener: '立即购买', button: '立即购买'}

test.each<Way>([
  {way: 'at the ordinary price', shopItemId: 10701, ...buyNow, waitsFor: '*/queryQualityLimit'},
  {way: 'with points', shopItemId: 11003, stored: points, ...buyNow, waitsFor: '*/shopItem/dynamic'},
  {way: 'in a presale', shopItemId: 10706, opener: /预订/, button: '支付定金', waitsFor: '*/queryQualityLimit'},
  {way: 'in a new group', shopItemId: 10601, opener: /开团购买/, button: '开团购买', waitsFor: '*/queryQualityLimit'},
  {
    way: 'in a friend’s group',
    shopItemId: 10601,
    params: GROUP,
    opener: '我要参团',
    button: '拼团购买',
    waitsFor: '*/group/is-succeed',
  },
  {way: 'on prescription', shopItemId: 10801, ...buyNow, waitsFor: '*/certification/default'},
])('closing the sheet ends a purchase $way', async ({shopItemId, params, stored, opener, button, waitsFor}) => {
  // The params add to the link, so the row of the friend's group arrives with the activity and the
  // group that the friend shared.
  const link = {shopId: 301, shopItemId, ...params}
  const {sandbox, shown} = await openPage('ItemDetail', link, {as: mobiles.shopper, stored})
  const buy = async () => {
    await press(opener)
    await pressLast(button)
  }
  // A purchase has gone on if it reached the checkout or the notice about risks, at which a
  // purchase can stop before the checkout.
  const isGoingOn = () => shown().name === 'PreOrder' || !!screen.queryByText('我已知晓风险')

  await sandbox.trouble(waitsFor, {does: 'slow', ms: 3000, times: 1})
  await buy()
  await pressBack()
  // The late answer has to arrive before the check. Without this wait the test would pass even if
  // the answer still led to the checkout.
  await pass(3000)
  expect(isGoingOn()).toBe(false)

  // Only the first request hangs. The second purchase gets its answer and must go on, so the
  // abandoned one may not block it.
  await sandbox.trouble(waitsFor, {does: 'hang', times: 1})
  await buy()
  await press('关闭')
  await buy()
  expect(isGoingOn()).toBe(true)
})

test('what is being added to the cart is still added when the sheet closes, and the next sheet adds more', async () => {
  const {sandbox, sent} = await openPage('ItemDetail', {shopId: 301, shopItemId: 10701}, {as: mobiles.shopper})
  await press('加入购物车')
  // The sheet is closed while the SKU's data is still on its way, so the first addition has yet to
  // be sent at that time.
  await sandbox.trouble('*/shopItem/dynamic', {does: 'slow', ms: 3000, times: 2})
  await choose('语音款')
  await pressLast('加入购物车')
  await press('关闭')
  await press('加入购物车')
  // The first addition must be through before the next trouble is set. That trouble hits a single
  // request and is meant for the second addition.
  await pass(3000)
  await sandbox.trouble('*/cart/batch-add', {does: 'slow', ms: 3000, times: 1})
  await choose('标准款')
  await pressLast('加入购物车')
  await press('关闭')
  await press('加入购物车')
  // Raises the quantity from 1 to 2. The third request then carries 2 by itself, although the
  // second one is still unanswered.
  await press('增加')
  await pressLast('加入购物车')
  await pass(3000)
  expect(sent('*/cart/batch-add').map(({body}) => body)).toEqual([
    [expect.objectContaining({shopSkuId: 107012, skuQty: 1})],
    [expect.objectContaining({shopSkuId: 107011, skuQty: 1})],
    [expect.objectContaining({shopSkuId: 107011, skuQty: 2})],
  ])
})

// In the first row the SKU is answered with a stock of 0. In the second there is stock, but the
// answers fail.
test.each([
  {why: 'it is sold out', stock: 0, failures: 0},
  {why: 'it can’t be loaded', stock: 9, failures: 2},
])('a buyer who has left the page reads that the SKU isn’t in the cart: $why', async ({stock, failures}) => {
  const {sandbox} = await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 10701},
    {as: mobiles.shopper, before: ({setData}) => setData({shopSkus: {107012: {stock}}})},
  )
  await press('加入购物车')
  await sandbox.trouble('*/shopItem/dynamic', {does: 'slow', ms: 1500})
  await sandbox.trouble('*/shopItem/dynamic', {does: 'fail', times: failures})
  await choose('语音款')
  await pressLast('加入购物车')
  await press('关闭')
  // The buyer is off the page before the answer comes after 1500 ms, so the message must not
  // depend on the page being open.
  await change(NavigationService.goBack)
  await pass(1500)
  expect(screen.getByText('加入购物车失败')).toBeOnTheScreen()
})

test('a press adds the SKU that it was about, although the buyer looks at others before the answer', async () => {
  const {sandbox} = await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 10701},
    {
      as: mobiles.shopper,
      // The cart starts empty because toMatchObject compares the length of arrays: anything
      // already in it would break the match with exactly two lines.
      before: ({setData}) => setData({users: {90001: {cart: []}}}),
    },
  )
  await sandbox.trouble('*/cart/batch-add', {does: 'slow', ms: 3000})
  for (const sku of ['标准款', '语音款']) {
    await press('加入购物车')
    // The page opens with 标准款 chosen, so only the other SKU needs a press.
    if (sku === '语音款') await choose(sku)
    await pressLast('加入购物车')
    await press('关闭')
  }
  // Going back to the first SKU changes what the page shows while additions are pending. The cart
  // must still get one of each.
  await press('已选')
  await choose('标准款')
  // Two answers of 3000 ms each fit into this time even if the second request waits for the first.
  await pass(6000)
  const {cart} = (await sandbox.getData()).users[90001]!
  expect(cart).toMatchObject([
    {shopSkuId: 107011, skuQty: 1},
    {shopSkuId: 107012, skuQty: 1},
  ])
})

test('what staff add in their mall belongs to the item’s page, although they have left it', async () => {
  const staff = {as: mobiles.employee, stored: {internal: 'INTERNAL'}}
  const {sandbox, sent} = await openPage('ItemDetail', {shopId: 301, shopItemId: 10701}, staff)
  await press('加入购物车')
  await sandbox.trouble('*/shopItem/dynamic', {does: 'slow', ms: 2000})
  await choose('语音款')
  await pressLast('加入购物车')
  await press('关闭')
  await change(NavigationService.goBack)
  await pass(5000)
  // The channel is checked on the request itself, which is sent only after the staff member has
  // left the page.
  expect(sent('*/cart/batch-add').map(({headers}) => headers['sale-channel'])).toEqual(['INTERNAL'])
})

test('the next purchase ends the last one, which still waits for the check of the buyer’s name', async () => {
  const {sandbox} = await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 10801},
    {
      as: mobiles.shopper,
      // With this flag a purchase asks for one more confirmation, which is why buy presses 确定 at
      // its end.
      before: ({setData}) => setData({products: {801: {qualityLimitFlag: 'YELLOW'}}}),
    },
  )
  const buy = async () => {
    await press('立即购买')
    await pressLast('立即购买')
    await press('确定')
  }
  // Only the first check is slow. The second purchase overtakes it and shows its notice at once.
  await sandbox.trouble('*/certification/default', {does: 'slow', ms: 9000, times: 1})
  await buy()
  await buy()
  await press('取消')
  // Now the first check is answered too. If that purchase were still alive, the notice that was
  // just cancelled would appear again.
  await pass(9000)
  expect(screen.queryByText('我已知晓风险')).toBeNull()
})

test('on a network that loses requests, a buyer can leave the choice of a SKU and go on with it later', async () => {
  const {sandbox} = await openPage('ItemDetail', {shopId: 301, shopItemId: 10701}, {as: mobiles.shopper})
  await press('已选')
  // From here on no request is answered, so the new SKU can be shown only from what the page
  // already knows.
  await sandbox.trouble('*', {does: 'hang'})
  await press(screen.getByRole('checkbox', {name: '语音款'}))
  expect(screen.getByText('语音款 常规袖带')).toBeVisible()
  await pressLast('立即购买')
  await pass(1000)
  expect(screen.queryByRole('button', {name: '增加'})).toBeNull() // The quantity is being sent.
  await press('关闭')
  expect(screen.getByText(/^语音款 常规袖带/)).toBeVisible()
  await press('加入购物车')
  // Without an answer for the chosen SKU, the page's button opens no sheet.
  expect(screen.queryByText('选择规格')).toBeNull()

  await sandbox.endTrouble()
  await press('立即购买')
  await pressLast('立即购买')
  // The SKU that was chosen while requests were lost is the one that is bought, without choosing
  // it again.
  expect(getCommonData().preOrderCommonData?.redirectParams?.orderLineList).toMatchObject([
    {skuShopRelation: {id: 107012}},
  ])
})
