/*
 * Checks that the item page shows the pack the buyer came for and not just the item's default one.
 * The table reaches the page from a search, the cart, an order, a claim and a group, by pressing a
 * link as a buyer would. The tests after it open the page directly, with a pack that can't be sold
 * or whose first request fails.
 */
import {screen} from '@testing-library/react-native'
import type {RouteName} from '@/constants/routes'
import {mobiles, openPage, press} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'

/**
 * Makes an order contain another pack. The first line is sent back with its other fields kept and
 * only `shopSkuId` replaced. The order must already exist in the sandbox, or reading its lines
 * throws.
 */
const buys = (orderId: number, shopSkuId: number) => async (sandbox: Sandbox) => {
  const [line] = (await sandbox.getData()).orders[orderId]!.lines
  await sandbox.setData({orders: {[orderId]: {lines: [{...line!, shopSkuId}]}}})
}

/**
 * `before` prepares the sandbox. `as` and `link` are needed only where the shopper or the usual
 * link text doesn't fit.
 */
interface Way {
  from: string
  page: RouteName
  params?: object
  before?: (sandbox: Sandbox) => Promise<unknown>
  as?: string
  link?: RegExp
  pack: RegExp
}

test.each<Way>([
  {from: 'a scanned box', page: 'Search', params: {barcode: '6901234567908'}, pack: /^0.3g×48粒 · /},
  {
    from: 'the cart',
    page: 'Cart',
    before: ({setData}) => setData({users: {90001: {cart: [{id: 1, shopSkuId: 101012, skuQty: 1}]}}}),
    pack: /^0.3g×48粒 · /,
  },
  {
    from: 'an order',
    page: 'OrderDetail',
    params: {orderId: 702800},
    before: buys(702800, 301012),
    pack: /^0.3g×48粒 · /,
  },
  {
    from: 'a claim',
    page: 'ASDetail',
    params: {asid: 712000},
    before: buys(702000, 301012),
    pack: /^0.3g×48粒 · /,
  },
  {
    from: 'an invitation to a group',
    page: 'GroupDetail',
    params: {orderLineId: 700501, groupId: 700500},
    before: buys(700500, 106012),
    as: mobiles.employee,
    link: /^我要参团/,
    pack: /^500g · /,
  },
])('an item opened from $from shows the pack that is meant', async (way) => {
  const {page, params, before, as = mobiles.shopper, link = /^布洛芬/, pack} = way
  const {shown} = await openPage(page, params as never, {as, before, also: ['ItemDetail']})
  // Several texts may match, and the first is pressed. If none does, `getAllByText` throws and the
  // test fails here.
  await press(screen.getAllByText(link)[0]!)
  expect(shown().name).toBe('ItemDetail')
  expect(screen.getByText(pack)).toBeVisible()
})

const item = {shopId: 301, shopItemId: 10101}

test('a pack that isn’t on sale any more gives way to the cheapest one', async () => {
  // 101012 is the pack of 48, as in the cart above. Once it is disabled, the page must fall back
  // to the pack of 24.
  const before = ({setData}: Sandbox) => setData({shopSkus: {101012: {skuStatusDict: 'DISABLED'}}})
  await openPage('ItemDetail', {...item, skuId: 101012}, {before})
  expect(screen.getByText(/^0.3g×24粒 · /)).toBeVisible()
})

test('a pack that could not be loaded at first shows after the next try', async () => {
  // Only the first request fails, so the retry succeeds and must still know which pack was asked
  // for.
  const before = ({trouble}: Sandbox) => trouble('*/shopItem/dynamic', {does: 'fail', times: 1})
  await openPage('ItemDetail', {...item, skuId: 101012}, {before})
  await press('重试')
  expect(screen.getByText(/^0.3g×48粒 · /)).toBeVisible()
})
