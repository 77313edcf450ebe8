import {useEffect} from 'react'
import {createStore} from 'zustand/vanilla'
import {designStore, findPage, loadPageData, takeSite} from '@/design/engine/store'
import {useSiteOfLinks} from '@/hooks/use-site'
import {until, useCommonData} from '@/services/common-data'
import type {CommonData} from '@/services/common-data'
import {changeSite} from '@/services/design-site'

export const SCOPE = 'scope'
export const PATH = '/index'

/** The host that was switched to last, by the start or by a Home. */
const switchedTo = createStore<string | undefined>(() => undefined)

async function showSite(host: string) {
  if (switchedTo.getState() === host) return
  switchedTo.setState(host)
  await changeSite({scope: SCOPE, host})
}

/** The platform's. Until the backend has named it, that of the last run; none while neither is known. */
function findHost({appConfig, isStarting}: Pick<CommonData, 'appConfig' | 'isStarting'>) {
  const known = appConfig.platformDesignDomain || designStore.getState().scopeData[SCOPE]?.host
  return known ?? (isStarting ? undefined : '')
}

/**
 * Sends for Home's page before Home is drawn, and ends when Home has something to show. It never fails: Home finds out for
 * itself what is missing.
 */
export async function prepare() {
  const host = findHost(await until((data) => findHost(data) !== undefined)) ?? ''
  takeSite(SCOPE, {host, hasInitial: false, pages: []}) // so that the page is asked for beside the list
  const page = loadPageData({scope: SCOPE, path: PATH, search: '', preview: false, isFront: true}).catch(() => {})
  void showSite(host)
  if (!findPage(designStore.getState(), SCOPE, PATH)) await page
}

/** Home shows the platform's own site. */
export function usePlatformSite() {
  const host = findHost(useCommonData())
  useEffect(() => void (host !== undefined && showSite(host)), [host])
  useSiteOfLinks({scope: SCOPE, host})
}
