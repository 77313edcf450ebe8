import {escapeRegExp} from 'es-toolkit/string/escapeRegExp'
import type {DesignDataQuery, DesignPageInfo} from '@/api/design'

/** The design site that a scope shows. */
export interface Site {
  host?: string
  /** Its list of pages has been asked for. If that failed, there are none. */
  hasInitial: boolean
  pages: DesignPageInfo[]
}

// A named segment, a group, or both, with the slash before it and perhaps a "?", "*" or "+" after it; else any character.
const TOKEN = /(\/?)(?::\w+(?:\(([^)]+)\))?|\(([^)]+)\))([?*+]?)|[^]/g

function fits(pattern: string, path: string) {
  const source = pattern.replace(TOKEN, (token, slash?: string, ofName?: string, group?: string, times?: string) =>
    slash === undefined ? escapeRegExp(token) : `(?:${slash}(?:${ofName ?? group ?? '[^/]+'}))${times}`,
  )
  try {
    return new RegExp(`^${source}/?$`, 'i').test(path)
  } catch {
    return false // the operator has mistyped a group
  }
}

/** The first page that answers a path, which comes without its query. */
const matchDesignPage = (pages: DesignPageInfo[], path: string) =>
  pages.find((page) => page.path && (page.path === path || (path === '/' && page.isIndex) || fits(page.path, path)))

/** Shops lay out pages of their own, which no site lists. */
const shopIdOf = (path: string) => /^\/shops\/([^/]+)/i.exec(path)?.[1]

/** The app knows one layout, which has these parts. */
export const PART_KEYS = ['body']

/** What the backend is asked for a path. Nothing if there is no such page, or if only the site's list can tell. */
export function queryFor(
  {host, hasInitial, pages}: Site,
  path: string,
  search: string,
): Pick<DesignDataQuery, 'path' | 'owner' | 'parts'> | undefined {
  if (!host) return undefined
  const page = matchDesignPage(pages, path)
  const owner = page ? undefined : shopIdOf(path)
  if (owner) return hasInitial ? {path, owner, parts: ''} : undefined
  // A site whose list is still to come, or has failed, may have any page.
  if (!page && (pages.length || path === '/')) return undefined
  const parts = JSON.stringify(PART_KEYS.map((partKey) => ({partKey})))
  return {path: (page?.isIndex ? page.path : path) + search, parts}
}
