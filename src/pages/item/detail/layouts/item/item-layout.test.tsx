/*
 * Opens the whole item page and checks what depends on scrolling, on a sheet opening left in
 * storage, and on the evaluations covering the page.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {openPage, press} from '@/testing/open-page'
import {ITEM_MODAL_SOURCE_KEY} from '../../purchase/sku-sheet/use-sku-sheet'
import {ShopBar} from '../../shop-bar'

// This bar stands among the memoised sections, so the calls of its mock count how often they are
// drawn.
jest.mock('../../shop-bar', () => ({ShopBar: jest.fn(() => null)}))

const item = {shopId: 301, shopItemId: 10701}

test('scrolling shows the tabs without redrawing the sections', async () => {
  await openPage('ItemDetail', item)
  expect(screen.queryByRole('tab', {name: '推荐'})).toBeNull()
  const drawn = jest.mocked(ShopBar).mock.calls.length
  // An offset of 600 is past half the device's width, where the tabs appear.
  fireEvent.scroll(screen.getByText('已选'), {nativeEvent: {contentOffset: {x: 0, y: 600}}})
  expect(screen.getByRole('tab', {name: '推荐'})).toBeTruthy()
  expect(ShopBar).toHaveBeenCalledTimes(drawn)
})

test('an item chosen in the SKU sheet of another one opens its own sheet with the same button', async () => {
  await openPage('ItemDetail', item, {stored: {[ITEM_MODAL_SOURCE_KEY]: '{"source":"add-cart"}'}})
  expect(screen.getByText('选择规格')).toBeTruthy()
  expect(screen.getByText('加入购物车')).toBeTruthy()
  expect(screen.queryByText('立即购买')).toBeNull()
  expect(await storage.get(ITEM_MODAL_SOURCE_KEY)).toBeFalsy()
})

// The stored source must be cleared even though no sheet opens here, or the next item would take
// it for its own.
test('an item that can’t be shown doesn’t leave its open SKU sheet to the next item', async () => {
  await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 99999999},
    {stored: {[ITEM_MODAL_SOURCE_KEY]: '{"source":"add-cart"}'}},
  )
  expect(await storage.get(ITEM_MODAL_SOURCE_KEY)).toBeFalsy()
})

test('the video pauses when the evaluations cover it', async () => {
  await openPage('ItemDetail', item)
  await press('播放')
  expect(screen.getByLabelText('播放')).toHaveProp('aria-pressed', true)
  await press('查看全部')
  await press('返回')
  // The label stays the same in both states, so `aria-pressed` tells whether the video plays.
  // Coming back doesn't resume it.
  expect(screen.getByLabelText('播放')).toHaveProp('aria-pressed', false)
})
