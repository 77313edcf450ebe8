/*
 * Draws the loaded orders as cards. If a search finds nothing, it can offer to go on to the order
 * history.
 */
import {useCallback} from 'react'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {OrderItem} from '@/components/order/card'
import type {ListedOrder} from '@/components/order/card/listed'
import {ORDER_TABS} from '@/constants/order'
import {t} from '@/services/intl'
import {filtersOf} from './use-orders'
import type {useOrders} from './use-orders'

/**
 * Both keys have to exist in `ORDER_TABS`: the `!` satisfies the type check but finds nothing by
 * itself.
 */
const ALL = ORDER_TABS.find(({key}) => key === 'all')!
const HISTORY = ORDER_TABS.find(({key}) => key === 'history')!

export function OrderCards({list}: {list: ReturnType<typeof useOrders>}) {
  const {refresh, reload, shownArgs} = list
  const isOfOtherPlatform = !!shownArgs?.nonCurrentSalesPlatform
  // Keeps the same function until the platform or `refresh` changes, so the list isn't given a new
  // one at each render.
  const renderItem = useCallback(
    ({item}: {item: ListedOrder}) => (
      <OrderItem order={item} isOfOtherPlatform={isOfOtherPlatform} refreshData={refresh} />
    ),
    [isOfOtherPlatform, refresh],
  )
  const {fuzzyValue, searchStatus, isArchived} = shownArgs ?? {}
  // Only a search among all current orders gets the offer. Under another status, without a search
  // word or in the archive there is none.
  const mayBeInHistory = fuzzyValue?.value && searchStatus?.value === ALL.status && !isArchived
  const openHistory = {text: t(HISTORY.title), onPress: () => reload(filtersOf(HISTORY))}
  return (
    <PagedList
      list={list}
      renderItem={renderItem}
      skeleton={<Skeleton kind="cards" />}
      empty={<NoData kind="orders" hasLink actions={[!!mayBeInHistory && openHistory]} />}
    />
  )
}
