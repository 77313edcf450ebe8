import {partition} from 'es-toolkit/array/partition'
import {sortBy} from 'es-toolkit/array/sortBy'
import {postApiBasicAddressSave} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {inOneLine} from '@/platform/geocoding/in-one-line'
import {getReceiveAddress, getReceiveLocation} from '@/utils/address'
import type {RegionAddress} from '@/utils/address'
import {toSpot} from '@/utils/spot'

/** What a saved address says, whichever of its names the backend has used. */
export function readAddress(address: ReceiveAddress) {
  const {location, districtList, fullAddress} = address
  const entries = (districtList ?? []).map(({districtName, districtLevel, ...entry}) => ({
    ...entry,
    name: entry.name ?? districtName ?? '',
    level: entry.level ?? districtLevel,
  }))
  const districts = sortBy(entries, ['level'])
  const poi = address.poi || address.poiName || ''
  const detail = address.detail || address.detailAddress || ''
  const parts = [...districts.map(({name}) => name), poi, detail]
  // Commas separate the parts of the full address: with one that the buyer has typed it can't be read.
  const wholeAddress = parts.some((part) => part.includes(',')) ? '' : (fullAddress ?? '')
  const name = address.receiverName || address.personName || ''
  const phone = address.receiverPhone || address.personPhone || ''
  return {
    name,
    phone,
    districts,
    region: getReceiveAddress(districts),
    poi,
    detail,
    ...(toSpot(address.addressLatitude, address.addressLongitude) ?? toSpot(location?.lat, location?.lon)),
    /** In one line. */
    text: inOneLine(...wholeAddress.split(',').reverse()) || inOneLine(...parts),
  }
}

export const defaultFirst = (addresses: ReceiveAddress[]) => partition(addresses, ({isDefault}) => !!isDefault).flat()

interface AddressForm {
  id?: number | undefined
  receiverName: string
  receiverPhone: string
  districtList: Partial<RegionAddress>
  poi: string
  detail: string
  addressLongitude?: number | string | undefined
  addressLatitude?: number | string | undefined
  isDefault?: boolean | undefined
  type: string
  /** How many levels of the region count: the online mall's parcels need the street too. */
  level: 3 | 4
}

/** Creates an address, or changes the one whose `id` is given. */
export function saveAddress({districtList, addressLongitude: lon, addressLatitude: lat, level, ...form}: AddressForm) {
  const {isDefault = false, detail, receiverName, receiverPhone, poi, id, type} = form
  return postApiBasicAddressSave({
    isDefault,
    detail,
    receiverName,
    receiverPhone,
    ...(lat && lon && {location: {lat, lon}}),
    poi,
    ...getReceiveLocation(districtList, level),
    ...(id !== undefined && {id}),
    type,
  })
}

export const updateDefaultAddress = (id: number) => postApiBasicAddressSave({id, isDefault: true})
