import {useCallback} from 'react'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {useTopOnReturn} from '@/components/common/paged-list/use-top-on-return'
import {Skeleton} from '@/components/common/skeleton'
import {OrderItem} from '@/components/order/card'
import type {ListedOrder} from '@/components/order/card/listed'
import type {useOrders} from './use-orders'

/** Orders as cards. A return to them begins at the top, where the latest stand. */
export function OrderCards({list}: {list: ReturnType<typeof useOrders>}) {
  const {reload, shownArgs} = list
  const isForeign = !!shownArgs?.nonCurrentSalesPlatform
  const refreshData = useCallback(() => reload(), [reload])
  const renderItem = useCallback(
    ({item}: {item: ListedOrder}) => <OrderItem order={item} isForeign={isForeign} refreshData={refreshData} />,
    [isForeign, refreshData],
  )
  return (
    <PagedList
      ref={useTopOnReturn<ListedOrder>()}
      list={list}
      renderItem={renderItem}
      skeleton={<Skeleton kind="cards" />}
      empty={<NoData kind="orders" hasLink />}
    />
  )
}
