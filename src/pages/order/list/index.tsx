import {useRoute} from '@react-navigation/native'
import {PageContainer} from '@/components/common/page-container'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useRouteParams} from '@/hooks/use-route-params'
import {OrderList} from '@/pages/order/shared/order-list'
import {OrderCards} from '@/pages/order/shared/order-list/cards'
import {useOrders} from '@/pages/order/shared/order-list/use-orders'
import type {OrderFilters} from '@/pages/order/shared/order-list/use-orders'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

declare module '@/services/navigation/types' {
  interface RouteParams {
    Orders: OrderFilters
    SearchOrders: OrderFilters
  }
}

/** All orders of the buyer, or those that match the search words of a link. */
export default function Orders() {
  const params = useRouteParams<'Orders' | 'SearchOrders'>({pageSize: 'number'})
  const isSearch = useRoute().name === 'SearchOrders'
  useLeaveEmptyPage(isSearch && !params.keyword, () => NavigationService.replace('Orders', params))
  const List = isSearch ? FoundOrders : OrderList
  return (
    <PageContainer
      title={t(isSearch ? 'order.manage.orderSearchResults' : 'order.manage.myOrder')}
      subtitle={isSearch ? params.keyword : undefined} // The other page shows the words in its search field.
    >
      {/* A link to the open list may ask for another tab or search. The key makes the list start again. */}
      <List key={JSON.stringify(params)} {...params} />
    </PageContainer>
  )
}

const FoundOrders = (filters: OrderFilters) => <OrderCards list={useOrders(filters)} />
