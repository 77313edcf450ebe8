import {useCallback, useEffect, useEffectEvent, useState} from 'react'
import {getCommonData, refresh} from '@/services/common-data'
import {changeSite} from '@/services/design-site'
import {useIsScreenShown, useScreenFocusEffect} from '@/services/navigation'

interface Site {
  /** "scope" for the platform's site, or "o2o", "bbc" or "internal". */
  scope: string
  host: string | undefined
}

/** While the screen shows, links open the operator's pages on this site, and the addresses of those pages name it. */
export function useSiteOfLinks({scope, host}: Site) {
  useScreenFocusEffect(
    useCallback(() => {
      if (host === undefined) return
      void refresh('designScope', scope)
      void refresh('designHost', host)
    }, [scope, host]),
  )
}

/** Gives links their last site back when the page closes, because the page below may have no site of its own. */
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

/** A link may name any host, even "scope". The slashes keep such a host apart from the scopes of the tabs. */
export const scopeOfHost = (host = '') => `//${host}`

/**
 * Opens a design site for a page that isn't a tab, and returns the scope in which to draw the page. Each host has its
 * own scope, so the tabs and the pages below stay on their sites.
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
    hasOpened: host !== undefined && host === openedHost,
  }
}
