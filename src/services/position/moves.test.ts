/*
 * Moves the app between Shanghai and Beijing on real pages against a sandbox backend, and checks
 * that the shop follows the place. `phoneIn` sets where the phone is found, `start` opens the
 * market, and `served` reads which merchant and host the app uses at that moment. The order of
 * locating, choosing and looking up is set by delays and by trouble that the sandbox makes for the
 * lookup.
 */
import {screen} from '@testing-library/react-native'
import {delay} from 'es-toolkit/promise/delay'
import type {PageName} from '@/constants/routes'
import {geocoding} from '@/platform/geocoding'
import {position} from '@/platform/position'
import {forgetPerson, getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import {androidPhone, phoneIn} from '@/testing/phone'
import type {Sandbox} from '../../../sandbox/control-client'
import {moveTo} from '.'

jest.mock('@/platform/geocoding', () => jest.requireActual('@/platform/geocoding/index.web'))

/**
 * The request that finds the merchant of a place. Tests slow it down or let it fail to change the
 * order of events.
 */
const LOOKUP = '*/matchByGeoLocation'
const SHANGHAI = {merchantId: 31, host: 'shanghai.mall.example'}
const BEIJING = {merchantId: 32, host: 'beijing.mall.example'}

const mapOfBeijing = {changedPosition: true, from: 'home', center: '116.480631,39.996312'}
const inShanghai = {now: {latitude: 31.2, longitude: 121.4}}

const open = (name: PageName, params = {}) => change(() => NavigationService.push(name, params))
const openMarket = () => change(() => NavigationService.navigate('Market'))

/** Opens the market. `served` tells whose goods the shop shows, and whose pages the market. */
async function start(also: PageName[] = []) {
  const {sandbox, sent} = await openPage(
    'Market',
    {},
    {
      as: mobiles.shopper,
      also,
      before: ({setData}) => setData({designPages: {home: {widgets: []}, market: {widgets: []}}}),
    },
  )
  // A function, because the values change during a test. The merchant comes from the common data
  // and the host from the latest page list request, so a comparison fails if only one of them has
  // moved.
  const served = () => ({
    merchantId: getCommonData().merchantInfo.merchantId,
    host: sent('*/page/list').at(-1)?.query.host,
  })
  return {sandbox, sent, served}
}

// `search` warns about each failure to find the phone.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())

// The shop is Shanghai's at first, and the phone is found in Beijing 2000 ms after the button. In
// the last row the picker is opened without `changedPosition`, and locating there must leave the
// app's place and shop alone.
test.each<{page: PageName; params?: object; button: string; place: string; is: object}>([
  {page: 'PoiMapPicker', params: mapOfBeijing, button: '定位到我的位置', place: '银杏大厦', is: BEIJING},
  {page: 'PoiPicker', button: '重新定位', place: '银杏大厦', is: BEIJING},
  {page: 'SwitchLocation', params: inShanghai, button: '重新定位', place: '银杏大厦', is: BEIJING},
  {page: 'PoiMapPicker', params: {auto: '1'}, button: '定位到我的位置', place: '点击获取定位', is: SHANGHAI},
])('after $button on $page, $place shows with the right shop', async (row) => {
  phoneIn()
  const {served} = await start(['Home', row.page])
  expect(served()).toEqual(SHANGHAI)
  await open(row.page, row.params)
  phoneIn('北京市', 2000)
  await press(row.button)
  await pass(2000)
  await openMarket()
  expect(screen.getByText(row.place)).toBeVisible()
  expect(served()).toEqual(row.is)
})

// The choice is made after 500 ms and its lookup takes 3000 ms, so the answer comes at about 3500
// ms. A phone found after 2000 ms is earlier than that, one found after 6000 ms later. Neither may
// replace the chosen place, because `locateInBackground` moves the app only while it has none.
test.each([
  {when: 'before the lookup is answered', locatedAfter: 2000},
  {when: 'after the lookup is answered', locatedAfter: 6000},
  {when: 'before the place is chosen, but its merchant later', locatedAfter: 0},
])('a chosen place keeps its merchant if the phone is located $when', async ({locatedAfter}) => {
  phoneIn('上海市', locatedAfter)
  const {sandbox, served} = await start(['Home', 'PoiMapPicker'])
  await sandbox.trouble(LOOKUP, {does: 'slow', ms: 3000, times: 1})
  await open('PoiMapPicker', mapOfBeijing)
  await pass(500)
  await press(/晴川公寓/)
  // Long enough for the phone that is found after 6000 ms.
  await pass(8000)
  expect(screen.getByText('晴川公寓')).toBeVisible()
  expect(served()).toEqual(BEIJING)
})

test('if the lookup fails, the shop stays as it was, and the market asks again on a return', async () => {
  phoneIn()
  const {sandbox, served} = await start(['Home', 'PoiMapPicker'])
  await open('PoiMapPicker', mapOfBeijing)
  await pass(500)
  // `moveTo` stores the place before it looks up the merchant. So the page shows the new address
  // while the shop is still Shanghai's, until a return to the market asks again.
  await sandbox.trouble(LOOKUP, {does: 'offline', times: 2})
  await press(/晴川公寓/)
  expect(screen.getByText('晴川公寓')).toBeVisible()
  expect(served()).toEqual(SHANGHAI)
  await open('About')
  await change(NavigationService.goBack)
  expect(served()).toEqual(BEIJING)
})

// In the first row Beijing's late answer must not win over the newer move, even though the newer
// lookup fails: the merchant from before both moves stays. In the second row the person hasn't
// moved, so the answer still counts.
test.each<{meanwhile: string; does(sandbox: Sandbox): unknown; is: object}>([
  {
    meanwhile: 'moves on, but the next lookup fails',
    async does(sandbox) {
      await sandbox.trouble(LOOKUP, {does: 'offline', times: 1})
      void moveTo({latitude: 31.2, longitude: 121.4, addressComponent: {adcode: '310101'}})
    },
    is: SHANGHAI,
  },
  // The coordinates get less exact then, which is no move.
  {meanwhile: 'signs out', does: () => change(forgetPerson), is: BEIJING},
])('a person $meanwhile while Beijing’s merchant is being looked up: the shop becomes $is.host', async ({does, is}) => {
  phoneIn('上海市')
  const {sandbox, served} = await start()
  await sandbox.trouble(LOOKUP, {does: 'slow', ms: 3000, times: 1})
  // Not awaited, since `moveTo` ends only after the lookup. The place has its `adcode`, so the
  // lookup doesn't wait for names.
  void moveTo({latitude: 39.90923, longitude: 116.43771, addressComponent: {adcode: '110105'}})
  // The delay holds for one request. Beijing's has to be sent before the next trouble is set, or
  // the wrong lookup would be slow.
  await settle()
  await does(sandbox)
  await pass(3000)
  expect(served()).toEqual(is)
})

test('a shopper who allows to be located only after the market has opened gets the market of their town', async () => {
  androidPhone()
  phoneIn('北京市')
  await refresh('showLocationPrompt', false) // This is so after a start by a link to another page.
  const {served} = await start()
  expect(served()).toEqual(SHANGHAI)
  await press('同意')
  expect(served()).toEqual(BEIJING)
})

test('where locating always fails, as in a browser, nobody is asked for it, and the app begins in its home town', async () => {
  androidPhone()
  const canLocate = jest.replaceProperty(position, 'canLocate', false)
  const {served} = await start()
  expect(screen.queryByText('不同意')).toBeNull()
  expect(screen.getByText('点击获取定位')).toBeVisible()
  expect(served()).toEqual(SHANGHAI)
  canLocate.restore()
})

test('if the codes of the phone’s area are late, the merchant is looked up without them, and again with them', async () => {
  // Taken before the spy is set, because the mock would otherwise call itself.
  const {reGeocodeByAmap} = geocoding
  jest.spyOn(geocoding, 'reGeocodeByAmap').mockImplementation(async (...spot) => {
    await delay(5000)
    return reGeocodeByAmap(...spot)
  })
  // Coordinates alone, so the area codes have to come from the geocoder. It takes 5000 ms and
  // `moveTo` waits 3000 ms, so the first lookup goes out without a city and another one follows
  // with it.
  phoneIn('上海市').mockResolvedValue({latitude: 30.286634, longitude: 120.123057})
  const {sent} = await start(['Home'])
  await pass(5000)
  // Sets, because it doesn't matter how often each lookup is sent.
  expect(new Set(sent(LOOKUP).map(({query}) => query.cityId))).toEqual(new Set(['', '330100']))
})
