import {getListedOrders} from '@/components/order/card/listed'
import {ORDER_TABS} from '@/constants/order'
import {usePagination} from '@/hooks/use-pagination'

export interface OrderFilters {
  /** A key of `ORDER_TABS`, or "otherPlatform" for orders from other platforms. */
  tab?: string | undefined
  /** Part of an order's number, or of the name of a product or store. */
  keyword?: string | undefined
  pageSize?: number | undefined
}

export function filtersOf(tab: (typeof ORDER_TABS)[number]) {
  return {isArchived: tab.isArchived, searchStatus: {value: tab.status}}
}

export function useOrders({tab, keyword, pageSize = 10}: OrderFilters) {
  const isForeign = tab === 'otherPlatform'
  const first = ORDER_TABS.find(({key}) => key === tab) ?? ORDER_TABS[0]!
  return usePagination({
    getData: getListedOrders,
    refreshOnReturn: true,
    isLive: true,
    initArgs: {
      pageNo: 1,
      pageSize,
      fuzzyValue: {value: keyword},
      ...(isForeign ? {isArchived: false, nonCurrentSalesPlatform: true} : filtersOf(first)),
    },
  })
}
