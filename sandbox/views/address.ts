import {uniq} from 'es-toolkit'
import type {ReceiveAddress} from '@/api/basic/address'
import type {User} from '../records/users'

/** The services behind the app call some fields by different names: an address carries both. */
export function receiveAddress({detail = '', poi = '', ...address}: User['addresses'][0]): ReceiveAddress {
  const {receiverName, receiverPhone, location, districtList = []} = address
  // A city such as Shanghai is its own province.
  const regions = uniq(districtList.map(({name}) => name))
  return {
    ...address,
    personName: receiverName,
    personPhone: receiverPhone,
    districtList: districtList.map((one) => ({...one, districtName: one.name, districtLevel: one.level})),
    poi,
    poiName: poi,
    detail,
    detailAddress: detail,
    fullAddress: [detail, poi, ...regions.toReversed()].filter(Boolean).join(','),
    addressLatitude: location?.lat ?? null,
    addressLongitude: location?.lon ?? null,
  }
}

/** An order has its address in one line. */
export const addressOnOrder = (address: ReceiveAddress): ReceiveAddress => ({
  ...address,
  detailAddress: address.fullAddress?.split(',').toReversed().join(''),
})
