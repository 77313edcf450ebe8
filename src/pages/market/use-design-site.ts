import {useEffect, useEffectEvent, useState} from 'react'
import {useDesign} from '@/design/engine/use-design'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useSiteOfLinks} from '@/hooks/use-site'
import {changeSiteForArea, publishMerchant} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'

/**
 * Opens a business type's first site once the phone has been located, and publishes the merchant that was looked up for
 * it. Later sites are opened by the pages on which the user chooses a place.
 */
export function useDesignSite({businessType}: {businessType: string}) {
  const {location, autoPosition, loading} = useCommonPosition()
  const {merchantInfo} = useCommonData()
  const {host: lastHost, hasInitial} = useDesign().scopeData[businessType] ?? {}
  // `hasInitial` is false for a moment whenever the site changes. Remembering the type keeps the new site from being
  // taken for the first one.
  const [typeWithSite, setTypeWithSite] = useState<string>()
  if (hasInitial && typeWithSite !== businessType) setTypeWithSite(businessType)
  const isDue = typeWithSite !== businessType && !loading
  useSiteOfLinks({scope: businessType, host: lastHost})

  const switchSite = useEffectEvent(() => {
    const position = businessType === 'bbc' ? autoPosition : location
    const site = changeSiteForArea({businessType, position, merchantInfo, lastHost})
    if (merchantInfo.domain) return // No merchant was looked up.
    // An answer with nothing but a host names no merchant. The position is still the same, so the merchant that was
    // known before holds.
    void publishMerchant(site.then((found) => (Object.keys(found ?? {}).length > 1 ? found : undefined)))
  })
  useEffect(() => {
    if (isDue) switchSite()
  }, [isDue, businessType, merchantInfo.domain])
}
