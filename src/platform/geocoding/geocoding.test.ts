/*
 * Tests the three ways to turn points into places and back: the native map service, the phone's
 * own geocoder and the browser's replacement. The native service is played by a mock whose answers
 * the test sends as events, and Expo's geocoders are mocked as well. The order of the setup
 * matters, because the module looks for the service while it loads.
 */
import {reverseGeocodeAsync} from 'expo-location'
import type {LocationGeocodedAddress} from 'expo-location'
import {Location} from 'expo-location/next'
import {DeviceEventEmitter, NativeModules} from 'react-native'
import type {Geocoding} from '.'
import {geocoding as browser} from './index.web'
import {phone} from './phone'

jest.mock('expo-location', () => ({reverseGeocodeAsync: jest.fn()}))
jest.mock('expo-location/next', () => ({Location: {geocode: jest.fn()}}))

const reGeocodeByAmap = jest.fn()
// Has only one of the operations, so `poiSearch` falls through to the phone's geocoder in the
// tests below.
NativeModules.GeocodeManager = {reGeocodeByAmap, addListener() {}, removeListeners() {}}
/**
 * Loaded here and not by an import, which would run before the mock service is in place.
 */
const {geocoding} = jest.requireActual<{geocoding: Geocoding}>('.')

/**
 * Native events arrive through this emitter, so the module's listener hears what is sent here.
 */
const answer = (event: object) => DeviceEventEmitter.emit('geocode', event)

test('each answer of the map service reaches the request that it belongs to', async () => {
  const requests = [
    geocoding.reGeocodeByAmap(31.2, '121.5'),
    geocoding.reGeocodeByAmap(23, 113),
    geocoding.reGeocodeByAmap(0, 0),
    geocoding.reGeocodeByAmap(1, 1),
  ]
  // The ids are made inside the module, so the test takes them from the calls that the service
  // received.
  const [first, second, third, fourth] = reGeocodeByAmap.mock.calls.map(([id]) => id)
  // The service gets text: the number 31.2 arrives as "31.2".
  expect(reGeocodeByAmap.mock.calls[0]).toEqual([first, '31.2', '121.5'])

  // An unknown id must disturb nobody, and the second request is answered before the first, so
  // matching by order would fail.
  answer({requestId: 'of somebody else', data: {adCode: '1'}})
  answer({requestId: second, data: {adCode: '440106'}})
  answer({requestId: first, data: {adCode: '310101'}})
  answer({requestId: third, error: {code: 1}})
  answer({requestId: fourth, data: null})

  await expect(requests[0]).resolves.toEqual({adCode: '310101'})
  await expect(requests[1]).resolves.toEqual({adCode: '440106'})
  await expect(requests[2]).rejects.toMatchObject({reason: 'failed'})
  await expect(requests[3]).resolves.toEqual({}) // Nothing was found.
})

const house = {region: '上海市', city: '上海市', district: '黄浦区', street: '瞿溪路', streetNumber: '1077号'}
const inEnglish = {region: 'Shanghai', city: 'Shanghai', district: 'Huangpu District', street: 'Quxi Road'}

// A name that is only the house number gets the street before it, while a real name stays as it
// is. Shanghai is both region and city, but stands once in the address.
test.each([
  {found: {...house, name: '1077号'}, name: '瞿溪路1077号', address: '上海市黄浦区瞿溪路1077号'},
  {found: {...house, name: '梧桐里小区'}, name: '梧桐里小区', address: '上海市黄浦区瞿溪路1077号'},
  {found: inEnglish, name: 'Quxi Road', address: 'Shanghai Huangpu District Quxi Road'},
])('without the service the phone knows one place: $name', async ({found, name, address}) => {
  jest.mocked(reverseGeocodeAsync).mockResolvedValueOnce([found as LocationGeocodedAddress])
  const spot = {latitude: 31.2, longitude: 121.5}
  expect(await phone.reGeocodeByAmap(31.2, 121.5)).toMatchObject({POIName: name, pois: [{...spot, name, address}]})
  // The phone's geocoder gets a shifted point: 31.2, 121.5 becomes about 31.202019, 121.495555.
  // The place found still carries the caller's own point.
  const gps = {latitude: expect.closeTo(31.202019, 5), longitude: expect.closeTo(121.495555, 5)}
  expect(reverseGeocodeAsync).toHaveBeenLastCalledWith(gps)
})

test('an Android phone that may not be located still finds a place by its name', async () => {
  // Only the lookup by point fails here. The search by name must still give its result.
  jest.mocked(reverseGeocodeAsync).mockRejectedValueOnce(new Error('Not authorized'))
  const coordinates = {latitude: 31.202019, longitude: 121.495555}
  const address = {coordinates, formattedAddress: '上海市黄浦区瞿溪路1077号'}
  jest.mocked(Location.geocode).mockResolvedValueOnce([address as Awaited<ReturnType<typeof Location.geocode>>[0]])
  // The shift runs the other way here: the geocoder's 31.202019, 121.495555 comes back as about
  // 31.2, 121.5.
  const spot = {latitude: expect.closeTo(31.2, 5), longitude: expect.closeTo(121.5, 5)}
  const found = {...spot, name: '梧桐里小区', address: address.formattedAddress}
  expect(await geocoding.poiSearch('梧桐里小区', 'all')).toMatchObject({pois: [found]})
})

test('a phone without a geocoder finds no place', async () => {
  // A geocoder that fails counts as an empty result, not as an error for the caller.
  jest.mocked(Location.geocode).mockRejectedValueOnce(new Error())
  expect(await geocoding.poiSearch('药房', 'all')).toEqual({pois: []})
})

// The same estate name under another city must give undefined, not the point in Shanghai.
test('the browser finds an address only in its own city', async () => {
  expect(await browser.geocode('上海市黄浦区梧桐里小区')).toEqual({latitude: 31.195861, longitude: 121.479216})
  expect(await browser.geocode('北京市朝阳区梧桐里小区')).toBeUndefined()
})

test('the browser names a point only near the places that it knows', async () => {
  expect(await browser.reGeocodeByAmap(31.2, 121.48)).toMatchObject({adCode: '310101', POIName: '云和大厦'})
  // A point far from the known places still resolves, but with an empty list and no name.
  const inChengdu = await browser.reGeocodeByAmap(30.6535, 104.0837)
  expect(inChengdu).toEqual({pois: []})
})
