import {createStore} from 'zustand/vanilla'
import {getApiDesignPageList} from '@/api/design'
import type {DesignPageInfo} from '@/api/design'
import {getCommonData, refresh} from '@/services/common-data'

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

interface Switches {
  /** The numbers of the latest switch that began, and of the latest whose host is known. */
  begun: number
  taken: number
  failedHost?: string
}

const switches = createStore<Record<string, Switches | undefined>>(() => ({}))
const switchesOf = (scope: string) => switches.getState()[scope] ?? {begun: 0, taken: 0}
const note = (scope: string, news: Partial<Switches>) => switches.setState({[scope]: {...switchesOf(scope), ...news}})

/**
 * Switches a scope to the design site of a host, which may be a promise. The site's pages can be asked for as soon as
 * the host is known, and this ends when their list has come. If the list fails, it stays empty. Answers false if a
 * later switch has overtaken this one.
 */
export async function changeSite({scope, host: coming}: {scope: string; host: string | Promise<string>}) {
  const turn = switchesOf(scope).begun + 1
  note(scope, {begun: turn})
  const host = await coming
  const isOvertaken = () => switchesOf(scope).taken > turn
  if (isOvertaken()) return false
  note(scope, {taken: turn, failedHost: undefined})
  let error: unknown
  const list = getDesignPages({host}).catch((reason: unknown) => {
    error = reason
    return []
  })
  tellSite(scope, {host, hasInitial: false, pages: []})
  const pages = await list
  if (isOvertaken()) return false
  note(scope, {failedHost: pages.length ? undefined : host})
  tellSite(scope, {host, hasInitial: true, pages, error})
  return true
}

/** Asks again for a list of pages that has failed, unless the scope is being switched. */
export async function retrySite(scope: string) {
  const {begun, taken, failedHost} = switchesOf(scope)
  if (failedHost === undefined || begun !== taken) return
  await changeSite({scope, host: !failedHost && scope === 'scope' ? findPlatformHost() : failedHost})
}

/** After a start without a network, the platform's site isn't known yet. */
async function findPlatformHost() {
  await refresh('appConfig')
  return getCommonData().appConfig.platformDesignDomain ?? ''
}
