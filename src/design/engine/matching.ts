import {escapeRegExp} from 'es-toolkit/string/escapeRegExp'
import type {DesignDataQuery, DesignPageInfo} from '@/api/design'

export interface Site {
  host?: string
  /** Whether the list of pages has come or failed. After a failure, `pages` is empty. */
  hasInitial: boolean
  pages: DesignPageInfo[]
  /** The newest list has failed, and an earlier one is used. So it may lack some pages. */
  isOutdated?: boolean
  error?: unknown
}

// A parameter such as ":id", a group such as "(.*)", or both, with the slash before it and perhaps a "?", "*" or "+"
// after it. Anything else is matched character by character.
const TOKEN = /(\/?)(?::\w+(?:\(([^)]+)\))?|\(([^)]+)\))([?*+]?)|[^]/g

function fits(pattern: string, path: string) {
  const source = pattern.replace(TOKEN, (token, slash?: string, ofName?: string, group?: string, times?: string) =>
    slash === undefined ? escapeRegExp(token) : `(?:${slash}(?:${ofName ?? group ?? '[^/]+'}))${times}`,
  )
  try {
    return new RegExp(`^${source}/?$`, 'i').test(path)
  } catch {
    return false // The operator has mistyped a group.
  }
}

const matchDesignPage = (pages: DesignPageInfo[], path: string) =>
  pages.find((page) => page.path && (page.path === path || (path === '/' && page.isIndex) || fits(page.path, path)))

/** Shops have pages of their own, which no site lists. */
const shopIdOf = (path: string) => /^\/shops\/([^/]+)/i.exec(path)?.[1]

/** The parts of the only layout that the app knows. */
export const PART_KEYS = ['body']

/** The backend's query for a path. Undefined if there is no such page, or if only the site's list can tell. */
export function queryFor(
  {host, hasInitial, pages, isOutdated}: Site,
  path: string,
  search: string,
): Pick<DesignDataQuery, 'path' | 'owner' | 'parts'> | undefined {
  if (!host) return undefined
  const page = matchDesignPage(pages, path)
  const owner = page ? undefined : shopIdOf(path)
  if (owner) return hasInitial ? {path, owner, parts: ''} : undefined
  // A site whose list hasn't come yet, or has failed, may have any page.
  if (!page && ((pages.length && !isOutdated) || path === '/')) return undefined
  const parts = JSON.stringify(PART_KEYS.map((partKey) => ({partKey})))
  return {path: (page?.isIndex ? page.path : path) + search, parts}
}
