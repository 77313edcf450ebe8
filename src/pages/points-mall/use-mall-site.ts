import {useEffect, useState} from 'react'
import {useDesign} from '@/design/engine/use-design'
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {defaultDesignHost} from '@/services/area-merchant'
import {refresh, useCommonData} from '@/services/common-data'
import {changeSite} from '@/services/design-site'
import {useEnv} from '@/services/environment'
import {useIsScreenShown} from '@/services/navigation'

export const PATH = '/integral-market'
export const SCOPE = 'o2o'

/** Has the stores' scope show the area's site, unless it has the mall's page already. */
export function useMallSite() {
  const env = useEnv()
  const isLookingForMerchant = useMerchantLookup()
  const host = useCommonData().merchantInfo.domain || defaultDesignHost(SCOPE, env)
  const {scope, scopeData} = useDesign()
  const hasPage = !!scopeData[SCOPE]?.pages.some(({path}) => path === PATH)

  const [switchedTo, setSwitchedTo] = useState<string>()
  // Once it has switched, it follows the shopper to another area, and takes the scope back from the pages above.
  const mustSwitch = switchedTo === undefined ? !hasPage : switchedTo !== host || scope !== SCOPE
  const isDue = useIsScreenShown() && !isLookingForMerchant && mustSwitch
  useEffect(() => {
    if (!isDue) return
    setSwitchedTo(host)
    void refresh('designScope', SCOPE)
    void changeSite({scope: SCOPE, host})
  }, [isDue, host])
}
