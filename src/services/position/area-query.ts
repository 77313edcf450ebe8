import {system} from '@/platform/system'
import type {PositionInfo} from '@/services/common-data'
import {areaIdsOf} from '@/utils/address'

/** What the backend needs to find the merchant, the stores or the cards of a place. */
export const areaQueryOf = ({latitude, longitude, addressComponent}: PositionInfo) => ({
  lat: latitude ?? null,
  lon: longitude ?? null,
  cityId: areaIdsOf(addressComponent?.adcode).cityId ?? '',
  platformId: system.getPlatformId(),
})
