import {isEqual} from 'es-toolkit/predicate/isEqual'
import {ACTIVITY_STYLE_MAP} from '@/constants/campaign'
import {useRouteParams} from '@/hooks/use-route-params'
import type {GatherOrder, SearchArgs, SearchParams, SearchPlace} from './context'

/** Of whichever page holds the search. */
export const useSearchParams = () =>
  useRouteParams<'Search'>({
    campaignId: 'number',
    couponId: 'number',
    shopId: 'number',
    shopIds: 'number',
    frontCategoryId: 'number',
    shopMerchantId: 'number',
    optionalParams: 'object',
    siteLongitude: 'object',
    siteLatitude: 'object',
  })

/** For which campaign the page gathers an order. An empty record for none. After a reload the address still tells which. */
export function useGatherParams(): GatherOrder {
  const {campaignId, campaignGroupType, optionalParams} = useSearchParams()
  if (optionalParams || !campaignGroupType) return optionalParams ?? {}
  return {campaignId, campaignGroupType, activityType: ACTIVITY_STYLE_MAP.GATHER_ORDER}
}

/** What a page was opened to search for. The rest of its parameters say where that began, and are no arguments. */
export function askedBy({from, selectKey, campaignGroupType, optionalParams, shopMerchantId, ...rest}: SearchParams) {
  const {districts, areaMerchantIds, ...asked}: SearchArgs = rest
  return asked
}

/** What the first page is searched with. */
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

/** What a later visit to an open page asks for otherwise than the last one: filters and sorting stay. */
export function getChanges(last: SearchArgs, next: SearchArgs): Partial<SearchArgs> {
  const keys = Object.keys({...last, ...next}) as (keyof SearchArgs)[]
  return Object.fromEntries(keys.filter((key) => !isEqual(last[key], next[key])).map((key) => [key, next[key]]))
}
