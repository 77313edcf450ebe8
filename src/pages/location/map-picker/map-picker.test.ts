/*
 * Tests the map on which a place is picked: where it begins, when it looks up places, and where a
 * chosen place goes. The tests replace the position of the phone and slow down or break single
 * requests of the sandbox, so that late and failed answers come at known times. Results are read
 * from the stack of pages, the common data and the storage.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {ScrollView} from 'react-native'
import {geocoding} from '@/platform/geocoding'
import type {Spot} from '@/platform/map-view/types'
import {storage} from '@/platform/storage'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press, pressBack} from '@/testing/open-page'
import {androidPhone, phoneIn} from '@/testing/phone'

// The web implementation of geocoding runs here for real, so a spy on it counts true look-ups.
jest.mock('@/platform/geocoding', () => jest.requireActual('@/platform/geocoding/index.web'))

const HOME = {latitude: 31.195861, longitude: 121.479216}
const BEIJING = {latitude: 39.996312, longitude: 116.480631}
/**
 * This centre is HOME, but written as "longitude,latitude", so the numbers are the other way
 * round.
 */
const fromHome = {changedPosition: true, from: 'home', center: '121.479216,31.195861'}

const map = () => screen.getByTestId('map')
const moveMap = (to: Spot) => change(() => void fireEvent(map(), 'regionChangeComplete', to))

// `void` drops the mock that phoneIn returns, because a Jest hook may return only a promise or
// nothing.
beforeEach(() => void phoneIn('上海市'))

test('another city changes the merchant, and member cards are offered again', async () => {
  const {stack} = await openPage('PoiMapPicker', fromHome, {
    stored: {MemberCardStatus: '{"31":{"isReject":true}}'},
  })
  // The spy starts after the page has opened, so it counts only look-ups that the moves cause.
  const search = jest.spyOn(geocoding, 'reGeocodeByAmap')
  await moveMap({latitude: 23.1, longitude: 113.3})
  // 400 ms are less than the pause of 500 ms that a look-up needs, so the first spot is never
  // asked for.
  await pass(400)
  await moveMap(BEIJING)
  await pass(500)
  expect(search.mock.calls).toEqual([[BEIJING.latitude, BEIJING.longitude]])

  await press(/晴川公寓/)
  expect(stack()).toEqual(['Main'])
  expect(getCommonData()).toMatchObject({
    merchantInfo: {merchantId: 32, isQX: false},
    changedPosition: {poi: {name: '晴川公寓'}},
  })
  expect(await storage.get('merchantId')).toBe('32')
  // The refusal that was stored for merchant 31 is gone, so it no longer holds back an offer.
  expect(await storage.get('MemberCardStatus')).toBe('{"isOpen":false,"isReject":false}')
})

test('of two places that are chosen one after the other, the app moves to the second', async () => {
  const {sandbox} = await openPage('PoiMapPicker', fromHome)
  // Only the first look-up of a merchant is slow. It is still running when the second place is
  // chosen about 500 ms later, and its late answer must not replace the newer merchant.
  await sandbox.trouble('*/matchByGeoLocation', {does: 'slow', ms: 3000, times: 1})
  await press(/云和大厦/)
  await change(NavigationService.goBack)
  await change(() => NavigationService.navigate('PoiMapPicker', {...fromHome, center: '116.480631,39.996312'}))
  await pass(500)
  await press(/晴川公寓/)
  await pass(3000)
  expect(getCommonData()).toMatchObject({
    merchantInfo: {merchantId: 32},
    changedPosition: {poi: {name: '晴川公寓'}},
  })
})

test('if the merchant of the new place can’t be looked up, Home asks again', async () => {
  const {sandbox, shown} = await openPage(
    'PoiMapPicker',
    {...fromHome, center: '116.480631,39.996312'},
    {also: ['Home']},
  )
  await pass(500)
  // The look-up fails only once. The next one, made when Home shows, succeeds and brings merchant
  // 32.
  await sandbox.trouble('*/matchByGeoLocation', {does: 'offline', times: 1})
  await press(/晴川公寓/)
  expect(shown().name).toBe('Home')
  expect(getCommonData().merchantInfo.merchantId).toBe(32)
})

test('the address form gets the place, and the app stays where it is', async () => {
  // `over` puts the address form under the map, so the choice has a form to return to.
  const {shown, stack} = await openPage(
    'PoiMapPicker',
    {auto: '1', addressId: 7},
    {as: mobiles.shopper, over: [['CreateAddress', {addressId: 7}]]},
  )
  const {changedPosition} = getCommonData()
  await press(/云和大厦/)
  expect(stack()).toEqual(['Main', 'CreateAddress'])
  expect(shown().params).toMatchObject({addressId: 7, poi: {name: '云和大厦', adcode: '310101'}})
  // `toBe` compares identity, so even a new object with the same content would fail here.
  expect(getCommonData().changedPosition).toBe(changedPosition)
})

test('a place goes to the form that has opened the map, which keeps its values', async () => {
  // Two address forms are open, an empty one over the one for address 502. Only the upper form
  // opens the map.
  const {sent} = await openPage(
    'CreateAddress',
    {},
    {as: mobiles.shopper, over: [['CreateAddress', {addressId: 502}]], also: ['PoiMapPicker']},
  )
  await fill('姓名', '陆青杉')
  await press('定位')
  await press(/云和大厦/)
  expect(screen.getByDisplayValue('陆青杉')).toBeOnTheScreen()
  expect(screen.getByDisplayValue('云和大厦')).toBeOnTheScreen()

  // This closes the upper form. The lower one must still save its own name and place, not those
  // that were entered above it.
  await change(NavigationService.goBack)
  await press('保存')
  expect(sent('*/address/save')).toMatchObject([{body: {id: 502, receiverName: '林小满', poi: '梧桐里小区'}}])
})

test('a new address begins in the town where the phone was found on the map', async () => {
  await openPage('PoiMapPicker', fromHome, {as: mobiles.shopper, also: ['CreateAddress']})
  // The phone changes towns after the page has opened, so only the press on the locate button can
  // find the new one.
  phoneIn('北京市')
  await press('定位到我的位置')
  await change(() => NavigationService.navigate('CreateAddress'))
  expect(screen.getByText('北京市\u00A0朝阳区')).toBeVisible()
})

// The first row has both a centre and `auto`, which shows that the centre wins. A lone comma
// splits into two empty texts and gives no spot, so the map falls back to the app's place.
test.each([
  {why: 'the given centre', params: {center: '116.480631,39.996312', auto: '1'}, center: BEIJING},
  {why: 'the phone', params: {auto: '1'}, center: HOME},
  {why: 'the app’s place, when only a comma is given', params: {center: ','}, center: HOME},
])('the map begins at $why', async ({params, center}) => {
  await openPage('PoiMapPicker', params)
  expect(map().props.initialRegion).toMatchObject(center)
})

test('the back key closes the results of a search before it leaves the map', async () => {
  const {shown} = await openPage('PoiMapPicker', fromHome)
  const field = '请输入收货地址'
  await fill(field, '公寓')
  await pass(500)
  expect(screen.getByPlaceholderText(field)).toHaveDisplayValue('公寓')
  // The first press is used up by the results and empties the field. Only the second one leaves
  // the page.
  await pressBack()
  expect(shown().name).toBe('PoiMapPicker')
  expect(screen.getByPlaceholderText(field)).toHaveDisplayValue('')
  await pressBack()
  expect(shown().name).toBe('Home')
})

test('a drag through the places closes the keyboard, which hides most of them', async () => {
  await openPage('PoiMapPicker', fromHome)
  await fill('请输入收货地址', '公寓')
  await pass(500)
  const lists = screen.UNSAFE_getAllByType(ScrollView) // The places around the pin, and those that were found.
  expect(lists.map(({props}) => props.keyboardDismissMode)).toEqual(['on-drag', 'on-drag'])
})

test('the map waits for the phone, and begins at the home town if it can’t be found', async () => {
  // The phone gives up after 3000 ms without a place. Until then there is no centre, and so no
  // map.
  phoneIn(undefined, 3000)
  // Silences a single warning. Further ones would still be printed.
  jest.spyOn(console, 'warn').mockReturnValueOnce()
  await openPage('PoiMapPicker', {auto: '1'})
  expect(screen.queryByTestId('map')).toBeNull()
  await pass(3000)
  expect(map().props.initialRegion).toMatchObject(HOME)
})

test('the map asks for the consent to locate after a link on Android', async () => {
  androidPhone()
  await openPage('PoiMapPicker', {auto: '1'})
  expect(screen.queryByTestId('map')).toBeNull()
  // A refusal also ends the wait for the phone, so the map appears at the app's place.
  await press('不同意')
  expect(map().props.initialRegion).toMatchObject(HOME)
})
