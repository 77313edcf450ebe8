import {isEqual} from 'es-toolkit/predicate/isEqual'
import {withTimeout} from 'es-toolkit/promise/withTimeout'
import {createStore} from 'zustand/vanilla'
import {sendWith, withOptionsOfNow} from '@/api/request'
import {PlatformError} from '@/platform/error'
import {geocoding} from '@/platform/geocoding'
import type {Poi} from '@/platform/geocoding'
import {permissions} from '@/platform/permissions'
import {position} from '@/platform/position'
import {storage} from '@/platform/storage'
import {system} from '@/platform/system'
import {leaveArea, publishMerchantAt} from '@/services/area-merchant'
import {getCommonData, refresh} from '@/services/common-data'
import type {PositionInfo} from '@/services/common-data'
import {mapSearch} from '@/services/map'
import {findAreaCode} from '@/services/map/area-code'
import {countUse} from '@/services/usage-counter'

/** After a refusal, Home doesn't ask for the position on its own. */
export const REFUSAL_STORAGE_KEY = 'rejectLocationPermission'

/** Often finds only the coordinates. If the person refuses, the error's reason is "denied". */
async function findPhonePosition(): Promise<PositionInfo> {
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

export async function positionOfPoi(
  place: Pick<Poi, 'name' | 'address' | 'latitude' | 'longitude' | 'adcode'>,
): Promise<PositionInfo> {
  const {name, address, adcode} = place
  const {number, ...area} = await geocoding.reGeocode(place.latitude, place.longitude)
  const point = {latitude: Number(place.latitude), longitude: Number(place.longitude)}
  return {
    ...point,
    address,
    addressComponent: {...area, adcode: adcode || (await findAreaCode(area)), streetNumber: number},
    poi: {name, address, ...point},
  }
}

/**
 * After a failure, only a person can start another search. Otherwise each widget that comes into sight would start one,
 * and the page would wait for it.
 */
const hasFailed = createStore(() => false)

/** Whether the app may locate the phone on its own. Undefined while Home still has to find out. */
export async function mayLocate() {
  if (hasFailed.getState()) return false
  if (system.isHuaWei) return permissions.isGranted('location').catch(() => false)
  return system.isAndroid ? getCommonData().showLocationPrompt : true
}

/**
 * Lets the whole app work with this place. The merchant follows, and with them prices, coupons and Market's site.
 * This ends once the merchant has been looked up. After a failure the last merchant stays, and Home and Market ask
 * again. `isChosen` means that a person has chosen the place on the map.
 */
export async function moveTo(place: PositionInfo, isChosen = false) {
  // This reads the place only when it is called, because the person may have chosen another one by then.
  const publish = withOptionsOfNow(() => publishMerchantAt(getCommonData().changedPosition))
  const hasCodes = () => !!getCommonData().changedPosition.addressComponent?.adcode
  leaveArea()
  void refresh('isPlaceChosen', isChosen)
  await refresh('changedPosition', place)
  if (!hasCodes()) {
    const naming = addName('changedPosition')
    await withTimeout(() => naming, NAMING_MS).catch(() => {})
    if (!hasCodes()) void naming.then(publish) // The codes may still come.
  }
  await publish()
}

async function remember(place: PositionInfo) {
  await storage.remove(REFUSAL_STORAGE_KEY)
  await refresh('rejectLocationPermission', false)
  await refresh('autoPosition', place)
  void countUse('usePosition')
}

async function rememberRefusal() {
  if (system.isHuaWei) return refresh('rejectLocationPermission', true)
  if (!system.isAndroid) return
  await refresh('showLocationPrompt', false)
  await storage.set(REFUSAL_STORAGE_KEY, '1')
}

async function search() {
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

let searching: ReturnType<typeof search> | undefined

/**
 * Finds the phone, while the app keeps its place. Resolves to undefined after a failure. Calls at the same time share one
 * search.
 */
export const findPhone = () => (searching ??= search().finally(() => (searching = undefined)))

/** Finds the phone, and moves the app there unless it has a place by then. */
export async function locateInBackground() {
  const place = await findPhone()
  const isPlaced = getCommonData().changedPosition.longitude !== undefined
  // A page that waits for the merchant tells if the lookup has failed.
  if (place && !isPlaced) void sendWith({failsOnPage: true}, () => moveTo(place))
  return place
}

/**
 * Locates the phone because a person has asked for it. So the phone's place also replaces one that was chosen before,
 * but none that was chosen meanwhile. Resolves to the place that the app then works with, or undefined after a failure.
 */
export async function locate() {
  const {longitude, latitude} = getCommonData().changedPosition
  const place = await findPhone()
  if (!place) return undefined
  const now = getCommonData().changedPosition
  if (now.longitude === longitude && now.latitude === latitude) void moveTo(place)
  return getCommonData().changedPosition
}

async function addName(slot: 'autoPosition' | 'changedPosition') {
  const {longitude, latitude} = getCommonData()[slot]
  if (longitude === undefined) return
  const found = await mapSearch.reGeocode({location: `${longitude},${latitude}`}).catch(() => undefined)
  if (!found) return
  await refresh(slot, (now) => {
    // The shopper may have chosen another place meanwhile, and the codes decide what can be delivered.
    if (now.longitude !== longitude || now.latitude !== latitude) return now
    const named = {...found, ...now, addressComponent: {...found.addressComponent, ...now.addressComponent}}
    return isEqual(now, named) ? now : named
  })
}

// Requests that wait for the area codes are sent without them after this time: coordinates are enough to find the
// merchant.
const NAMING_MS = 3000

/**
 * Adds the name and the area codes to the phone's place, and to the one that the app uses. It never rejects, and ends
 * after a moment in any case: a name that takes longer is added when it comes.
 */
export async function addPlaceNames() {
  const naming = Promise.all([addName('autoPosition'), addName('changedPosition')])
  await withTimeout(() => naming, NAMING_MS).catch(() => {})
}
