import {isEqual} from 'es-toolkit/predicate/isEqual'
import {PlatformError} from '@/platform/error'
import {geocoding} from '@/platform/geocoding'
import type {Poi} from '@/platform/geocoding'
import {permissions} from '@/platform/permissions'
import {position} from '@/platform/position'
import {storage} from '@/platform/storage'
import {system} from '@/platform/system'
import {getCommonData, refresh} from '@/services/common-data'
import type {PositionInfo} from '@/services/common-data'
import {MapUtil} from '@/services/map'
import {countUse} from '@/services/usage-counter'
import {formattedDistricts} from '@/utils/address'

/** Once the person has refused, Home no longer asks on its own. */
export const REFUSED = 'rejectLocationPermission'

/** Where the phone is. Nothing in the app changes: `locate` has it work with the place. A refusal has the reason "denied". */
export async function getLocation(): Promise<PositionInfo> {
  const place = await position.locate()
  const {latitude, longitude, formattedAddress: address, country, province, city, district, street} = place
  return {
    latitude,
    longitude,
    address,
    addressComponent: {
      adcode: place.adCode,
      country,
      province,
      city,
      citycode: place.cityCode,
      district,
      street,
      streetNumber: place.number,
    },
    poi: {name: place.POIName, address, latitude, longitude},
  }
}

/** A place from a list, as the app works with it. */
export async function transChosenPoi(place: Pick<Poi, 'name' | 'address' | 'latitude' | 'longitude' | 'adcode'>) {
  const {name, address, adcode} = place
  const {number, ...area} = await geocoding.reGeocode(place.latitude, place.longitude)
  const point = {latitude: Number(place.latitude), longitude: Number(place.longitude)}
  const chosen: PositionInfo = {
    ...point,
    address,
    addressComponent: {...area, adcode, streetNumber: number},
    poi: {name, address, ...point},
  }
  return chosen
}

/** Whether the app may locate on its own; nothing while Home still has to find out. */
export async function mayLocate() {
  if (system.isHuaWei) return permissions.isGranted('location').catch(() => false)
  return system.isAndroid ? getCommonData().showLocationPrompt : true
}

async function remember(place: PositionInfo) {
  await storage.remove(REFUSED).catch(console.error)
  await refresh('rejectLocationPermission', false)
  await refresh('changedPosition', place)
  await refresh('autoPosition', place)
  void countUse('usePosition')
}

async function rememberRefusal() {
  if (system.isHuaWei) return refresh('rejectLocationPermission', true)
  if (!system.isAndroid) return
  await refresh('showLocationPrompt', false)
  await storage.set(REFUSED, '1').catch(console.error)
}

async function findPhone() {
  try {
    const place = await getLocation()
    await remember(place)
    return place
  } catch (error) {
    console.warn(error)
    if (error instanceof PlatformError && error.reason === 'denied') await rememberRefusal()
    return undefined
  }
}

let search: ReturnType<typeof findPhone> | undefined

/**
 * Finds the phone, and has the app work with the place, also where the shopper had chosen another. Without success:
 * nothing. What asks at the same time shares one search.
 */
export const locate = () => (search ??= findPhone().finally(() => (search = undefined)))

/** Adds name and area codes to the place that the app works with. It never fails. */
export async function nameChangedPosition() {
  const {longitude, latitude} = getCommonData().changedPosition
  if (longitude === undefined) return
  const place = await MapUtil.reGeocode({location: `${longitude},${latitude}`}).catch(() => undefined)
  if (!place) return
  const districts = formattedDistricts(place.addressComponent).map((code = '') => code)
  await refresh('changedPosition', (now) => {
    // The shopper may have moved on, and the codes decide what can be delivered.
    if (now.longitude !== longitude || now.latitude !== latitude) return now
    const named = {...now, reGeocodeName: place.reGeocodeName, districts}
    return isEqual(now, named) ? now : named
  })
}
