import {partition} from 'es-toolkit/array/partition'
import {sortBy} from 'es-toolkit/array/sortBy'
import {postApiBasicAddressSave} from '@/api/basic/address'
import type {AddressToSave, ReceiveAddress} from '@/api/basic/address'
import type {RegionSelection} from '@/kit/address-picker'
import {inOneLine} from '@/platform/geocoding/in-one-line'
import type {Spot} from '@/platform/map-view/types'
import {regionOf, districtsOf} from '@/utils/address'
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
    region: regionOf(districts),
    poi,
    detail,
    ...(toSpot(address.addressLatitude, address.addressLongitude) ?? toSpot(location?.lat, location?.lon)),
    /** In one line. */
    text: inOneLine(...wholeAddress.split(',').reverse()) || inOneLine(...parts),
  }
}

export const defaultFirst = (addresses: ReceiveAddress[]) => partition(addresses, ({isDefault}) => !!isDefault).flat()

interface AddressForm extends Omit<AddressToSave, 'districtList' | 'location'> {
  districtList: RegionSelection
  /** How many levels of the region are sent: the online mall's parcels need the street too. */
  level: 3 | 4
  spot: Spot | undefined
}

/** Creates an address, or changes the one whose `id` is given. */
export const saveAddress = ({districtList, level, spot, ...address}: AddressForm) =>
  postApiBasicAddressSave({
    ...address,
    ...districtsOf(districtList, level),
    ...(spot && {location: {lat: spot.latitude, lon: spot.longitude}}),
  })

export const updateDefaultAddress = (id: number) => postApiBasicAddressSave({id, isDefault: true})
