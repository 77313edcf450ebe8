import {partition} from 'es-toolkit/array/partition'
import {sortBy} from 'es-toolkit/array/sortBy'
import {postApiBasicAddressSave} from '@/api/basic/address'
import type {AddressToSave, ReceiveAddress} from '@/api/basic/address'
import type {RegionSelection} from '@/kit/address-picker'
import {inOneLine} from '@/platform/geocoding/in-one-line'
import type {Spot} from '@/platform/map-view/types'
import {regionOf, districtsOf} from '@/utils/address'
import {toSpot} from '@/utils/spot'

/** Reads a saved address. The backend has two names for most of its fields. */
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
  // Commas separate the parts of the full address. If the buyer has typed one, the text can't be split.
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
    /** The whole address in one line. */
    text: inOneLine(...wholeAddress.split(',').reverse()) || inOneLine(...parts),
  }
}

export const defaultFirst = (addresses: ReceiveAddress[]) => partition(addresses, ({isDefault}) => !!isDefault).flat()

interface AddressForm extends Omit<AddressToSave, 'districtList' | 'location'> {
  districtList: RegionSelection
  /** The number of district levels that are sent. Parcels of the online mall need the street too. */
  level: 3 | 4
  spot: Spot | undefined
}

export const saveAddress = ({districtList, level, spot, ...address}: AddressForm) =>
  postApiBasicAddressSave({
    ...address,
    ...districtsOf(districtList, level),
    ...(spot && {location: {lat: spot.latitude, lon: spot.longitude}}),
  })

export const updateDefaultAddress = (id: number) => postApiBasicAddressSave({id, isDefault: true})
