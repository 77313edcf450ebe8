/*
 * Opens the `MyCoupon` page as a shopper against the sandbox and checks its tabs, the requests it
 * sends, and the ways from it to `Search`, `PreOrder` and `CouponCenter`. Where the goods of a
 * coupon have to be fetched first, the tests slow that answer down and then move the clock, so
 * that they can act while the request is still open.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, pressBoth} from '@/testing/open-page'

const as = mobiles.shopper
const tab = (name: string) => screen.getByRole('tab', {name})

test('each tab shows its own coupons, and a return selects the usable ones', async () => {
  const {sent} = await openPage('MyCoupon', {}, {as})
  expect(screen.getByText('9折')).toBeVisible()
  expect(screen.queryByText('立即领取')).toBeNull()
  await press('已失效(1)')
  expect(screen.getByText('¥20')).toBeVisible()
  expect(screen.queryByText('9折')).toBeNull()

  await press('去领券中心')
  await change(() => NavigationService.goBack())
  // The page was left on the tab of invalid coupons, so this holds only if the return itself
  // changes the tab.
  expect(tab('已领取(2)')).toBeSelected()
  expect(screen.getByText('9折')).toBeVisible()
  // Matching against an array also compares its length: one request each for the opening, the
  // other tab and the return, and no fourth.
  expect(sent('*/pagingMemberCoupon').map(({body}) => body)).toMatchObject([
    {couponStatus: {values: ['NOTUSE', 'PART_USE'], type: 'Collection'}, queryParams: {page: {no: 1, size: 10}}},
    {couponStatus: {value: 'INVALID', type: 'One'}},
    {couponStatus: {values: ['NOTUSE', 'PART_USE'], type: 'Collection'}, queryParams: {page: {no: 1, size: 10}}},
  ])
})

test('a coupon leads to the goods for which it counts, and is named there', async () => {
  const {shown} = await openPage('MyCoupon', {}, {as, also: ['Search']})
  await press(screen.getAllByText('立即使用')[0]!)
  expect(shown()).toMatchObject({name: 'Search', params: {couponId: 8231}})
  expect(screen.getByText('全场满199享9折')).toBeVisible()
  expect(screen.getByText(/^满199元可用 · .+ 截止$/)).toBeVisible()
})

test('a coupon for certain goods leads to the checkout with as many of them as it is for', async () => {
  const {sandbox, shown, sent} = await openPage('MyCoupon', {}, {as})
  await sandbox.trouble('*/queryCouponItem', {does: 'slow', ms: 500})
  // Each item becomes one order line with its first SKU. An `eachQty` of 3 orders 3 pieces, while
  // null orders 1, and SKU 311042 is left out.
  const itemList = [
    {id: 31106, shopId: 303, skuList: [{id: 311061, eachQty: 3}]},
    {id: 31104, shopId: 303, skuList: [{id: 311041, eachQty: null}, {id: 311042}]},
  ]
  await sandbox.trouble('*/queryCouponItem', {does: 'answer', data: {itemList}})
  const use = screen.getAllByText('立即使用')[1]!
  await press(use)
  // The answer is still on its way, so this second press must not send another request.
  await press(use)
  await change(() => jest.advanceTimersByTime(500))
  expect(sent('*/queryCouponItem')).toHaveLength(1)
  expect(shown()).toMatchObject({name: 'PreOrder', params: {from: 'itemDetail'}})
  // The order travels through the common data. The route's parameters only say where it comes
  // from.
  expect(getCommonData().preOrderCommonData).toMatchObject({
    redirectParams: {
      tradeType: 'bbc',
      disableItemCoupon: false,
      orderLineList: [
        {
          shopItem: {id: 31106},
          skuShopRelation: {id: 311061},
          shop: {id: 303},
          tradeQty: 3,
          orderedQty: 3,
          itemBusinessTypeDict: 'NORMAL',
        },
        {shopItem: {id: 31104}, skuShopRelation: {id: 311041}, tradeQty: 1, orderedQty: 1},
      ],
    },
  })
})

test('a user who has left meanwhile is not taken to the checkout', async () => {
  const {sandbox, shown} = await openPage('MyCoupon', {}, {as})
  await sandbox.trouble('*/queryCouponItem', {does: 'slow', ms: 500})
  await press(screen.getAllByText('立即使用')[1]!)
  await press('去领券中心')
  // The goods arrive now, when another page is on top, and must not open the checkout any more.
  await pass(500)
  expect(shown().name).toBe('CouponCenter')
})

test('if two coupons for goods are pressed, the last one leads to the checkout', async () => {
  // The period from 1 ms after the epoch to twice the present time keeps these coupons usable
  // whenever the test runs.
  const own = (id: number) => ({id, couponId: 8241, status: 'NOTUSE' as const, startAt: 1, endAt: Date.now() * 2})
  const {sandbox, shown} = await openPage(
    'MyCoupon',
    {},
    {as, before: ({setData}) => setData({users: {90001: {coupons: [own(1), own(2)]}}})},
  )
  await pressBoth(sandbox, screen.getAllByText('立即使用'))
  await pass(500)
  // Half of the time has passed, and the coupon pressed first must not have opened the checkout.
  expect(shown().name).toBe('MyCoupon')
  await pass(500)
  expect(shown().name).toBe('PreOrder')
})

test('an empty wallet leads to the coupon centre', async () => {
  const {shown} = await openPage('MyCoupon', {}, {as, before: ({setData}) => setData({users: {90001: {coupons: []}}})})
  expect(screen.getByText('暂无优惠券')).toBeVisible()
  await press('去领券中心')
  expect(shown().name).toBe('CouponCenter')
})
