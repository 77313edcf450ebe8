import {getItemParamsApi} from '@/api/distribute/sharing'
import {DISTRIBUTION_DESIGN_PAGE_PREFIX} from '@/constants/business-type'
import {useAnswer} from '@/hooks/use-answer'
import type {RouteParams} from '@/services/navigation/types'
import {readJson} from '@/utils/json'
import {parseUrl} from '@/utils/url'

/** A page that the operator laid out, and what the link says about its design site. */
export interface Target {
  path: string
  search: string
  scope: string
  dh?: string
  domain?: string
  isDistribution: boolean
  /** The scanned code is still being looked up, so all other fields may change. */
  isPending: boolean
}

export const SHARE_PATH = 'pages/activity/index'

const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

export function useTarget({path: link, sc, dh, domain, scene}: RouteParams['Activity']): Target {
  const {data, isPending} = useAnswer(scene ? getItemParamsApi : null, {code: scene ?? ''}, {once: true})

  const shared = readJson<Record<string, unknown>>(data?.sharePath === SHARE_PATH ? data.activityParam : '', {})
  const {pathname: path, search} = parseUrl(link)
  const page = textOf(shared.path) ? parseUrl(textOf(shared.path)) : {pathname: path, search}
  const isDistribution = page.pathname.startsWith(DISTRIBUTION_DESIGN_PAGE_PREFIX)
  return {
    path: page.pathname,
    search: page.search || search,
    scope: isDistribution ? 'o2o' : textOf(shared.sc) || sc || (domain ? 'o2o' : 'scope'),
    dh: textOf(shared.dh) || dh,
    domain,
    isDistribution,
    isPending,
  }
}
