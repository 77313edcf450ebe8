import type {CartCommonParams} from '@/api/trade/cart'
import {useCommonPosition} from '@/hooks/use-common-position'
import {areaIdsOf} from '@/utils/address'

/** With `shopId` the request is about the cart of that shop. */
export function useCartCommonParams(shopId?: number | string): CartCommonParams {
  const {latitude: lat, longitude: lon, districts, addressComponent} = useCommonPosition().location
  // The codes of a place come after its coordinates. Until then the list has those of its district, if that is known.
  const districtList = districts ?? Object.values(areaIdsOf(addressComponent?.adcode))
  return {
    location: {districtList, ...(lat && lon && {geo: {lat, lon}})},
    ...(shopId && {smallCarId: Number(shopId)}),
  }
}
