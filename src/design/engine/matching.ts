import {escapeRegExp} from 'es-toolkit/string/escapeRegExp'
import type {DesignDataQuery, DesignPageInfo} from '@/api/design'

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

/** What the backend is asked for a path. Nothing if there is no such page. */
export function queryFor(
  pages: DesignPageInfo[],
  path: string,
  search: string,
): Pick<DesignDataQuery, 'path' | 'owner' | 'parts'> | undefined {
  const page = matchDesignPage(pages, path)
  if (page) {
    const parts = JSON.stringify(PART_KEYS.map((partKey) => ({partKey})))
    return {path: (page.isIndex ? page.path : path) + search, parts}
  }
  const owner = shopIdOf(path)
  return owner ? {path, owner, parts: ''} : undefined
}
