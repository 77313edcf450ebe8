/*
 * Runs the picker page with a simulated phone and backend, and checks which place the app holds
 * afterwards. The cases cover a saved address, a guest, a location that arrives too late and one
 * that fails.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData} from '@/services/common-data'
import {forgetUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'

// Loads the web variant of the geocoding module for the tests. Jest hoists this call above the
// imports, so they get that variant too.
jest.mock('@/platform/geocoding', () => jest.requireActual('@/platform/geocoding/index.web'))

/**
 * The page is opened over `NearbyStore`, so a successful choice can be seen to go back there.
 */
const open = (as?: string) => openPage('PoiPicker', {}, {as, over: ['NearbyStore']})

// Each test starts with a phone that can be located; a later `phoneIn` in a test changes that.
// `void` keeps the hook from returning a value to Jest.
beforeEach(() => void phoneIn('上海市'))

test('a saved address becomes the app’s place, and its merchant the app’s merchant', async () => {
  const {stack} = await open(mobiles.shopper)
  // This address is beyond the first two, so it appears only after the list is opened.
  expect(screen.queryByText(/林知秋/)).toBeNull()
  await press('展开全部地址')
  expect(screen.getByRole('button', {name: /沈素云/})).toBeDisabled() // This address has no position on the map.
  await press(/林知秋/)
  expect(stack()).toEqual(['Main', 'NearbyStore'])
  expect(getCommonData().changedPosition).toMatchObject({
    address: '槐荫小区12号楼2单元501室',
    latitude: expect.closeTo(39.9997, 4),
    poi: {name: '槐荫小区'},
    addressComponent: {adcode: '110105', city: '北京市'},
  })
  expect(getCommonData().merchantInfo.merchantId).toBe(32)

  // These are read before the user is forgotten, as they are gone afterwards. Searching the whole
  // data as text also finds a copy that is left under another key. Only the district may remain.
  const {address, longitude} = getCommonData().changedPosition
  await change(forgetUser)
  expect(getCommonData().changedPosition).toMatchObject({reGeocodeName: '朝阳区', addressComponent: {adcode: '110105'}})
  const left = JSON.stringify(getCommonData())
  expect(left).not.toContain(address)
  expect(left).not.toContain(String(longitude))
})

test('a guest chooses among the places nearby', async () => {
  const {sent} = await open()
  expect(sent('*/address/list')).toEqual([])
  expect(screen.queryByText('我的收货地址')).toBeNull()
  await press(/云和大厦/)
  expect(getCommonData().changedPosition).toMatchObject({poi: {name: '云和大厦'}, addressComponent: {adcode: '310101'}})
})

test('a phone that is located late doesn’t replace the place that was chosen meanwhile', async () => {
  await open(mobiles.shopper)
  // The location takes 5000 ms. The page that asked for it is closed meanwhile and a new one
  // opened, so the late answer belongs to a page that is no longer shown.
  phoneIn('上海市', 5000)
  await press('重新定位')
  await change(NavigationService.goBack)
  await change(() => NavigationService.navigate('PoiPicker', {}))
  await press('展开全部地址')
  await press(/林知秋/)
  await pass(5000)
  expect(getCommonData().changedPosition).toMatchObject({poi: {name: '槐荫小区'}})
})

test('a shopper who can’t be located is told so, and keeps the place', async () => {
  const {stack} = await open()
  // Kept from before the attempt, to compare with the data after it.
  const {changedPosition, merchantInfo} = getCommonData()
  phoneIn()
  jest.spyOn(console, 'warn').mockReturnValueOnce()
  await press('重新定位')
  expect(screen.getByText('没有获取到您的位置')).toBeOnTheScreen()
  expect(stack()).toEqual(['Main', 'NearbyStore'])
  expect(getCommonData()).toMatchObject({changedPosition, merchantInfo})
})
