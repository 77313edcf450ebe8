// The address to which the checkout sends what was bought on an item's page.
import {screen} from '@testing-library/react-native'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {beginCustomerOrder, endCustomerOrder} from '@/services/shopping-mode'
import {forCustomer} from '@/testing/buying'
import {change, mobiles, openPage, press} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'
import type {Sandbox} from '../../../../../sandbox/control-client'
import {addresses} from '../../../../../sandbox/sample/address-book'

// The tests run with the web version of geocoding, whichever one the module path would otherwise
// resolve to.
jest.mock('@/platform/geocoding', () => jest.requireActual('@/platform/geocoding/index.web'))

const PARCEL = {shopId: 303, shopItemId: 30701}
const [SHANGHAI, BEIJING] = [/梧桐里小区/, /晴川公寓/]

/** The shopper's default address is in Beijing, and another one in Shanghai. */
const liveInBeijing = ({setData}: Sandbox) =>
  setData({users: {90001: {addresses: addresses().map((one) => ({...one, isDefault: one.id === 504}))}}})

/**
 * The first press opens the SKU sheet. Its button has the same name as the page's and comes after
 * it, so the second press takes the last match.
 */
async function buy() {
  await press('立即购买')
  await press(screen.getAllByRole('button', {name: '立即购买'}).at(-1)!)
}

test('what a guest sees for an assumed place goes to their default address', async () => {
  // Nobody is signed in yet, so the page shows an assumed place in Shanghai, while the default
  // address is in Beijing. The two differ, which lets the last check tell them apart.
  const {sandbox, shown} = await openPage('ItemDetail', PARCEL, {before: liveInBeijing, also: ['PreOrder']})
  expect(screen.getByText('上海市黄浦区')).toBeVisible()
  await buy()
  expect(shown().name).toBe('Login')
  await sandbox.signIn(mobiles.shopper)
  // Once login is finished, the purchase goes on to the checkout by itself, with no second press
  // on the button.
  await change(finishLogin)
  expect(shown().name).toBe('PreOrder')
  expect(screen.getByText(BEIJING)).toBeVisible()
})

test('what staff order goes to the customer’s default address, unless they have chosen a place for this order', async () => {
  // The phone is in Shanghai and the customer's default address in Beijing, so a delivery to the
  // phone's place would be noticed.
  phoneIn('上海市')
  const {sandbox} = await openPage('About', undefined, {
    ...forCustomer,
    also: ['ItemDetail', 'PreOrder', 'PoiMapPicker'],
  })
  await liveInBeijing(sandbox)
  const begin = () => change(() => beginCustomerOrder(90001))
  async function expectDelivery(place: RegExp) {
    await change(() => NavigationService.push('ItemDetail', PARCEL))
    await buy()
    expect(screen.getByText(place)).toBeVisible()
  }
  await begin()
  await expectDelivery(BEIJING)

  // The place picked on the map now wins over the default address.
  await change(() => NavigationService.push('PoiMapPicker', {changedPosition: true, center: '121.4702,31.2107'}))
  await press(/云和大厦/)
  await expectDelivery(SHANGHAI)

  // A chosen place lasts for one customer order. After ending it and beginning anew for the same
  // customer, the default address applies again.
  await change(endCustomerOrder)
  await begin()
  await expectDelivery(BEIJING)
})
