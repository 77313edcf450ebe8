import {sortBy} from 'es-toolkit/array/sortBy'
import {getApiBasicAddressList} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {DEFAULT_ADDRESS, DEFAULT_DISPLAY_ADDRESS, DEFAULT_LOCATION} from '@/constants/address'
import {readAddress} from '@/services/address'
import {getCommonData} from '@/services/common-data'
import type {PositionInfo} from '@/services/common-data'
import type {ItemAddressInfo} from './records'

/** As long as nothing better is known. */
export const defaultAddress = (): ItemAddressInfo => ({
  ...DEFAULT_LOCATION,
  ...DEFAULT_ADDRESS,
  displayAddress: DEFAULT_DISPLAY_ADDRESS(),
})

/** Where the app works with. It knows the ids of the districts, not their names. */
export function addressOfPosition({longitude, latitude, address, addressComponent, districts = []}: PositionInfo) {
  const {province = '', city = '', district = ''} = addressComponent ?? {}
  const [provinceId = '', cityId = '', regionId = '', streetId = ''] = districts
  const displayAddress = [province, city, district, address ?? ''].join('')
  return {longitude, latitude, displayAddress, provinceId, cityId, regionId, streetId}
}

export function addressOfBuyer(address: ReceiveAddress): ItemAddressInfo {
  const {region, text, latitude, longitude} = readAddress(address)
  return {...region, addressId: address.id, displayAddress: text, longitude, latitude}
}

/** The place that the app works with, else the buyer's first address, else the default one. */
export async function findStartAddress() {
  const {changedPosition, user} = getCommonData()
  if (changedPosition.longitude) return {addressInfo: addressOfPosition(changedPosition), addressList: []}
  const found = user.id ? await getApiBasicAddressList(undefined, {quiet: true}).catch(() => null) : null
  const addressList = sortBy(found ?? [], [({isDefault}) => !isDefault])
  const first = addressList.at(0) && addressOfBuyer(addressList[0])
  return {addressInfo: first?.longitude ? first : defaultAddress(), addressList}
}
