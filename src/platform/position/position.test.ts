/*
 * Checks `locate` with a fake of the map service's native module. Calling `location` only starts
 * the search, and the answer arrives later as a device event.
 */
import {DeviceEventEmitter, NativeModules} from 'react-native'
import type {Position} from '.'

jest.mock('../permissions', () => ({permissions: {request: async () => true}}))

const location = jest.fn()
const stopLocation = jest.fn()
NativeModules.LocationManager = {location, stopLocation}
/**
 * Imports run before the assignment above, so the module is loaded here, when the fake is already
 * in place.
 */
const {position} = jest.requireActual<{position: Position}>('.')

const SPOT = {latitude: '31.195861', longitude: '121.479216', adCode: '310101'}

// Coordinates arrive as strings and must become numbers. In the last row the error counts although
// there is data too.
test.each([
  {event: {data: SPOT}, result: {latitude: 31.195861, longitude: 121.479216, adCode: '310101'}},
  {event: {error: {code: 12}}, reason: 'denied'},
  {event: {data: SPOT, error: {code: 4}}, reason: 'failed'},
])('the map service answers $event', async ({event, result, reason}) => {
  location.mockImplementationOnce(async () => {
    setTimeout(() => DeviceEventEmitter.emit('AMapLocationResultEvent', event))
    return true
  })
  const located = await position.locate().catch((error) => error)
  expect(located).toEqual(result ?? expect.objectContaining({reason}))
  // The search must be stopped after a failure as well.
  expect(stopLocation).toHaveBeenCalled()
})
