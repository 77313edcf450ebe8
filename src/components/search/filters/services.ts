import type {SearchAggregations} from '@/api/item/search'
import {SEARCH_SERVE_ITEM_LIST} from '@/constants/search'

/** The service filters that lead to anything. "In stock" always does. */
export const offeredServices = (aggregations: SearchAggregations) =>
  SEARCH_SERVE_ITEM_LIST.filter(
    (service) => !('showNumber' in service) || aggregations[service.showNumber]?.some(({key}) => key === service.key),
  )
