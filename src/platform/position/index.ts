import type {GeolocationResponse} from '@react-native-community/geolocation'
import {withTimeout} from 'es-toolkit/promise/withTimeout'
import {DeviceEventEmitter} from 'react-native'
import {PlatformError, withReason} from '../error'
import {getNativeModule} from '../native-module'
import {permissions} from '../permissions'
import {system} from '../system'
import {gpsToMap} from './shifted-maps'
import type {LocatedPlace, Position} from './types'

export type {LocatedPlace, Position}

interface Answer {
  data?: LocatedPlace
  error?: {code?: number | string}
}

// Indoors a phone may never find its position.
const PATIENCE_MS = 20_000
// Without a limit Android gives its last known position, however old that is. With less than two minutes it may discard
// each new position as worse than the old one, and never answer.
const MAX_AGE_MS = 120_000

const SERVICE_DENIED = 12
const ANDROID_DENIED = 1
const IPHONE_DENIED = 'ERR_DENIED_FOREGROUND_LOCATION_PERMISSION'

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
    throw new PlatformError(error?.code === SERVICE_DENIED ? 'denied' : 'failed', undefined, {cause: error})
  } finally {
    stopListening()
    service?.stopLocation?.()
  }
}

/**
 * Uses Android's own location service. Google's is missing on most phones in China. The network locates a phone within
 * seconds, even indoors. Satellites are asked only if the network fails.
 */
async function findAndroidPhone() {
  const {default: phone} = await import('@react-native-community/geolocation')
  // Without this, Android would ask for the exact position each time, if the person has allowed only a rough one.
  phone.setRNConfiguration({skipPermissionRequests: true, locationProvider: 'android'})
  const search = (enableHighAccuracy: boolean, timeout: number) =>
    new Promise<GeolocationResponse>((resolve, reject) =>
      phone.getCurrentPosition(resolve, reject, {enableHighAccuracy, timeout, maximumAge: MAX_AGE_MS}),
    )
  return search(false, PATIENCE_MS * 0.4).catch(() => search(true, PATIENCE_MS * 0.6))
}

/** Android's library isn't linked on iPhones: see react-native.config.js. */
async function findIPhone() {
  const phone = await import('expo-location')
  return (await phone.getLastKnownPositionAsync({maxAge: MAX_AGE_MS})) ?? phone.getCurrentPositionAsync()
}

async function askPhone(): Promise<LocatedPlace> {
  try {
    const {coords} = await (system.isIOS ? withTimeout(findIPhone, PATIENCE_MS) : findAndroidPhone())
    return await gpsToMap(coords)
  } catch (error) {
    const {code, message} = error as {code?: number | string; message: string}
    const isDenied = code === ANDROID_DENIED || code === IPHONE_DENIED
    throw new PlatformError(isDenied ? 'denied' : 'failed', message, {cause: error})
  }
}

export const position: Position = {
  canLocate: true,
  async locate() {
    // If asking for the permission fails, the phone is located anyway, which shows whether that is allowed.
    if (!(await permissions.request('location').catch(() => true))) throw new PlatformError('denied')
    return withReason(service ? askService() : askPhone())
  },
}
