/*
 * Opens a checkout in the sandbox, chooses collection and goes on to the page for switching
 * stores. One test reads the place in the search request, the other the page after a refused
 * switch.
 */
import {screen} from '@testing-library/react-native'
import {checkOut} from '@/testing/buying'
import {pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'

const ofAddress = {lat: 31.21, lon: 121.47}
const ofPhone = {lat: 31.195861, lon: 121.479216}

test.each([
  {phone: 'can’t be located', locate: () => phoneIn(), near: ofAddress},
  {phone: 'is still being located', locate: () => phoneIn('上海市', 20_000), near: ofAddress},
  {phone: 'has been located', locate: () => phoneIn('上海市'), near: ofPhone},
])('if the phone $phone, the stores to collect from are those near $near', async ({locate, near}) => {
  jest.spyOn(console, 'warn').mockImplementation()
  locate()
  const before: Options['before'] = async (sandbox) => {
    const {addresses} = (await sandbox.getData()).users[90001]!
    // All addresses get the same place, so it doesn't matter which one the checkout selects.
    await sandbox.setData({users: {90001: {addresses: addresses.map((one) => ({...one, location: ofAddress}))}}})
  }
  const {sent} = await checkOut([101011], {}, {also: ['PreorderSwitchShop'], before})
  await press('到店自提')
  await press('切换门店')
  // Far less than the 20,000 ms of the second case, so that phone still has no place when the
  // search is read.
  await pass(2000)
  expect(sent('*/search/shop').at(-1)?.body).toMatchObject({shipType: ['SELF'], location: near})
})

test('the goods stay with their store if the backend doesn’t confirm the switch', async () => {
  const {sandbox, shown} = await checkOut([101011], {}, {also: ['PreorderSwitchShop']})
  await press('到店自提')
  await press('切换门店')
  // `canChange` is left out on purpose: the map alone must not move the goods.
  const data = {afterChangeMap: {101011: 201011}, msg: '请选择其他门店'}
  await sandbox.trouble('*/order/change/shop', {does: 'answer', data, times: 1})
  await press('松果湾药房（梧桐里店）')
  expect(screen.getByText('请选择其他门店')).toBeOnTheScreen()
  expect(shown().name).toBe('PreorderSwitchShop')
})
