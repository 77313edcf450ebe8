import type {SearchAggregations} from '@/api/item/search'
import {SEARCH_SERVE_ITEM_LIST} from '@/constants/search'

/** Leaves out the service filters that would find nothing. "In stock" is always offered. */
export const offeredServices = (aggregations: SearchAggregations) =>
  SEARCH_SERVE_ITEM_LIST.filter(
    (service) => !('showNumber' in service) || aggregations[service.showNumber]?.some(({key}) => key === service.key),
  )
