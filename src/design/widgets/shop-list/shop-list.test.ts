/*
 * Runs the shop list against the sandbox's shops, and checks both what is requested and what is
 * shown. The cases cover the two sources, a missing source, a failure with its retry, and the
 * limit for the link to the search.
 */
import {screen} from '@testing-library/react-native'
import {range} from 'es-toolkit'
import {press} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

/**
 * Matches texts that are nothing but a distance, such as "544m" or "1.9km", in the order on the
 * screen.
 */
const distances = () => screen.getAllByText(/^[\d.]+k?m$/).map(({props}) => props.children)

test('the nearest shops show their distance, and open their home pages', async () => {
  const {sent, shown} = await openWidget('shop-list', {dataSource: '0', listStyle: '0'})
  expect(sent('*/search/shop')).toMatchObject([{body: {cityId: '310100', platformId: '1', pageNo: 1, pageSize: 20}}])
  expect(distances()).toEqual(['544m', '1.9km'])
  expect(screen.getAllByText('自营')).toHaveLength(3)
  await press('松果湾健康旗舰店')
  expect(shown().name).toBe('ShopHome')
  // `Number` lets the test accept the id as text too, since it may come out of a path.
  expect(Number(shown().params?.shopId)).toBe(303)
})

test('a shop whose distance is unknown shows none', async () => {
  // Two shops are requested but one distance is expected, so the other must show none, not "0m".
  // The number 1 also checks that `dataSource` needn't be text.
  await openWidget('shop-list', {dataSource: 1, listStyle: '1', ids: [303, 301]})
  expect(distances()).toEqual(['544m'])
})

test('a failure shows a retry and not an empty list', async () => {
  // Only the first request fails, so the retry gets the shops.
  await openWidget(
    'shop-list',
    {dataSource: '0'},
    {before: (sandbox) => sandbox.trouble('*/search/shop', {does: 'fail', times: 1})},
  )
  expect(screen.queryByText('暂无店铺信息')).toBeNull()
  await press('重试')
  expect(screen.getByText('松果湾健康旗舰店')).toBeOnTheScreen()
})

test('without a source no shops are requested', async () => {
  const {sent} = await openWidget('shop-list', {})
  expect(screen.getByText('暂无店铺信息')).toBeOnTheScreen()
  expect(sent('*/search/shop')).toEqual([])
})

/** Adds shops to the four that are always there. */
const openWithMoreShops = (count: number) =>
  openWidget(
    'shop-list',
    {dataSource: '0'},
    {
      async before(sandbox) {
        const {shops} = await sandbox.getData()
        // The new ids start at 400, clear of the existing shops, and each is a copy of shop 303
        // under its own id.
        await sandbox.setData({
          shops: Object.fromEntries(range(400, 400 + count).map((id) => [id, {...shops[303], id}])),
        })
      },
    },
  )

test('more than twenty shops lead on to the search', async () => {
  // With the four existing shops, 16 make exactly 20, which is still one full page. The 17 below
  // make 21, the first total with a link.
  await openWithMoreShops(16)
  expect(screen.queryByText('查看更多')).toBeNull()
  const {shown, stack} = await openWithMoreShops(17)
  await press('查看更多')
  expect(shown()).toMatchObject({name: 'Search', params: {sortType: 'shop', siteLatitude: {value: 31.195861}}})
  // The screen with the list must be gone from the stack, because the search replaces it.
  expect(stack()).not.toContain('Activity')
})
