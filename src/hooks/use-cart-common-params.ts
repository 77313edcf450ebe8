import type {CartCommonParams} from '@/api/trade/cart'
import {DEFAULT_DISTRICTS} from '@/constants/address'
import {useCommonPosition} from '@/hooks/use-common-position'
import {areaIdsOf} from '@/utils/address'

/** With `shopId` the request is about the cart of that shop. */
export function useCartCommonParams(shopId?: number | string): CartCommonParams {
  const {latitude: lat, longitude: lon, districts, addressComponent} = useCommonPosition().location
  // The codes of a place come after its coordinates, and on some phones never. Until then the list has those of its
  // district, if that is known.
  const ownCodes = districts ?? Object.values(areaIdsOf(addressComponent?.adcode))
  const districtList = ownCodes.length ? ownCodes : DEFAULT_DISTRICTS
  return {
    location: {districtList, ...(lat && lon && {geo: {lat, lon}})},
    ...(shopId && {smallCarId: Number(shopId)}),
  }
}
