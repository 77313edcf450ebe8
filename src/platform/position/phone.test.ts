import Geolocation from '@react-native-community/geolocation'
import type {GeolocationError, GeolocationResponse} from '@react-native-community/geolocation'
import {position} from '.'

jest.mock('../permissions', () => ({permissions: {request: async () => true}}))

const search = jest.spyOn(Geolocation, 'getCurrentPosition')
const here = {coords: {latitude: 31.2, longitude: 121.5}} as GeolocationResponse
const [off, denied] = [{code: 2}, {code: 1}] as [GeolocationError, GeolocationError]

test.each([
  {why: 'by the network', answers: [here], result: here.coords},
  {why: 'by satellites where the network can’t', answers: [off, here], result: here.coords},
  {why: 'by nothing', answers: [off, off], result: {reason: 'failed'}},
  {why: 'when the person refuses', answers: [denied, denied], result: {reason: 'denied'}},
])('a phone is located without the map service $why', async ({answers, result}) => {
  for (const answer of answers) {
    search.mockImplementationOnce((find, fail) => ('coords' in answer ? find(answer) : fail?.(answer)))
  }
  expect(await position.locate().catch((error) => error)).toMatchObject(result)
  const satellites = expect.objectContaining({enableHighAccuracy: answers.length > 1})
  expect(search).toHaveBeenLastCalledWith(expect.anything(), expect.anything(), satellites)
})
