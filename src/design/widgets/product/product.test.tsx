/*
 * Opens the product widget with different settings and checks the prices shown, the page behind a
 * press and that an empty widget leaves nothing.
 */
import {screen} from '@testing-library/react-native'
import {press} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

// The crossed-out price is a text of its own, so it raises the count from 1 to 2.
test.each([
  {shows: {}, prices: 0},
  {shows: {showPrice: true}, prices: 1},
  {shows: {showPrice: true, showSmallPrice: true}, prices: 2},
])('the settings $shows show $prices prices, and a press opens the product', async ({shows, prices}) => {
  const {shown} = await openWidget('product', {idsStr: '10501', ...shows})
  expect(screen.queryAllByText(/^[¥￥]\s?\d/)).toHaveLength(prices)
  // The query by role throws unless exactly one link is there, so it also proves that one product
  // makes one card.
  await press(screen.getByRole('link'))
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {shopItemId: 10501, shopId: 301}})
})

test('without products there is no header either', async () => {
  await openWidget('product', {SHOP: '7', showTitle: true, titleText: '店长推荐'})
  expect(screen.queryByText('店长推荐')).toBeNull()
})
