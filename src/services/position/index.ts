import {isEqual} from 'es-toolkit/predicate/isEqual'
import {withTimeout} from 'es-toolkit/promise/withTimeout'
import {createStore} from 'zustand/vanilla'
import {PlatformError} from '@/platform/error'
import {geocoding} from '@/platform/geocoding'
import type {Poi} from '@/platform/geocoding'
import {permissions} from '@/platform/permissions'
import {position} from '@/platform/position'
import {storage} from '@/platform/storage'
import {system} from '@/platform/system'
import {getCommonData, refresh} from '@/services/common-data'
import type {PositionInfo} from '@/services/common-data'
import {mapSearch} from '@/services/map'
import {findAreaCode} from '@/services/map/area-code'
import {countUse} from '@/services/usage-counter'
import {areaIdsOf} from '@/utils/address'

/** Once the person has refused, Home no longer asks on its own. */
export const REFUSED = 'rejectLocationPermission'

/**
 * Where the phone is, often by its coordinates alone. Nothing in the app changes: `locate` has it work with the place. A
 * refusal has the reason "denied".
 */
export async function findPhonePosition(): Promise<PositionInfo> {
  const place = await position.locate()
  const {latitude, longitude, formattedAddress: address, country, province, city, district, street} = place
  if (!place.adCode) return {latitude, longitude}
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

/** How the backend's lookups by place want to be told where they look. */
export const areaQueryOf = ({latitude, longitude, addressComponent}: PositionInfo) => ({
  lat: latitude ?? null,
  lon: longitude ?? null,
  cityId: areaIdsOf(addressComponent?.adcode).cityId ?? '',
  platformId: system.getPlatformId(),
})

/** A place from a list, as the app works with it. */
export async function positionOfPoi(place: Pick<Poi, 'name' | 'address' | 'latitude' | 'longitude' | 'adcode'>) {
  const {name, address, adcode} = place
  const {number, ...area} = await geocoding.reGeocode(place.latitude, place.longitude)
  const point = {latitude: Number(place.latitude), longitude: Number(place.longitude)}
  const chosen: PositionInfo = {
    ...point,
    address,
    addressComponent: {...area, adcode: adcode || (await findAreaCode(area)), streetNumber: number},
    poi: {name, address, ...point},
  }
  return chosen
}

/** Then only a person starts another search: else each widget that comes into sight would, and the page wait for it. */
const hasFailed = createStore(() => false)

/** Whether the app may locate on its own; nothing while Home still has to find out. */
export async function mayLocate() {
  if (hasFailed.getState()) return false
  if (system.isHuaWei) return permissions.isGranted('location').catch(() => false)
  return system.isAndroid ? getCommonData().showLocationPrompt : true
}

async function remember(place: PositionInfo) {
  await storage.remove(REFUSED)
  await refresh('rejectLocationPermission', false)
  await refresh('changedPosition', (now) => (now.longitude === undefined ? place : now))
  await refresh('autoPosition', place)
  void countUse('usePosition')
}

async function rememberRefusal() {
  if (system.isHuaWei) return refresh('rejectLocationPermission', true)
  if (!system.isAndroid) return
  await refresh('showLocationPrompt', false)
  await storage.set(REFUSED, '1')
}

async function findPhone() {
  try {
    const place = await findPhonePosition()
    await remember(place)
    return place
  } catch (error) {
    console.warn(error)
    hasFailed.setState(true)
    if (error instanceof PlatformError && error.reason === 'denied') await rememberRefusal()
    return undefined
  }
}

let search: ReturnType<typeof findPhone> | undefined

/**
 * Finds the phone, and has the app work with the place, unless the shopper has chosen one by then. Without success:
 * nothing. What asks at the same time shares one search.
 */
export const locateInBackground = () => (search ??= findPhone().finally(() => (search = undefined)))

/** For a person who asks for it: the phone's place also replaces a chosen one. */
export async function locate() {
  const place = await locateInBackground()
  if (place) await refresh('changedPosition', place)
  return place
}

async function name(slot: 'autoPosition' | 'changedPosition') {
  const {longitude, latitude} = getCommonData()[slot]
  if (longitude === undefined) return
  const found = await mapSearch.reGeocode({location: `${longitude},${latitude}`}).catch(() => undefined)
  if (!found) return
  await refresh(slot, (now) => {
    // The shopper may have moved on, and the codes decide what can be delivered.
    if (now.longitude !== longitude || now.latitude !== latitude) return now
    const named = {...found, ...now, addressComponent: {...found.addressComponent, ...now.addressComponent}}
    return isEqual(now, named) ? now : named
  })
}

// What waits for the codes asks without them then: who serves a place can also be told by its coordinates.
const NAMING_MS = 3000

/**
 * Adds name and area codes to the phone's place, and to the one that the app works with. It never fails, and ends after a
 * moment in any case: a name that takes longer is added when it comes.
 */
export async function addPlaceNames() {
  const naming = Promise.all([name('autoPosition'), name('changedPosition')])
  await withTimeout(() => naming, NAMING_MS).catch(() => {})
}
