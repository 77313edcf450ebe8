import {fireEvent, screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {openPage, press} from '@/testing/open-page'
import {ITEM_MODAL_SOURCE_KEY} from '../../data/vocabulary'
import {ShopBar} from '../../shop-bar'

jest.mock('../../shop-bar', () => ({ShopBar: jest.fn(() => null)}))

const item = {shopId: 301, shopItemId: 10701}

test('the tabs come with the scrolling, for which no section is drawn again', async () => {
  await openPage('ItemDetail', item)
  expect(screen.queryByRole('tab', {name: '推荐'})).toBeNull()
  const drawn = jest.mocked(ShopBar).mock.calls.length
  fireEvent.scroll(screen.getByText('已选'), {nativeEvent: {contentOffset: {x: 0, y: 600}}})
  expect(screen.getByRole('tab', {name: '推荐'})).toBeTruthy()
  expect(ShopBar).toHaveBeenCalledTimes(drawn)
})

test('an item that was chosen in another one’s sheet opens with its own, for the same purpose', async () => {
  await openPage('ItemDetail', item, {stored: {[ITEM_MODAL_SOURCE_KEY]: '{"source":"add-cart"}'}})
  expect(screen.getByText('选择规格')).toBeTruthy()
  expect(screen.getByText('加入购物车')).toBeTruthy()
  expect(screen.queryByText('立即购买')).toBeNull()
  expect(await storage.get(ITEM_MODAL_SOURCE_KEY)).toBeFalsy()
})

test('what the sheet was open for is forgotten with an item that can’t be shown', async () => {
  await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 99999999},
    {stored: {[ITEM_MODAL_SOURCE_KEY]: '{"source":"add-cart"}'}},
  )
  expect(await storage.get(ITEM_MODAL_SOURCE_KEY)).toBeFalsy()
})

test('the video doesn’t play on under the evaluations', async () => {
  await openPage('ItemDetail', item)
  await press('播放')
  expect(screen.getByLabelText('播放')).toHaveProp('aria-pressed', true)
  await press('查看全部')
  await press('返回')
  expect(screen.getByLabelText('播放')).toHaveProp('aria-pressed', false)
})
