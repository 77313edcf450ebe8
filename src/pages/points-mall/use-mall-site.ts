/*
 * Finds the "o2o" site for the merchant's own domain or, if the common data has none, for a
 * default host that depends on the environment.
 */
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {useSite} from '@/hooks/use-site'
import {defaultDesignHost} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'
import {useEnv} from '@/services/environment'

export function useMallSite() {
  const env = useEnv()
  const isLookingForMerchant = useMerchantLookup()
  const host = useCommonData().merchantInfo.domain || defaultDesignHost('o2o', env)
  // During the merchant lookup no host is passed on, because the one above may still be the
  // fallback.
  return useSite({scope: 'o2o', host: isLookingForMerchant ? undefined : host}).ownScope
}
