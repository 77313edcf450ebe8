/*
 * One component serves two routes, the list of after-sales and the search among them, which differ
 * in their title. The pagination hook owns the query and the loaded pages. The search field and
 * the tabs change that query, and the cards get a function to refresh the list.
 */
import {useRoute} from '@react-navigation/native'
import {postApiTradeReverseBuyPage} from '@/api/trade/after-sales'
import {AfterSaleCard} from '@/components/after-sales/card'
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {SearchField} from '@/components/common/search-field'
import {Skeleton} from '@/components/common/skeleton'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

interface Params {
  /** The number of an after-sale or of its order. */
  keyword?: string
  pageSize?: number
}

/**
 * Both routes take the same params, because the same component reads them.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    AfterSales: Params
    SearchAfterSales: Params
  }
}

/**
 * The values go into isArchived, so the first tab matches the query with which the list starts.
 */
const tabs = [
  {title: 'trade.afterSales.refundAndAfterSales', value: false},
  {title: 'trade.afterSales.history', value: true},
] as const

export default function AfterSalesList() {
  const {keyword, pageSize = 10} = useRouteParams<'AfterSales' | 'SearchAfterSales'>({pageSize: 'number'})
  const isSearch = useRoute().name === 'SearchAfterSales'
  // With the keyword 711900 the first query has that reverseTradeOrderCode and isArchived false,
  // so a search starts among the after-sales that are not archived.
  const list = usePagination({
    getData: postApiTradeReverseBuyPage,
    initArgs: {pageSize, reverseTradeOrderCode: keyword, isArchived: false},
    dataPath: 'reverseTradeOrderPaging.data',
    hasNoTotal: true,
    refreshOnReturn: true,
    isLive: true,
  })
  // Searching calls reload with a new code, while the cards get refresh, which they can call
  // without knowing the query. An emptied search field passes null rather than an empty string.
  const {reload, refresh} = list
  return (
    <PageContainer
      title={t(isSearch ? 'trade.afterSales.afterSaleApplySearchResult' : 'trade.afterSales.refundAndAfterSales')}
    >
      <SearchField
        value={keyword}
        placeholder={t('trade.afterSales.afterSaleNumber')}
        onSearch={(code) => reload({reverseTradeOrderCode: code || null})}
      />
      <ListTabs list={list} by="isArchived" tabs={tabs} />
      <PagedList
        list={list}
        empty={
          <NoData
            kind="orders"
            text={t('trade.afterSales.noAfterSaleInfoYet')}
            actions={[{text: t('order.manage.myOrder'), onPress: () => NavigationService.navigate('Orders')}]}
          />
        }
        skeleton={<Skeleton kind="cards" />}
        renderItem={({item}) => <AfterSaleCard afterSale={item} refreshData={refresh} />}
      />
    </PageContainer>
  )
}
