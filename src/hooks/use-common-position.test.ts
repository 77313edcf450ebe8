/*
 * Runs useCommonPosition with the phone's locating, the geocoder and the system module mocked. The
 * tests steer it by writing showLocationPrompt, autoPosition and changedPosition to the shared
 * data, then read what the rendered hooks return. Geocoder answers that a test holds back show
 * what happens while a name is missing or comes too late. The shared data and the storage outlive
 * a test, so both are emptied before each one.
 */
import {act, renderHook} from '@testing-library/react-native'
import {PlatformError} from '@/platform/error'
import {geocoding} from '@/platform/geocoding'
import {position} from '@/platform/position'
import {storage} from '@/platform/storage'
import {getCommonData, refresh} from '@/services/common-data'
import {useCommonPosition} from './use-common-position'

jest.mock('@/platform/system', () => ({system: {isAndroid: true, getWindowSize: () => ({})}}))
jest.mock('@/platform/position', () => ({position: {locate: jest.fn()}}))
jest.mock('@/platform/geocoding', () => ({geocoding: {reGeocodeByAmap: jest.fn()}}))

const found = jest.mocked(position.locate)
const surroundings = jest.mocked(geocoding.reGeocodeByAmap)

const SHANGHAI = {longitude: 121.5, latitude: 31.2}
const BEIJING = {longitude: 116.4, latitude: 39.9}
/**
 * Keyed by longitude, by which the geocoder mock picks its answer. The second has no townCode, so
 * its list of codes ends with an empty text.
 */
const answers = {
  [SHANGHAI.longitude]: {adCode: '310101', townCode: '310101020000', POIName: '云和大厦'},
  [BEIJING.longitude]: {adCode: '110105', POIName: '银杏大厦'},
}

const open = async () => {
  const {result} = renderHook(useCommonPosition)
  // The empty act lets the promises that the effects start on mounting run on before the result is
  // read.
  await act(async () => {})
  return result
}

beforeEach(async () => {
  // While this is undefined, the hook starts no search by itself.
  await refresh('showLocationPrompt', undefined)
  await refresh('autoPosition', {})
  await refresh('changedPosition', {})
  await storage.clearStorage()
  // The reset also drops the rejection that a test may have left behind.
  found.mockReset().mockResolvedValue(SHANGHAI)
  surroundings.mockImplementation(async (_, longitude) => answers[Number(longitude)]!)
})

test('screens wait for the permission, share one search, and learn name and codes of the place', async () => {
  const first = await open()
  const second = await open()
  expect(first.current).toMatchObject({loading: true, location: {isDefault: true}})
  expect(found).not.toHaveBeenCalled()

  await act(() => refresh('showLocationPrompt', true))
  // Both hooks react to the permission, yet the phone is asked only once.
  expect(found).toHaveBeenCalledTimes(1)
  // The codes 310000 and 310100 come from the adCode 310101, and the fourth is the townCode.
  const named = {...SHANGHAI, reGeocodeName: '云和大厦', districts: ['310000', '310100', '310101', '310101020000']}
  for (const {current} of [first, second]) expect(current).toMatchObject({loading: false, location: named})

  await act(async () => void (await first.current.refresh()))
  expect(first.current).toMatchObject({loading: false, location: named})
  // The first search and the refresh are counted together in one entry.
  expect(JSON.parse((await storage.get('usePosition'))!)).toEqual([{time: expect.any(Number), count: 2}])

  // These are bare coordinates, so name and codes must be looked up again to match.
  await act(() => refresh('changedPosition', SHANGHAI))
  expect(first.current.location).toMatchObject(named)

  // A new search by the phone replaces the place that the person has chosen.
  await act(() => refresh('changedPosition', BEIJING))
  await act(async () => void (await first.current.refresh()))
  expect(first.current.location).toMatchObject(named)
})

test('nobody waits long for a name, which is added when it comes', async () => {
  jest.useFakeTimers()
  let answer = (_: object) => {}
  surroundings.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)))
  found.mockResolvedValue({longitude: 120.1, latitude: 30.2})
  await refresh('showLocationPrompt', true)
  const screen = await open()
  expect(screen.current.loading).toBe(true)
  // By then the wait for the name is over, though its promise is still open, so loading ends with
  // the coordinates alone.
  await act(() => jest.advanceTimersByTimeAsync(3000))
  expect(screen.current).toMatchObject({loading: false, location: {longitude: 120.1}})
  await act(async () => answer({adCode: '330106', POIName: '听荷大厦'}))
  const named = {reGeocodeName: '听荷大厦', addressComponent: {adcode: '330106'}}
  // The late name reaches the located place as well as the one in use.
  expect(screen.current).toMatchObject({location: named, autoPosition: named})
  jest.useRealTimers()
})

test('a refusal is remembered, and the app works with its home town', async () => {
  found.mockRejectedValue(new PlatformError('denied'))
  jest.spyOn(console, 'warn').mockReturnValueOnce()
  await refresh('showLocationPrompt', true)
  const {current} = await open()
  expect(current).toMatchObject({loading: false, location: {districts: expect.arrayContaining(['310101'])}})
  expect(getCommonData().showLocationPrompt).toBe(false)
  expect(await storage.get('rejectLocationPermission')).toBe('1')
})

test('a late answer about the last place changes nothing about the new one', async () => {
  let answer = (_: object) => {}
  // Only the first lookup hangs. The one for the next place is answered from the table.
  surroundings.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)))
  await refresh('changedPosition', {longitude: 113.3, latitude: 23.1})
  const screen = await open()
  await act(() => refresh('changedPosition', BEIJING))
  await act(async () => answer({adCode: '440106', POIName: '木棉大厦'}))
  expect(screen.current.location).toMatchObject({
    ...BEIJING,
    reGeocodeName: '银杏大厦',
    districts: ['110000', '110100', '110105', ''],
  })
})

test('a place that the geocoder knows nothing about is looked up again the next time', async () => {
  surroundings.mockResolvedValue({})
  await refresh('changedPosition', {longitude: 150, latitude: 30})
  expect((await open()).current.location).toEqual({longitude: 150, latitude: 30})
  // The calls of this mock aren't cleared in beforeEach, so only the difference counts.
  const asked = surroundings.mock.calls.length
  await open()
  expect(surroundings.mock.calls.length).toBe(asked + 1)
})
