import {fireEvent, screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {mobiles, openPage, press, scrollToEnd, settle} from '@/testing/open-page'

const as = mobiles.employee
const KEY = 'distribution-order-search-his'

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
  expect(stack()).toEqual(pages)
  expect(JSON.parse((await storage.get(KEY))!)).toEqual(['', '枸杞 ', '枸杞', '口罩'])
  expect(sent('*/order/page').map(({query}) => [query.settleStatus, query.keyword])).toEqual([
    ['SETTLE', undefined],
    [undefined, '枸杞'],
    [undefined, '枸杞 '],
    [undefined, ''],
  ])
})

test('a broken search history counts as empty', async () => {
  await openPage('DistributionOrders', {}, {as, stored: {[KEY]: '[oops'}})
  await press('搜索')
  expect(screen.queryByText('最近搜索')).toBeNull()
})

test('an order’s reward is shown as money, points or a coupon', async () => {
  await openPage('DistributionOrders', {}, {as})
  expect(screen.getAllByText(/^预计收益： ¥\d+\.\d\d$/).length).toBeGreaterThan(0)
  expect(screen.getByText('预计收益： 优惠券')).toBeVisible()
  await scrollToEnd()
  expect(screen.getByText('预计收益： 30积分')).toBeVisible()
})
