import {createStore} from 'zustand/vanilla'
import {getApiDesignData} from '@/api/design'
import type {DesignPageInfo} from '@/api/design'
import {formatDesignData} from './formats'
import type {DesignData} from './formats'
import {PART_KEYS, queryFor} from './matching'

/** The design site that a scope shows. */
interface Site {
  host?: string
  /** Its list of pages has been asked for. If that failed, there are none. */
  hasInitial: boolean
  pages: DesignPageInfo[]
}

interface DesignState {
  /** The one that was switched last. */
  scope: string
  scopeData: Record<string, Site | undefined>
  /** By scope, then by path and query. A page stays until its scope gets another host. */
  loaded: Record<string, Record<string, DesignData | undefined> | undefined>
}

export const designStore = createStore<DesignState>(() => ({
  scope: 'scope',
  scopeData: {scope: {hasInitial: false, pages: []}},
  loaded: {},
}))

export function takeSite(scope: string, next: Site) {
  designStore.setState(({scopeData, loaded}) => {
    const site = scopeData[scope]
    const isSameHost = !!site && site.host === next.host
    // A list that has failed doesn't take the place of one that works.
    if (isSameHost && site.pages.length && !next.pages.length) return {scope}
    return {scope, scopeData: {...scopeData, [scope]: next}, loaded: isSameHost ? loaded : {...loaded, [scope]: {}}}
  })
}

const keyOf = (path: string, search: string) => `${path}@${search}`

export function findPageData({scopeData, loaded}: DesignState, scope: string, path: string, search = '') {
  const indexPath = path === '/' ? scopeData[scope]?.pages.find(({isIndex}) => isIndex)?.path : undefined
  return loaded[scope]?.[keyOf(path, search)] ?? (indexPath ? loaded[scope]?.[keyOf(indexPath, search)] : undefined)
}

export interface PageAddress {
  scope: string
  path: string
  search: string
  /** As the operator has it, released or not. Such a page is never kept. */
  preview: boolean
}

const underWay = new Map<string, Promise<DesignData | undefined>>()

/** Asks for a page and keeps it. Gives nothing if the path names none. Who wants one that is on its way waits for that. */
export function loadPageData({scope, path, search, preview}: PageAddress) {
  const key = JSON.stringify([scope, designStore.getState().scopeData[scope]?.host, path, search, preview])
  const data = underWay.get(key) ?? askForPage({scope, path, search, preview}).finally(() => underWay.delete(key))
  underWay.set(key, data)
  return data
}

async function askForPage({scope, path, search, preview}: PageAddress) {
  const {host, pages = []} = designStore.getState().scopeData[scope] ?? {}
  const query = queryFor(pages, path, search)
  if (!query) return undefined
  const answer = await getApiDesignData({host, appType: 'mobile', release: preview ? 0 : 1, ...query})
  const data = formatDesignData(answer, query.owner ? PART_KEYS : undefined)

  const {scopeData, loaded} = designStore.getState()
  // The shopper may have moved to another area meanwhile.
  if (!preview && scopeData[scope]?.host === host) {
    designStore.setState({loaded: {...loaded, [scope]: {...loaded[scope], [keyOf(path, search)]: data}}})
  }
  return data
}
