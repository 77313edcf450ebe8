import {useCallback, useEffect} from 'react'
import {createStore} from 'zustand/vanilla'
import {loadPageData} from '@/design/engine/store'
import {enterPlainMall} from '@/hooks/use-integral-mall'
import {getCommonData, refresh, useAppConfig} from '@/services/common-data'
import {changeSite} from '@/services/design-site'
import {useScreenFocusEffect} from '@/services/navigation'

export const SCOPE = 'scope'
export const PATH = '/index'

/** The host that was switched to last, by the start or by a Home. */
const switchedTo = createStore<string | undefined>(() => undefined)

async function showSite(host: string) {
  if (switchedTo.getState() === host) return
  switchedTo.setState(host)
  await changeSite({scope: SCOPE, host})
}

/** Sends for Home's page before Home is drawn. It never fails: Home finds out for itself what is missing. */
export async function prepare() {
  await showSite(getCommonData().appConfig.platformDesignDomain ?? '')
  await loadPageData({scope: SCOPE, path: PATH, search: '', preview: false}).catch(() => {})
}

/** Home shows the platform's own site, and every return to it leads out of the special malls. */
export function usePlatformSite() {
  const host = useAppConfig().platformDesignDomain ?? ''
  useEffect(() => void showSite(host), [host])

  useScreenFocusEffect(
    useCallback(() => {
      void refresh('designScope', SCOPE)
      enterPlainMall().catch(console.error)
    }, []),
  )
}
