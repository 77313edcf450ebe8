/*
 * Opens the map with ids given as text, as links carry them, and checks the marker or the message
 * that replaces it.
 */
import {screen} from '@testing-library/react-native'
import {openPage} from '@/testing/open-page'

test('the map shows the store of a link, with its whole address', async () => {
  const {sent} = await openPage('ShopMap', {shopId: '305'} as never)
  expect(sent('*/shop/query')).toMatchObject([{query: {id: '305'}}])
  expect(screen.getByLabelText('松果湾药房（南塘店）').props).toMatchObject({
    coordinate: {latitude: 31.2036, longitude: 121.4688},
    description: '上海市黄浦区南塘街 52 号',
  })
})

// The first store exists but has coordinates of 0 and 0. The second id is no number, so it names
// no store at all.
test.each([
  {which: 'a store without a place on the map', shopId: '301'},
  {which: 'a link that names no store', shopId: 'abc'},
])('the map says that there is no address for $which', async ({shopId}) => {
  await openPage('ShopMap', {shopId} as never, {
    before: (sandbox) => sandbox.setData({shops: {301: {geoLocation: {lat: 0, lon: 0}}}}),
  })
  expect(screen.getByText('该店铺暂无维护地址')).toBeOnTheScreen()
})
