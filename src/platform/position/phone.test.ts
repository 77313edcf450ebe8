/*
 * Checks how `locate` works on a phone without the map service's module: through the geolocation
 * library on Android and through expo-location on an iPhone. Both libraries are mocks, and each
 * row says what they answer. The result is either the place, already moved to the map's
 * coordinates, or an error with its reason.
 */
import Geolocation from '@react-native-community/geolocation'
import type {GeolocationError, GeolocationResponse} from '@react-native-community/geolocation'
import * as apple from 'expo-location'
import type {LocationObject} from 'expo-location'
import {system} from '../system'
import {position} from '.'

// The permission is granted here, so the reason "denied" can only come from the location
// libraries' own errors.
jest.mock('../permissions', () => ({permissions: {request: async () => true}}))
jest.mock('expo-location', () => ({getLastKnownPositionAsync: jest.fn(), getCurrentPositionAsync: jest.fn()}))
jest.mock('@react-native-community/geolocation', () => ({
  __esModule: true,
  default: {setRNConfiguration() {}, getCurrentPosition: jest.fn()},
}))

const search = jest.mocked(Geolocation.getCurrentPosition)
/**
 * One object serves as the answer of both libraries, since only the coordinates matter.
 */
const here = {coords: {latitude: 31.2, longitude: 121.5}} as GeolocationResponse & LocationObject
const hereOnMap = {latitude: expect.closeTo(31.197967, 5), longitude: expect.closeTo(121.504429, 5)}
/**
 * Turns a rejection into a value, so that one matcher checks places and errors alike.
 */
const locate = () => position.locate().catch((error) => error)

/**
 * As in the browser's geolocation standard, 1 means that the permission is denied and 2 that no
 * position is available.
 */
const [off, denied] = [{code: 2}, {code: 1}] as [GeolocationError, GeolocationError]

test.each([
  {why: 'by the network', answers: [here], result: hereOnMap},
  {why: 'by satellites if the network fails', answers: [off, here], result: hereOnMap},
  {why: 'not at all if both fail', answers: [off, off], result: {reason: 'failed'}},
  {why: 'only if the person allows it', answers: [denied, denied], result: {reason: 'denied'}},
])('without the map service, an Android phone is located $why', async ({answers, result}) => {
  const {restore} = jest.replaceProperty(system, 'isIOS', false)
  for (const answer of answers) {
    // Answers queue up, one for each search, in the order of the row.
    search.mockImplementationOnce((find, fail) => ('coords' in answer ? find(answer) : fail?.(answer)))
  }
  expect(await locate()).toMatchObject(result)
  // The first search must do without high accuracy and the second must ask for it. So a row with
  // two answers also proves that a second search took place.
  const satellites = expect.objectContaining({enableHighAccuracy: answers.length > 1})
  expect(search).toHaveBeenLastCalledWith(expect.anything(), expect.anything(), satellites)
  restore()
})

const refused = Object.assign(new Error(), {code: 'ERR_DENIED_FOREGROUND_LOCATION_PERMISSION'})

test.each([
  {why: 'where it was a moment ago', last: async () => here, result: hereOnMap},
  {why: 'anew after a while', now: async () => here, result: hereOnMap},
  {why: 'not at all if it never answers', now: () => new Promise<never>(() => {}), result: {reason: 'failed'}},
  {why: 'only if the person allows it', last: () => Promise.reject(refused), result: {reason: 'denied'}},
])('without the map service, an iPhone is located $why', async ({last, now, result}) => {
  // The clock must be replaced before `locate` starts, or its timers would run in real time.
  jest.useFakeTimers()
  // Null means that the phone knows no recent position, which makes `locate` ask for a new one.
  jest.mocked(apple.getLastKnownPositionAsync).mockImplementation(last ?? (async () => null))
  jest.mocked(apple.getCurrentPositionAsync).mockImplementation(now)
  const located = locate()
  // For the row that never answers, `locate` has to give up within these 20 seconds.
  await jest.advanceTimersByTimeAsync(20_000)
  expect(await located).toMatchObject(result)
  jest.useRealTimers()
})
