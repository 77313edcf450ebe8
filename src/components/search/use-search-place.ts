import {DEFAULT_DISTRICTS, DEFAULT_LOCATION} from '@/constants/address'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'
import type {SearchPlace} from './context'

/** Where the shopper searches, and who sells there. `loading`: the place is still looked for. */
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
