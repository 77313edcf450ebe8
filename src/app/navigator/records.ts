import type {PageName} from '@/constants/routes'
import {pathParamsOf, readSchemeQuery} from '@/services/links'
import {paramRolesOf} from '@/services/links/parameters'

/** The names of all parameters that tell which record a page shows, such as an order's id. */
export const recordIdsOf = (name: PageName) => {
  const roles = paramRolesOf(name)
  return [...pathParamsOf(name), ...Object.keys(roles).filter((key) => roles[key] !== 'plain')]
}

/**
 * Builds a screen's `getId`, by which the navigator tells whether two pages show the same record. A page without a
 * record, such as the form for a new address, differs from that of every saved address. The number 5 from a press and
 * the text "5" from a link are the same record.
 */
export function recordOf(name: PageName, initialParams?: object) {
  const all = recordIdsOf(name)
  if (!all.length) return undefined
  return ({params}: {params: {schemeQuery?: string} | undefined}) => {
    // The insurer's link back, "/open/Balance?tradeId=5", has the page's ids in its query.
    const told = name === 'Balance' ? readSchemeQuery(params?.schemeQuery) : {}
    const known: Record<string, unknown> = {...told, ...initialParams, ...params}
    return all.map((id) => known[id] ?? '').join('\n')
  }
}
