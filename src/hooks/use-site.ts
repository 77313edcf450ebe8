import {useCallback, useEffect, useState} from 'react'
import {refresh} from '@/services/common-data'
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

/**
 * Opens a design site for a page that isn't a tab, and answers the scope in which the page is drawn. Each host has one of its
 * own, so the tabs and the pages below stay on their sites.
 */
export function useSite({scope, host}: Site) {
  useSiteOfLinks({scope, host})
  const ownScope = scope === 'scope' ? scope : (host ?? '')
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
