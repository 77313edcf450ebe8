import {useCallback} from 'react'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {OrderItem} from '@/components/order/card'
import type {ListedOrder} from '@/components/order/card/listed'
import type {useOrders} from './use-orders'

export function OrderCards({list}: {list: ReturnType<typeof useOrders>}) {
  const {refresh, shownArgs} = list
  const isOfOtherPlatform = !!shownArgs?.nonCurrentSalesPlatform
  const renderItem = useCallback(
    ({item}: {item: ListedOrder}) => (
      <OrderItem order={item} isOfOtherPlatform={isOfOtherPlatform} refreshData={refresh} />
    ),
    [isOfOtherPlatform, refresh],
  )
  return (
    <PagedList
      list={list}
      renderItem={renderItem}
      skeleton={<Skeleton kind="cards" />}
      empty={<NoData kind="orders" hasLink />}
    />
  )
}
