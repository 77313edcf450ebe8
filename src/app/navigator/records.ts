import type {PageName} from '@/constants/routes'
import {idsOf} from '@/services/links'
import {rolesOf} from '@/services/links/parameters'

/** All parameters that tell a route's record. */
export const recordIdsOf = (name: PageName) => {
  const roles = rolesOf(name)
  return [...idsOf(name), ...Object.keys(roles).filter((key) => roles[key] !== 'plain')]
}

/**
 * For `getId` of a screen. No record is one too: the page for a new address is another one than that of a saved address. The
 * number 5 from a press and the text "5" from a link are the same record.
 */
export function recordOf(name: PageName, initialParams?: object) {
  const all = recordIdsOf(name)
  if (!all.length) return undefined
  return ({params}: {params: object | undefined}) => {
    const known: Record<string, unknown> = {...initialParams, ...params}
    return all.map((id) => known[id] ?? '').join('\n')
  }
}
