/*
 * Loads the records for one store, type, tab and search text page by page, and draws each as a
 * card. The cards get a single `refreshData` that renews both the list and the tab counts, so the
 * two don't drift apart after an action.
 */
import {useCallback} from 'react'
import type {ComponentProps} from 'react'
import type {Id} from '@/api/types'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {usePagination} from '@/hooks/use-pagination'
import {searchDesk} from '@/pages/order-management/shared/search-desk'
import type {DeskRecord} from '@/pages/order-management/shared/search-desk'
import type {OrderType} from '@/pages/order-management/shared/vocabulary'
import {t} from '@/services/intl'
import {OrderCard} from './card'

interface Props extends Pick<ComponentProps<typeof OrderCard>, 'askReason'> {
  storeId: Id<'store'>
  orderType: OrderType
  tabType: string
  word: string | undefined
  pageSize: number | undefined
  refreshCounts: () => unknown
}

/**
 * The default of 10 applies when the route gives no page size.
 */
export function OrderList({orderType, tabType, storeId, word, pageSize = 10, refreshCounts, askReason}: Props) {
  const list = usePagination({
    getData: searchDesk,
    refreshOnReturn: true,
    isLive: true,
    initArgs: {pageSize, queryParams: word, storeId, orderType, tabType},
  })
  const {refresh} = list
  // Depends on `refresh` rather than on the whole `list` object, so it changes only when one of
  // the two functions does.
  const refreshData = useCallback(() => {
    refresh()
    void refreshCounts()
  }, [refresh, refreshCounts])
  // Kept stable for the memoized cards, which would otherwise get a new `refreshData` or
  // `askReason` with each render.
  const renderItem = useCallback(
    ({item}: {item: DeskRecord}) => (
      <OrderCard order={item} {...{storeId, orderType, tabType, refreshData, askReason}} />
    ),
    [storeId, orderType, tabType, refreshData, askReason],
  )
  // `reload` is replaced, so a reload from the list itself renews the counts too. The hint for an
  // empty list appears only after a search.
  return (
    <PagedList
      list={{...list, reload: refreshData}}
      renderItem={renderItem}
      skeleton={<Skeleton kind="cards" />}
      empty={<NoData kind="orders" hint={!!word && t('orderManagement.desk.elsewhere')} />}
    />
  )
}
