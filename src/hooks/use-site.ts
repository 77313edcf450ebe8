import {useCallback, useEffect, useEffectEvent, useState} from 'react'
import {getCommonData, refresh} from '@/services/common-data'
import {changeSite} from '@/services/design-site'
import {useIsScreenShown, useScreenFocusEffect} from '@/services/navigation'

interface Site {
  /** "scope" for the platform's site, "o2o", "bbc" or "internal". */
  scope: string
  /** None until it is known. */
  host: string | undefined
}

/** While the screen shows, links to pages that the operator laid out open on this site, and their addresses name it. */
export function useSiteOfLinks({scope, host}: Site) {
  useScreenFocusEffect(
    useCallback(() => {
      if (host === undefined) return
      void refresh('designScope', scope)
      void refresh('designHost', host)
    }, [scope, host]),
  )
}

/** The page below may have no site of its own: when this one closes, links there open on the same site as before. */
function useGiveBackSite(host: string | undefined) {
  const giveBack = useEffectEvent(({designScope, designHost}: ReturnType<typeof getCommonData>) => {
    if (getCommonData().designHost !== host) return
    void refresh('designScope', designScope)
    void refresh('designHost', designHost)
  })
  useEffect(() => {
    const before = getCommonData()
    return () => giveBack(before)
  }, [])
}

/** The scope of a host's pages. A link may name any host, even "scope": the slashes keep it apart from the tabs' scopes. */
export const scopeOfHost = (host = '') => `//${host}`

/**
 * Opens a design site for a page that isn't a tab, and answers the scope in which the page is drawn. Each host has one of its
 * own, so the tabs and the pages below stay on their sites.
 */
export function useSite({scope, host}: Site) {
  useGiveBackSite(host)
  useSiteOfLinks({scope, host})
  const ownScope = scope === 'scope' ? scope : scopeOfHost(host)
  const [openedHost, setOpenedHost] = useState<string>()
  const isDue = useIsScreenShown() && host !== undefined && host !== openedHost
  useEffect(() => {
    if (isDue) void changeSite({scope: ownScope, host}).then(() => setOpenedHost(host))
  }, [isDue, ownScope, host])
  return {
    ownScope,
    /** The site's list of pages has come anew. */
    hasOpened: host !== undefined && host === openedHost,
  }
}
