import {DEFAULT_DISTRICTS, DEFAULT_LOCATION} from '@/constants/address'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'
import type {SearchPlace} from './context'

/** The shopper's position and the merchants who serve it. `loading` means that the position isn't known yet. */
export function useSearchPlace() {
  const {location, loading} = useCommonPosition()
  const {changedPosition, merchantInfo} = useCommonData()
  const {longitude: lon = DEFAULT_LOCATION.longitude, latitude: lat = DEFAULT_LOCATION.latitude} = location
  const {districts} = changedPosition
  const place = {
    lon,
    lat,
    areaMerchantId: merchantInfo.merchantId,
    areaMerchantIds: merchantInfo.merchantIds,
    districts: districts?.length ? districts : DEFAULT_DISTRICTS,
  } satisfies SearchPlace
  return {place, loading}
}
