import {DeviceEventEmitter, NativeModules} from 'react-native'
import type {Geocoding} from '.'

const reGeocodeByAmap = jest.fn()
NativeModules.GeocodeManager = {reGeocodeByAmap, addListener() {}, removeListeners() {}}
const {geocoding} = jest.requireActual<{geocoding: Geocoding}>('.')

const answer = (event: object) => DeviceEventEmitter.emit('geocode', event)

test('each answer of the map service reaches the request that it belongs to', async () => {
  const requests = [
    geocoding.reGeocodeByAmap(31.2, '121.5'),
    geocoding.reGeocodeByAmap(23, 113),
    geocoding.reGeocodeByAmap(0, 0),
  ]
  const [first, second, third] = reGeocodeByAmap.mock.calls.map(([id]) => id)
  expect(reGeocodeByAmap.mock.calls[0]).toEqual([first, '31.2', '121.5'])

  answer({requestId: 'of somebody else', data: {adCode: '1'}})
  answer({requestId: second, data: {adCode: '440106'}})
  answer({requestId: first, data: {adCode: '310101'}})
  answer({requestId: third, error: {code: 1}})

  await expect(requests[0]).resolves.toEqual({adCode: '310101'})
  await expect(requests[1]).resolves.toEqual({adCode: '440106'})
  await expect(requests[2]).rejects.toMatchObject({reason: 'failed'})
})

test('an operation that the service lacks is refused', async () => {
  await expect(geocoding.poiSearch('药房', 'all')).rejects.toMatchObject({reason: 'unavailable'})
})
