import type {CartCommonParams} from '@/api/trade/cart'
import {DEFAULT_DISTRICTS} from '@/constants/address'
import {useCommonPosition} from '@/hooks/use-common-position'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useCommonData} from '@/services/common-data'

/** What every request of a cart begins with: where the goods would go to. `shopId` asks for one shop's own cart. */
export function useCartCommonParams() {
  const {changedPosition} = useCommonData()
  const {location} = useCommonPosition()

  return usePersistFn((shopId?: number | string): CartCommonParams => {
    const {latitude: lat, longitude: lon} = location
    const geo = lat && lon ? {geo: {lat, lon}} : undefined
    return {
      location: {districtList: changedPosition.districts ?? DEFAULT_DISTRICTS, ...geo},
      ...(shopId && {smallCarId: Number(shopId)}),
    }
  })
}
