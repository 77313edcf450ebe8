/*
 * Checks which layout an item gets, first with the bare function and then on the opened page for
 * an item that doesn't exist and for a gift.
 */
import {screen} from '@testing-library/react-native'
import {openPage, press} from '@/testing/open-page'
import {layoutOf} from './layout-of'

/**
 * Each row overrides part of this, so the empty one stands for a common item on sale.
 */
const onSale = {status: 'ON_SHELF', itemStatus: 'CREATED', itemType: 'COMMON'}

test.each([
  {item: {}, layout: 'item'},
  {item: {itemType: 'SERVICE'}, layout: 'item'},
  {item: {itemType: 'GIFT'}, layout: 'gift'},
  {item: {itemType: 'GIFT', status: 'OFF_SHELF'}, layout: 'missing'},
  {item: {itemStatus: 'FROZEN'}, layout: 'missing'},
])('an item with $item gets the layout "$layout"', ({item, layout}) =>
  expect(layoutOf({...onSale, ...item})).toBe(layout),
)

test('an item that doesn’t exist leaves a way to Home', async () => {
  const {shown} = await openPage('ItemDetail', {shopId: 301, shopItemId: 99999999})
  expect(screen.getByText('商品加载失败')).toBeTruthy()
  await press('返回首页')
  expect(shown().name).toBe('Home')
})

test('a gift shows its evaluations too, but can’t be bought', async () => {
  await openPage('ItemDetail', {shopId: 301, shopItemId: 11503})
  expect(screen.getByText(/「赠品商品」/)).toBeTruthy()
  expect(screen.getByText('当前商品为赠品，无法单独购买')).toBeTruthy()
  // The evaluations cover the gift's own text, which must be gone while they are open and back
  // once they close.
  await press(/用户评论/)
  expect(screen.queryByText(/「赠品商品」/)).toBeNull()
  await press('返回')
  expect(screen.getByText(/「赠品商品」/)).toBeTruthy()
})
