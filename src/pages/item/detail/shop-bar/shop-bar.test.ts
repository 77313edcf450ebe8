/*
 * Checks that the shop bar opens the store's page, except in the points mall.
 */
import {openPage, press} from '@/testing/open-page'

const store = '松果湾药房（滨江路店）'

test('the item leads to the store that sells it', async () => {
  const {shown} = await openPage('ItemDetail', {shopId: 301, shopItemId: 10701})
  await press(store)
  expect(shown()).toMatchObject({name: 'ShopHome', params: {shopId: 301}})
})

test('the points mall has no way to the store', async () => {
  const {shown} = await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 11001},
    {stored: {integralMall: 'integralMall'}},
  )
  // The name is still shown but isn't a link, so pressing it must leave the buyer on the item.
  await press(store)
  expect(shown().name).toBe('ItemDetail')
})
