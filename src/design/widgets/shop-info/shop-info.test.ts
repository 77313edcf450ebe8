/*
 * Checks that the card opens the details of its own shop, and that it offers no press when the
 * widget has no data.
 */
import {screen} from '@testing-library/react-native'
import {press} from '@/testing/open-page'
import {openWidgets} from '@/testing/open-widget'

test("the shop's name leads to its details", async () => {
  const {shown} = await openWidgets([{key: 'shop/shop-info', serviceData: {_DATA_: {id: 304, name: '海外专营店'}}}])
  await press('海外专营店')
  expect(shown()).toMatchObject({name: 'ShopInfo', params: {shopId: 304}})
})

test('without a shop there is nothing to press', async () => {
  await openWidgets([])
  // The page may have buttons of its own, so they are counted without the widget first.
  const buttons = screen.getAllByRole('button').length
  await openWidgets([{key: 'shop/shop-info'}])
  expect(screen.getAllByRole('button')).toHaveLength(buttons)
})
