import {createStore} from 'zustand/vanilla'
import {getApiDesignPageList} from '@/api/design'
import type {DesignPageInfo} from '@/api/design'
import {getCommonData, refresh} from '@/services/common-data'

type TakeSite = (scope: string, site: {host: string; hasInitial: boolean; pages: DesignPageInfo[]}) => void

let takeSite: TakeSite = () => {}

/**
 * Names the function that gets each site which a scope switches to: first without its list of pages, and once more, with
 * `hasInitial`, when the list has come or failed. Services can't import the design engine, so the app's start hands it in.
 */
export function setSiteTaker(take: TakeSite) {
  takeSite = take
}

async function getDesignPages({host}: {host: string}) {
  const pages = await getApiDesignPageList({host})
  return Array.isArray(pages) ? pages.filter((page) => page?.path) : []
}

interface Switches {
  /** The numbers of the last switch that began, and of the last whose host is known. */
  begun: number
  taken: number
  /** Whose list of pages has failed. */
  failedHost?: string
}

const switches = createStore<Record<string, Switches | undefined>>(() => ({}))
const switchesOf = (scope: string) => switches.getState()[scope] ?? {begun: 0, taken: 0}
const note = (scope: string, news: Partial<Switches>) => switches.setState({[scope]: {...switchesOf(scope), ...news}})

/**
 * Has a scope show the design site of a host, which may still be on its way. The site's pages can be asked for as soon as
 * the host is known, and this ends with the list of them. If that fails, the scope is left without one. Answers false if a
 * later switch has taken its place.
 */
export async function changeSite({scope, host: coming}: {scope: string; host: string | Promise<string>}) {
  const turn = switchesOf(scope).begun + 1
  note(scope, {begun: turn})
  const host = await coming
  const isOvertaken = () => switchesOf(scope).taken > turn
  if (isOvertaken()) return false
  note(scope, {taken: turn, failedHost: undefined})
  const list = getDesignPages({host}).catch(() => [])
  takeSite(scope, {host, hasInitial: false, pages: []})
  const pages = await list
  if (isOvertaken()) return false
  note(scope, {failedHost: pages.length ? undefined : host})
  takeSite(scope, {host, hasInitial: true, pages})
  return true
}

/** Asks again for a list of pages that has failed. A scope that works, or is being switched, is left alone. */
export async function retrySite(scope: string) {
  const {begun, taken, failedHost} = switchesOf(scope)
  if (failedHost === undefined || begun !== taken) return
  await changeSite({scope, host: !failedHost && scope === 'scope' ? findPlatformHost() : failedHost})
}

/** A start without a network has not learnt which site is the platform's. */
async function findPlatformHost() {
  await refresh('appConfig')
  return getCommonData().appConfig.platformDesignDomain ?? ''
}
