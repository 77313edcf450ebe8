/*
 * Turns a saved address into a position that the app can move to.
 */
import type {ReceiveAddress} from '@/api/basic/address'
import {inOneLine} from '@/platform/geocoding/in-one-line'
import {readAddress} from '@/services/address'
import type {PositionInfo} from '@/services/common-data'

export function toPosition(address: ReceiveAddress): PositionInfo | undefined {
  const {latitude, longitude, detail, poi, districts, region} = readAddress(address)
  // A coordinate of 0 counts as missing, like an absent one.
  if (!latitude || !longitude) return undefined
  // `adcode` is the id of the last district in the list, as text.
  return {
    address: inOneLine(poi, detail),
    latitude,
    longitude,
    poi: {address: detail, latitude, longitude, name: poi},
    addressComponent: {
      adcode: String(districts.at(-1)?.id ?? ''),
      province: region.province,
      city: region.city,
      district: region.region,
    },
  }
}
