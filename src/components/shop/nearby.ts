import {system} from '@/platform/system'
import type {PositionInfo} from '@/services/common-data'
import {formatAdCode} from '@/utils/address'

/** Where a search for shops looks. */
export const shopsAround = ({latitude, longitude, addressComponent}: PositionInfo) => ({
  location: {lat: latitude ?? null, lon: longitude ?? null},
  cityId: formatAdCode(addressComponent?.adcode).cityId ?? '',
  platformId: system.getPlatformId(),
})
