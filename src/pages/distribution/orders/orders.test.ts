/*
 * Opens the order page with a chosen user, stored search words and sandbox data, then checks the
 * screen, the queries, the storage and the analytics events. Searches go through the sheet as a
 * user's would, so they also cover the history and the change of page.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {sendEvent} from '@/platform/event-sender'
import {storage} from '@/platform/storage'
import {getEnvAsync} from '@/services/environment'
import {mobiles, openPage, press, settle} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'

// Jest lifts this call above the imports, so the page gets the mock as well, and its recorded
// calls can be read later.
jest.mock('@/platform/event-sender', () => ({sendEvent: jest.fn()}))

const as = mobiles.employee
const KEY = 'distribution-order-search-his'

/**
 * The submit event carries the text itself, so no typing is simulated. It doesn't wait for the
 * request that follows, hence settle.
 */
async function search(text: string) {
  await press('搜索')
  fireEvent(screen.getByPlaceholderText('订单编号、商品名称'), 'submitEditing', {nativeEvent: {text}})
  await settle()
}

test('a search covers all orders, and is stored once as it was typed', async () => {
  const stored = {[KEY]: '["口罩","枸杞"]'}
  const {sent, stack} = await openPage('DistributionOrders', {tab: 'finished'}, {as, stored})
  const pages = stack()
  await press('搜索')
  await press('枸杞')
  expect(screen.getAllByText('头茬枸杞').length).toBeGreaterThan(0)
  await search('枸杞 ')
  expect(screen.getByText('暂无分销订单')).toBeVisible()
  await search('')
  // Each of the three searches has replaced the page, so the stack is as long as before them.
  expect(stack()).toEqual(pages)
  // The newest word comes first. Pressing 枸杞 moves it ahead of 口罩 instead of adding it twice,
  // while the same word with a space at its end counts as another one. The empty search is kept
  // too.
  expect(JSON.parse((await storage.get(KEY))!)).toEqual(['', '枸杞 ', '枸杞', '口罩'])
  expect(sent('*/order/page').map(({query}) => [query.settleStatus, query.keyword])).toEqual([
    ['SETTLE', undefined],
    [undefined, '枸杞'],
    [undefined, '枸杞 '],
    [undefined, ''],
  ])
})

test('the header names the word of a search, but the analytics don’t get it', async () => {
  const before = async () => Object.assign(await getEnvAsync(), {enableTrack: true})
  await openPage('DistributionOrders', {keyword: '19900001234'}, {as, before})
  expect(screen.getByText('19900001234')).toBeVisible()
  const events = JSON.stringify(jest.mocked(sendEvent).mock.calls)
  // This check proves that events were recorded at all. Without it, the next one would also pass
  // when nothing was sent.
  expect(events).toContain('分销订单')
  expect(events).not.toContain('19900001234')
})

test('a broken search history counts as empty', async () => {
  // The stored text isn't valid JSON, so parsing it throws. The page must still open, and the
  // sheet must leave out the heading of the recent words.
  await openPage('DistributionOrders', {}, {as, stored: {[KEY]: '[oops'}})
  await press('搜索')
  expect(screen.queryByText('最近搜索')).toBeNull()
})

test('an order shows its state and amount, and its reward as money, points or a coupon', async () => {
  const sale = {at: 0, customerId: 83001, level: 1, shopSkuId: 105011, quantity: 2, paid: 80_00} as const
  // Points are stored in hundredths like money, so 30_00 is shown as 30积分. A coupon is shown by
  // name alone, so its amount of 0 never appears.
  const commissions = [
    {...sale, id: 1, amount: 4_50, orderId: 701400},
    {...sale, id: 2, level: 2 as const, amount: 30_00, kind: 'POINTS' as const},
    {...sale, id: 3, amount: 0, kind: 'COUPON' as const},
  ]
  await openPage('DistributionOrders', {}, {as, before: ({setData}) => setData({users: {90002: {commissions}}})})
  // getByText fails on several matches, so exactly one of the three orders may show this state.
  expect(screen.getByText('待自提')).toBeVisible()
  for (const [level, reward] of [
    ['一级', '¥4.50'],
    ['二级', '30积分'],
    ['一级', '优惠券'],
  ]) {
    expect(textsOnScreen()).toContain(`共2件, 实付款 ¥80.00 | 沈***(${level}) | 预计收益： ${reward}`)
  }
})
