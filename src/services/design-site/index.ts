import {createStore} from 'zustand/vanilla'
import {getApiDesignPageList} from '@/api/design'
import type {DesignPageInfo} from '@/api/design'
import {createSharedRequests} from '@/api/shared-requests'
import {getCommonData, refresh} from '@/services/common-data'
import {isOld} from '@/utils/is-old'

interface Site {
  host: string
  hasInitial: boolean
  pages: DesignPageInfo[]
  /** Why the list of pages has failed. */
  error?: unknown
}

type SiteListener = (scope: string, site: Site) => void

let tellSite: SiteListener = () => {}

/**
 * Sets the function that gets each site to which a scope switches: first without its list of pages, and again, with
 * `hasInitial`, when the list has come or failed. Services can't import the design engine, so the app's start passes
 * the function in.
 */
export function setSiteListener(listener: SiteListener) {
  tellSite = listener
}

async function getDesignPages({host}: {host: string}) {
  const {error} = getCommonData().appConfig
  if (!host && error) throw error // The settings name the platform's host.
  const pages = await getApiDesignPageList({host})
  return Array.isArray(pages) ? pages.filter((page) => page?.path) : []
}

interface Switch {
  host: string
  /** Whether the list of pages is missing. */
  hasFailed: boolean
  /** When the list has come or failed. */
  listedAt?: number
}

/** The latest switch of each scope. */
const switches = createStore<Record<string, Switch | undefined>>(() => ({}))
const latestOf = (scope: string) => switches.getState()[scope]

/**
 * Switches a scope to the design site of a host. The site's pages can be asked for at once, and this ends when their list
 * has come. If the list fails, it stays empty. If the scope is switched again meanwhile, the list is ignored.
 */
export async function changeSite({scope, host}: {scope: string; host: string}) {
  const now = {host, hasFailed: false}
  switches.setState({[scope]: now})
  let error: unknown
  const list = getDesignPages({host}).catch((reason: unknown) => {
    error = reason
    return []
  })
  tellSite(scope, {host, hasInitial: false, pages: []})
  const pages = await list
  if (latestOf(scope) !== now) return
  switches.setState({[scope]: {host, hasFailed: !pages.length, listedAt: Date.now()}})
  tellSite(scope, {host, hasInitial: true, pages, error})
}

const shareRenewal = createSharedRequests<void>()

/**
 * Asks again for a list of pages that has failed or is older than half an hour, unless the scope is switched meanwhile.
 * Until the new list has come, the site keeps the old one.
 */
export const renewSite = (scope: string) =>
  shareRenewal(scope, async () => {
    const last = latestOf(scope)
    if (!last || !(last.hasFailed || isOld(last.listedAt))) return
    const host = last.host || scope !== 'scope' ? last.host : await findPlatformHost()
    if (latestOf(scope) === last) await changeSite({scope, host})
  })

/** After a start without a network, the platform's site isn't known yet. */
async function findPlatformHost() {
  await refresh('appConfig')
  return getCommonData().appConfig.platformDesignDomain ?? ''
}
