import {replaceEqualDeep} from '@tanstack/react-query'
import {createStore} from 'zustand/vanilla'
import {getApiDesignData, NO_PAGE} from '@/api/design'
import type {RequestError} from '@/api/request'
import {createSharedRequests} from '@/api/shared-requests'
import {isOld} from '@/utils/is-old'
import {formatDesignData} from './formats'
import type {DesignData} from './formats'
import {forgetPages, keepPage, readKeptPages} from './kept-pages'
import {PART_KEYS, queryFor} from './matching'
import type {Site} from './matching'

interface LoadedPage {
  data: DesignData
  /** A page of an earlier edition is shown until the new one has come. */
  edition: number
  loadedAt?: number
}

interface DesignState {
  scopeData: Record<string, Site | undefined>
  /** The pages by scope, and then by path and query. They stay until their scope gets another host. */
  loaded: Record<string, Record<string, LoadedPage | undefined> | undefined>
  /** The user and the language. Once they are known, each change of them begins a new edition. */
  reader?: string
  edition: number
}

const LAST_RUNS_EDITION = 0

export const designStore = createStore<DesignState>(() => ({
  scopeData: {scope: {hasInitial: false, pages: []}},
  loaded: {},
  edition: LAST_RUNS_EDITION + 1,
}))

export function takeSite(scope: string, next: Site) {
  const {scopeData, loaded} = designStore.getState()
  const site = scopeData[scope]
  const isSameHost = !!site && site.host === next.host
  if (site?.host && !isSameHost) void forgetPages([scope])
  // A list that has failed, or hasn't come yet, doesn't replace one of the same host that works, even if another scope
  // has it.
  const known = [site, ...Object.values(scopeData)].find((one) => one?.pages.length && one.host === next.host)
  const kept = known && next.hasInitial ? {...known, isOutdated: true} : known
  designStore.setState({
    scopeData: {...scopeData, [scope]: (!next.pages.length && kept) || next},
    loaded: isSameHost ? loaded : {...loaded, [scope]: {}},
  })
}

/** Other users and other languages may get other pages. */
export function takeReader(reader: string) {
  const last = designStore.getState()
  if (reader === last.reader) return
  if (last.reader === undefined) return designStore.setState({reader})
  void forgetPages()
  return designStore.setState({reader, edition: last.edition + 1})
}

const keyOf = (path: string, search: string) => `${path}@${search}`

export function findPage({scopeData, loaded}: DesignState, scope: string, path: string, search = '') {
  const indexPath = path === '/' ? scopeData[scope]?.pages.find(({isIndex}) => isIndex)?.path : undefined
  return loaded[scope]?.[keyOf(path, search)] ?? (indexPath ? loaded[scope]?.[keyOf(indexPath, search)] : undefined)
}

/** Shows the pages that the last run has kept, unless there is something newer. */
export async function restorePages() {
  for (const {scope, host, path, data} of await readKeptPages()) {
    const {scopeData, loaded} = designStore.getState()
    if (scopeData[scope]?.host) continue
    designStore.setState({
      scopeData: {...scopeData, [scope]: {host, hasInitial: false, pages: []}},
      loaded: {...loaded, [scope]: {[keyOf(path, '')]: {data, edition: LAST_RUNS_EDITION}}},
    })
  }
}

export interface PageAddress {
  scope: string
  path: string
  search: string
  /** The page as the operator is editing it, released or not. It is never kept. */
  preview: boolean
  /** Whether the next start shows this page before it is requested. */
  isFront?: boolean
}

const shareRequest = createSharedRequests<DesignData | undefined>()

/**
 * Loads a page and keeps it. A page that has come in the last half an hour, or is on its way, isn't requested again.
 * Resolves to undefined if the path names no page.
 */
export async function loadPageData(address: PageAddress) {
  const state = designStore.getState()
  const {scope, path, search, preview} = address
  const page = preview ? undefined : findPage(state, scope, path, search)
  if (page?.edition === state.edition && !isOld(page.loadedAt)) return page.data
  return shareRequest([address, state.scopeData[scope]?.host, state.edition], () => askForPage(address))
}

async function askForPage({scope, path, search, preview, isFront}: PageAddress) {
  const {scopeData, edition} = designStore.getState()
  const site = scopeData[scope]
  const query = site && queryFor(site, path, search)
  if (!query) return undefined
  const {host} = site
  const key = keyOf(path, search)

  /** Keeps the page, or forgets it if there is no `next`. Returns false for a preview, and if something newer stays. */
  function put(next?: DesignData) {
    const {scopeData: sites, loaded} = designStore.getState()
    const pages = loaded[scope]
    // The shopper may have moved to another area meanwhile, and the next user's page may have come first.
    const isLate = sites[scope]?.host !== host || (pages?.[key]?.edition ?? edition) > edition
    if (preview || isLate) return false
    // Whatever hasn't changed stays the same object, so it isn't drawn or requested again.
    const page = next && {data: replaceEqualDeep(pages?.[key]?.data, next), edition, loadedAt: Date.now()}
    designStore.setState({loaded: {...loaded, [scope]: {...pages, [key]: page}}})
    return true
  }

  try {
    const answer = await getApiDesignData({host, appType: 'mobile', release: preview ? 0 : 1, ...query})
    const data = formatDesignData(answer, query.owner ? PART_KEYS : undefined)
    const isNewest = put(data) && edition === designStore.getState().edition
    if (isNewest && isFront && host) void keepPage({scope, host, path, data})
    return data
  } catch (error) {
    // No list names the stores' own pages, so only this answer tells that a store has deleted its page.
    if (query.owner && (error as RequestError).code === NO_PAGE) put()
    throw error
  }
}
