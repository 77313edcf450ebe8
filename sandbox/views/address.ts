import {uniq} from 'es-toolkit'
import type {OrderAddress, ReceiveAddress} from '@/api/basic/address'
import {inOneLine} from '@/platform/geocoding/in-one-line'
import type {User} from '../records/users'

/** A city such as Shanghai is also its own province. Its name appears only once. */
const regionsOf = (districts: ReceiveAddress['districtList']) => uniq((districts ?? []).map(({name}) => name))

/** An address carries some fields under two names, since the services behind the app call them differently. */
export function receiveAddress({detail = '', poi = '', ...address}: User['addresses'][0]): ReceiveAddress {
  const {receiverName, receiverPhone, location, districtList = []} = address
  return {
    ...address,
    personName: receiverName,
    personPhone: receiverPhone,
    districtList: districtList.map((one) => ({...one, districtName: one.name, districtLevel: one.level})),
    poi,
    poiName: poi,
    detail,
    detailAddress: detail,
    fullAddress: [detail, poi, ...regionsOf(districtList).toReversed()].filter(Boolean).join(','),
    addressLatitude: location?.lat ?? null,
    addressLongitude: location?.lon ?? null,
  }
}

export const addressOnOrder = (address: ReceiveAddress): OrderAddress => ({
  ...address,
  detailAddress: inOneLine(...regionsOf(address.districtList), address.poi, address.detail),
})
