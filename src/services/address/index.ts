import {partition} from 'es-toolkit/array/partition'
import {sortBy} from 'es-toolkit/array/sortBy'
import {getApiBasicAddressList, postApiBasicAddressSave} from '@/api/basic/address'
import type {AddressToSave, ReceiveAddress} from '@/api/basic/address'
import type {RequestOptions} from '@/api/types'
import type {RegionSelection} from '@/kit/address-picker'
import {areaNames, inOneLine} from '@/platform/geocoding/in-one-line'
import type {Spot} from '@/platform/map-view/types'
import {regionOf, districtsOf} from '@/utils/address'
import {toSpot} from '@/utils/spot'

const write = (parts: string[]) => inOneLine(...areaNames(...parts.slice(0, -1)), parts.at(-1))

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
    text: write(wholeAddress.split(',').reverse()) || write(parts),
  }
}

/** Finds one of the user's addresses. A backend may answer the others too. */
export const findAddress = async (id: number, options?: RequestOptions) =>
  (await getApiBasicAddressList({id}, options))?.find((address) => address.id === id)

export const defaultFirst = (addresses: ReceiveAddress[]) => partition(addresses, ({isDefault}) => !!isDefault).flat()

interface AddressForm extends Omit<AddressToSave, 'districtList' | 'location'> {
  districtList: RegionSelection
  spot: Spot | undefined
}

export const saveAddress = ({districtList, spot, ...address}: AddressForm) =>
  postApiBasicAddressSave({
    ...address,
    ...districtsOf(districtList, 4),
    // The backend keeps what isn't sent, so a saved address would keep the position of its old place.
    location: spot ? {lat: spot.latitude, lon: spot.longitude} : address.id ? null : undefined,
  })

export const updateDefaultAddress = (id: number) => postApiBasicAddressSave({id, isDefault: true})
