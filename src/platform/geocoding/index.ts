import {NativeEventEmitter} from 'react-native'
import type {NativeModule} from 'react-native'
import {PlatformError, withReason} from '../error'
import {getNativeModule} from '../native-module'
import {describe} from './phone'
import type {Geocoding} from './types'

export type {Address, Geocoding, Poi, Surroundings} from './types'

type Operation = keyof Geocoding

interface Answer {
  requestId: string
  data?: object
  error?: unknown
}

const service = getNativeModule<NativeModule & Record<Operation, (requestId: string, ...texts: string[]) => void>>(
  'GeocodeManager',
)

const waiting = new Map<string, (answer: Answer) => void>()
let count = 0

if (service) {
  new NativeEventEmitter(service as NativeModule).addListener('geocode', (answer: Answer) => {
    waiting.get(answer.requestId)?.(answer)
    waiting.delete(answer.requestId)
  })
}

/** The service answers with an event that carries the request's id. */
const ask = (operation: Operation, ...args: (number | string)[]) =>
  new Promise<object>((resolve, reject) => {
    if (!service?.[operation]) throw new PlatformError('unavailable', `${operation} not found`)
    const requestId = `${operation}-${Date.now()}-${++count}`
    waiting.set(requestId, ({data = {}, error}) =>
      error ? reject(new PlatformError('failed', undefined, {cause: error})) : resolve(data),
    )
    service[operation](requestId, ...args.map(String))
  })

export const geocoding: Geocoding = {
  reGeocode: (latitude, longitude) =>
    service ? ask('reGeocode', latitude, longitude) : withReason(describe(Number(latitude), Number(longitude))),
  reGeocodeByAmap: (latitude, longitude) => ask('reGeocodeByAmap', latitude, longitude),
  poiSearch: (keyword, city) => ask('poiSearch', keyword, city),
}
