import {useEffect, useState} from 'react'
import {useDesign} from '@/design/engine/use-design'
import {useCommonPosition} from '@/hooks/use-common-position'
import {defaultDesignHost, publishMerchantAt} from '@/services/area-merchant'
import {refresh, useCommonData} from '@/services/common-data'
import {changeSite} from '@/services/design-site'
import {useEnv} from '@/services/environment'
import {useIsScreenShown} from '@/services/navigation'
import type {Target} from './use-target'

/** The design site that a page stands on; none while its code or its area is being looked up. */
function useHost({scope, dh, domain, isDistribution, isPending}: Target, isShown: boolean) {
  const env = useEnv()
  const {activityDomain, merchantInfo, appConfig} = useCommonData()
  const {location} = useCommonPosition()

  useEffect(() => {
    if (domain) void refresh('activityDomain', domain)
  }, [domain])

  const [hasLookedUp, setLookedUp] = useState(false)
  // Not while covered: whoever chooses another place above this page publishes its merchant first, and then the place.
  const mustLookUp = isShown && !isPending && !domain && scope !== 'scope' && !merchantInfo.domain
  useEffect(() => {
    if (mustLookUp) void publishMerchantAt(location).finally(() => setLookedUp(true))
  }, [mustLookUp, location.latitude, location.longitude])

  if (isPending) return undefined
  if (scope === 'scope') return appConfig.platformDesignDomain ?? ''
  const areaHost = domain || activityDomain || merchantInfo.domain
  const known = isDistribution ? areaHost : dh || areaHost
  return known || (hasLookedUp ? dh || defaultDesignHost(scope, env) : undefined)
}

/** Puts the page's scope on its site, and again after a page above has moved it to another. */
export function useSite(target: Target) {
  const {scope} = target
  const isShown = useIsScreenShown()
  const host = useHost(target, isShown)
  const site = useDesign().scopeData[scope]
  const isThere = !!site?.hasInitial && site.host === host
  const [hasSwitched, setSwitched] = useState(false)

  useEffect(() => {
    if (!isShown || host === undefined) return undefined
    void refresh('designScope', scope)
    if (hasSwitched && isThere) return undefined
    let isWanted = true
    void changeSite({scope, host}).then(() => isWanted && setSwitched(true))
    return () => void (isWanted = false)
  }, [isShown, scope, host])

  return {
    /** A scope that is on the site already need not wait for the fresh list of its pages. */
    isReady: hasSwitched || isThere,
    hasSwitched,
  }
}
