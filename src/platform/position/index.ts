import type {GeolocationError, GeolocationResponse} from '@react-native-community/geolocation'
import {withTimeout} from 'es-toolkit/promise/withTimeout'
import {DeviceEventEmitter} from 'react-native'
import {PlatformError, withReason} from '../error'
import {getNativeModule} from '../native-module'
import {permissions} from '../permissions'
import type {LocatedPlace, Position} from './types'

export type {LocatedPlace, Position}

interface Answer {
  data?: LocatedPlace
  error?: {code?: number | string}
}

// Indoors a phone may search for ever.
const PATIENCE_MS = 20_000
// Without a limit Android gives the last position that it knows, however old. With less than two minutes it may find each
// new one worse than that, and never answer.
const MAX_AGE_MS = 120_000

/** How the map service says that it may not locate the phone, and how the phone itself does. */
const NO_PERMISSION = 12
const DENIED = 1

const service = getNativeModule<{location(): Promise<Answer> | void; stopLocation(): void}>('LocationManager')

async function askService(): Promise<LocatedPlace> {
  let stopListening = () => {}
  const answer = () =>
    new Promise<Answer>((resolve) => {
      // Android answers with this event, iOS through the promise.
      const subscription = DeviceEventEmitter.addListener('AMapLocationResultEvent', resolve)
      stopListening = () => subscription.remove()
      Promise.resolve(service?.location?.()).then(
        (located) => located?.data && resolve(located),
        (error) => resolve({error}),
      )
    })
  try {
    const {data, error} = await withTimeout(answer, PATIENCE_MS)
    if (data && !error) return {...data, latitude: Number(data.latitude), longitude: Number(data.longitude)}
    throw new PlatformError(error?.code === NO_PERMISSION ? 'denied' : 'failed', undefined, {cause: error})
  } finally {
    stopListening()
    service?.stopLocation?.()
  }
}

/**
 * Android's own way, which needs no Google services: those are missing on most phones in China. The network finds a phone
 * within seconds, also indoors. Satellites serve where it doesn't.
 */
async function askPhone(): Promise<LocatedPlace> {
  const {default: phone} = await import('@react-native-community/geolocation')
  // Otherwise Android would ask a person who has allowed only a rough position for the exact one, each time anew.
  phone.setRNConfiguration({skipPermissionRequests: true, locationProvider: 'android'})
  const search = (enableHighAccuracy: boolean, timeout: number) =>
    new Promise<GeolocationResponse>((resolve, reject) =>
      phone.getCurrentPosition(resolve, reject, {enableHighAccuracy, timeout, maximumAge: MAX_AGE_MS}),
    )
  try {
    const {coords} = await search(false, PATIENCE_MS * 0.4).catch(() => search(true, PATIENCE_MS * 0.6))
    return {latitude: coords.latitude, longitude: coords.longitude}
  } catch (error) {
    const {code, message} = error as GeolocationError
    throw new PlatformError(code === DENIED ? 'denied' : 'failed', message, {cause: error})
  }
}

export const position: Position = {
  async locate() {
    // When the phone can't even ask, locating shows whether it may.
    if (!(await permissions.request('location').catch(() => true))) throw new PlatformError('denied')
    return withReason(service ? askService() : askPhone())
  },
}
