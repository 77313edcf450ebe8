/*
 * Builds the sub-tabs of an order type, with their counts in the titles.
 */
import type {OmsTabCounts} from '@/api/order-management/orders'
import {formatCount, ORDER_TABS} from '@/pages/order-management/shared/vocabulary'
import type {OrderType} from '@/pages/order-management/shared/vocabulary'
import {t} from '@/services/intl'

export function subTabsOf(type: OrderType, counts: OmsTabCounts) {
  const {children = [], counts: map} = ORDER_TABS.find(({key}) => key === type)!
  const countOf = (key: string) => counts[map]?.[key]
  // A tab marked `check` is dropped if its count is missing or -1. `Number` makes the text '-1'
  // count too, while 0 keeps the tab.
  return children
    .filter(({key, check}) => !check || (countOf(key) !== undefined && Number(countOf(key)) !== -1))
    .map(({key, title}) => ({key, title: `${t(title)} ${formatCount(countOf(key))}`}))
}
