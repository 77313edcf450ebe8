import {isEqual} from 'es-toolkit/predicate/isEqual'
import {ACTIVITY_STYLE_MAP} from '@/constants/campaign'
import {useRouteParams} from '@/hooks/use-route-params'
import type {GatherCampaign, SearchArgs, SearchParams, SearchPlace} from './context'

export const useSearchParams = () =>
  useRouteParams<'Search'>({
    campaignId: 'number',
    couponId: 'number',
    shopId: 'number',
    shopIds: 'number',
    frontCategoryId: 'number',
    shopMerchantId: 'number',
    optionalParams: 'object',
    purpose: 'object',
    siteLongitude: 'object',
    siteLatitude: 'object',
  })

/**
 * The campaign for which the buyer adds goods, or an empty record. After a reload, only the parameters in the address
 * are left.
 */
export function useGatherParams(): GatherCampaign {
  const {campaignId, campaignGroupType, optionalParams} = useSearchParams()
  if (optionalParams || !campaignGroupType) return optionalParams ?? {}
  return {campaignId, campaignGroupType, activityType: ACTIVITY_STYLE_MAP.GATHER_ORDER}
}

/** Picks the search arguments from a page's parameters. The others say where the search began, or what the page shows. */
export function searchArgsOf({
  tabIndex,
  from,
  selectKey,
  campaignGroupType,
  optionalParams,
  purpose,
  shopMerchantId,
  ...rest
}: SearchParams & {tabIndex?: unknown}) {
  const {districts, areaMerchantIds, ...asked}: SearchArgs = rest
  return asked
}

export const getFirstArgs = (
  asked: SearchArgs,
  {areaMerchantId, districts = [], ...place}: SearchPlace,
  areaMerchantIds: SearchArgs['areaMerchantIds'],
): SearchArgs => ({
  pageNo: 1,
  pageSize: 20,
  inStock: asked.sortType === 'shop' ? undefined : true,
  ...place,
  areaMerchantId: areaMerchantId === '' ? undefined : areaMerchantId,
  ...asked,
  areaMerchantIds,
  districts,
})

/** The arguments that differ from the page's last visit. Everything else, such as filters, stays. */
export function getChanges(last: SearchArgs, next: SearchArgs): Partial<SearchArgs> {
  const keys = Object.keys({...last, ...next}) as (keyof SearchArgs)[]
  return Object.fromEntries(keys.filter((key) => !isEqual(last[key], next[key])).map((key) => [key, next[key]]))
}
