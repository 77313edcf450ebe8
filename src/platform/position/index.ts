import {withTimeout} from 'es-toolkit/promise/withTimeout'
import {DeviceEventEmitter} from 'react-native'
import {PlatformError, withReason} from '../error'
import {describe} from '../geocoding/phone'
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
const NO_PERMISSION = 12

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

async function askPhone(): Promise<LocatedPlace> {
  const {getCurrentPositionAsync} = await import('expo-location')
  const {latitude, longitude} = (await getCurrentPositionAsync()).coords
  return {latitude, longitude, ...(await describe(latitude, longitude).catch(() => ({})))}
}

export const position: Position = {
  async locate() {
    // When the phone can't even ask, locating shows whether it may.
    if (!(await permissions.request('location').catch(() => true))) throw new PlatformError('denied')
    return withReason(service ? askService() : withTimeout(askPhone, PATIENCE_MS))
  },
}
