import type {CartCommonParams} from '@/api/trade/cart'
import {DEFAULT_DISTRICTS} from '@/constants/address'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'

/** With `shopId` the request is about the cart of that shop. */
export function useCartCommonParams(shopId?: number | string): CartCommonParams {
  const {changedPosition} = useCommonData()
  const {latitude: lat, longitude: lon} = useCommonPosition().location
  return {
    location: {districtList: changedPosition.districts ?? DEFAULT_DISTRICTS, ...(lat && lon && {geo: {lat, lon}})},
    ...(shopId && {smallCarId: Number(shopId)}),
  }
}
