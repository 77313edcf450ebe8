import Geolocation from '@react-native-community/geolocation'
import type {GeolocationError, GeolocationResponse} from '@react-native-community/geolocation'
import {position} from '.'

jest.mock('../permissions', () => ({permissions: {request: async () => true}}))

const search = jest.spyOn(Geolocation, 'getCurrentPosition')
const here = {coords: {latitude: 31.2, longitude: 121.5}} as GeolocationResponse
const hereOnMap = {latitude: expect.closeTo(31.197967, 5), longitude: expect.closeTo(121.504429, 5)}
const [off, denied] = [{code: 2}, {code: 1}] as [GeolocationError, GeolocationError]

test.each([
  {why: 'by the network', answers: [here], result: hereOnMap},
  {why: 'by satellites if the network fails', answers: [off, here], result: hereOnMap},
  {why: 'not at all if both fail', answers: [off, off], result: {reason: 'failed'}},
  {why: 'only if the person allows it', answers: [denied, denied], result: {reason: 'denied'}},
])('without the map service, a phone is located $why', async ({answers, result}) => {
  for (const answer of answers) {
    search.mockImplementationOnce((find, fail) => ('coords' in answer ? find(answer) : fail?.(answer)))
  }
  expect(await position.locate().catch((error) => error)).toMatchObject(result)
  const satellites = expect.objectContaining({enableHighAccuracy: answers.length > 1})
  expect(search).toHaveBeenLastCalledWith(expect.anything(), expect.anything(), satellites)
})
