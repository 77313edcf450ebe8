/*
 * Answers questions about places with the native map service where it has the operation, and
 * otherwise with the phone's own geocoder. The service takes a request without returning a result
 * and answers later by an event, so each request waits in a map under its id until that event
 * comes.
 */
import {withTimeout} from 'es-toolkit/promise/withTimeout'
import {NativeEventEmitter} from 'react-native'
import {PlatformError, withReason} from '../error'
import {getNativeModule} from '../native-module'
import {phone} from './phone'
import type {Geocoding} from './types'

export type {Address, Geocoding, Poi, Surroundings} from './types'

type Operation = 'reGeocode' | 'reGeocodeByAmap' | 'poiSearch'

interface Answer {
  requestId: string
  /** Null or missing if nothing was found. */
  data?: object | null
  error?: unknown
}

const service = getNativeModule<Record<Operation, (requestId: string, ...texts: string[]) => void>>('GeocodeManager')

/**
 * Requests without an answer yet, by id. An entry goes when its answer arrives.
 */
const waiting = new Map<string, (answer: Answer) => void>()
let count = 0

if (service) {
  new NativeEventEmitter<{geocode: [Answer]}>(service as never).addListener('geocode', (answer) => {
    // An answer with an unknown id is ignored.
    waiting.get(answer.requestId)?.(answer)
    waiting.delete(answer.requestId)
  })
}

/**
 * Gives undefined, not a promise, if the service lacks the operation, so that `??` below can turn
 * to the phone. An error from the service itself rejects and doesn't lead there.
 */
function ask(operation: Operation, ...args: (number | string)[]) {
  const send = service?.[operation]
  if (!send) return undefined
  return new Promise<object>((resolve, reject) => {
    // The counter keeps two requests of the same millisecond apart.
    const requestId = `${operation}-${Date.now()}-${++count}`
    // Stored before the request is sent, so that even an immediate answer finds it. Finding
    // nothing isn't an error, and gives an empty object.
    waiting.set(requestId, ({data, error}) =>
      error ? reject(new PlatformError('failed', undefined, {cause: error})) : resolve(data ?? {}),
    )
    send(requestId, ...args.map(String))
  })
}

// A phone's own geocoder may never answer.
const PATIENCE_MS = 20_000
const askPhone = <Result>(work: () => Promise<Result>) => withReason(withTimeout(work, PATIENCE_MS))

export const geocoding: Geocoding = {
  reGeocode: (...point) => ask('reGeocode', ...point) ?? askPhone(() => phone.reGeocode(...point)),
  reGeocodeByAmap: (...point) => ask('reGeocodeByAmap', ...point) ?? askPhone(() => phone.reGeocodeByAmap(...point)),
  poiSearch: (...search) => ask('poiSearch', ...search) ?? askPhone(() => phone.poiSearch(...search)),
  // The service has no such operation, so this goes straight to the phone.
  geocode: (address) => askPhone(() => phone.geocode(address)),
}
