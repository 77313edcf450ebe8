import {useEffect} from 'react'
import {useDesign} from '@/design/engine/use-design'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useSiteOfLinks} from '@/hooks/use-site'
import {defaultDesignHost, isMerchantDue, publishMerchantAt} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'
import {changeSite} from '@/services/design-site'
import {useEnv} from '@/services/environment'
import {useScreenFocusEffect} from '@/services/navigation'

/**
 * Keeps a business type on the site of the merchant who serves the shopper's place, also when they move. If that merchant
 * couldn't be looked up, each return to the page tries again.
 */
export function useDesignSite({businessType: scope}: {businessType: string}) {
  const env = useEnv()
  const {domain, merchantId} = useCommonData().merchantInfo
  const {host: lastHost, hasInitial} = useDesign().scopeData[scope] ?? {}
  useSiteOfLinks({scope, host: lastHost})

  const isLookingForMerchant = useMerchantLookup()
  const isUnknown = merchantId === undefined // After a failed lookup, the site of the last start stays.
  const host = domain || (isUnknown && lastHost) || defaultDesignHost(scope, env)
  const isDue = !isLookingForMerchant && !(hasInitial && host === lastHost)
  useEffect(() => {
    if (isDue) void changeSite({scope, host})
  }, [isDue, scope, host])

  const {location} = useCommonPosition()
  const retry = usePersistFn(() => {
    // The first merchant is looked up by `useMerchantLookup`, also on a return.
    if (!isUnknown && isMerchantDue()) void publishMerchantAt(location)
  })
  useScreenFocusEffect(retry)
}
