import {useEffect, useEffectEvent, useState} from 'react'
import {useDesign} from '@/design/engine/use-design'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useSiteOfLinks} from '@/hooks/use-site'
import {changeSiteForArea, publishMerchant} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'

/**
 * Gives a business type its first site, once locating has ended, and publishes the merchant that it had to look up for
 * that. Later sites come from the pages on which a place is chosen.
 */
export function useDesignSite({businessType}: {businessType: string}) {
  const {location, autoPosition, loading} = useCommonPosition()
  const {merchantInfo} = useCommonData()
  const {host: lastHost, hasInitial} = useDesign().scopeData[businessType] ?? {}
  // Remembered, since each later site has no list of pages for a moment: it is not the first one all the same.
  const [typeWithSite, setTypeWithSite] = useState<string>()
  if (hasInitial && typeWithSite !== businessType) setTypeWithSite(businessType)
  const isDue = typeWithSite !== businessType && !loading
  useSiteOfLinks({scope: businessType, host: lastHost})

  const switchSite = useEffectEvent(() => {
    const position = businessType === 'bbc' ? autoPosition : location
    const site = changeSiteForArea({businessType, position, merchantInfo, lastHost})
    if (merchantInfo.domain) return // nothing is looked up
    // A bare host names nobody: the position is the same, so the merchant known before still holds.
    void publishMerchant(site.then((found) => (Object.keys(found ?? {}).length > 1 ? found : undefined)))
  })
  useEffect(() => {
    if (isDue) switchSite()
  }, [isDue, businessType, merchantInfo.domain])
}
