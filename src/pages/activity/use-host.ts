import {useEffect, useState} from 'react'
import {useDesign} from '@/design/engine/use-design'
import {useCommonPosition} from '@/hooks/use-common-position'
import {scopeOfHost} from '@/hooks/use-site'
import {defaultDesignHost, publishMerchantAt} from '@/services/area-merchant'
import {refresh, useCommonData} from '@/services/common-data'
import {useEnv} from '@/services/environment'
import {useIsScreenShown} from '@/services/navigation'
import type {Target} from './use-target'

/**
 * Finds the host of the design site that a page comes from. It is undefined while the scanned code or the area's
 * merchant is being looked up.
 */
export function useHost({scope, dh, domain, isDistribution, isPending}: Target) {
  const env = useEnv()
  const {activityDomain, merchantInfo, appConfig} = useCommonData()
  const {location} = useCommonPosition()
  const isShown = useIsScreenShown()
  const {scopeData} = useDesign()

  // A link may name any site, so later pages use it only if the backend has pages for it.
  const isSite = !!domain && !!scopeData[scopeOfHost(domain)]?.pages.length
  useEffect(() => {
    if (isSite) void refresh('activityDomain', domain)
  }, [isSite, domain])

  const [hasLookedUp, setLookedUp] = useState(false)
  // A covered page doesn't look up the merchant: whoever changes the place calls `moveTo`, which does.
  const mustLookUp = isShown && !isPending && !domain && scope !== 'scope' && !merchantInfo.domain
  useEffect(() => {
    if (!mustLookUp) return
    let isSamePlace = true
    void publishMerchantAt(location).finally(() => isSamePlace && setLookedUp(true))
    return () => {
      isSamePlace = false
    }
  }, [mustLookUp, location.latitude, location.longitude])

  if (isPending) return undefined
  if (scope === 'scope') return appConfig.platformDesignDomain ?? scopeData.scope?.host ?? ''
  const areaHost = domain || activityDomain || merchantInfo.domain
  const known = isDistribution ? areaHost : dh || areaHost
  return known || (hasLookedUp ? dh || defaultDesignHost(scope, env) : undefined)
}
