import {useEffect} from 'react'
import {createStore} from 'zustand/vanilla'
import {designStore, findPage, loadPageData, takeSite} from '@/design/engine/store'
import {useSiteOfLinks} from '@/hooks/use-site'
import {until, useCommonData} from '@/services/common-data'
import type {CommonData} from '@/services/common-data'
import {changeSite} from '@/services/design-site'

export const SCOPE = 'scope'
export const PATH = '/index'

/** The host of the site that was shown last. */
const switchedTo = createStore<string | undefined>(() => undefined)

async function showSite(host: string) {
  if (switchedTo.getState() === host) return
  switchedTo.setState(host)
  await changeSite({scope: SCOPE, host})
}

/**
 * The host of the platform's site. Until the backend has named it, the last run's host is used. Undefined means that
 * the host is still unknown, and an empty text that there is none.
 */
function findHost({appConfig, isStarting}: Pick<CommonData, 'appConfig' | 'isStarting'>) {
  const known = appConfig.platformDesignDomain || designStore.getState().scopeData[SCOPE]?.host
  return known ?? (isStarting ? undefined : '')
}

/**
 * Loads Home's page before Home is drawn, and resolves when there is something to show. It never rejects, since Home
 * loads again what is missing.
 */
export async function prepare() {
  const host = findHost(await until((data) => findHost(data) !== undefined)) ?? ''
  // With this, the page loads at the same time as the site's list of pages.
  takeSite(SCOPE, {host, hasInitial: false, pages: []})
  const page = loadPageData({scope: SCOPE, path: PATH, search: '', preview: false, isFront: true}).catch(() => {})
  void showSite(host)
  if (!findPage(designStore.getState(), SCOPE, PATH)) await page
}

export function usePlatformSite() {
  const host = findHost(useCommonData())
  useEffect(() => void (host !== undefined && showSite(host)), [host])
  useSiteOfLinks({scope: SCOPE, host})
}
