/*
 * Lists the orders made through a distributor, with tabs for the settlement status and a search in
 * the header. The route's parameters form the first query, and their key gives each new set a
 * fresh list. The tabs then change settleStatus in the list's arguments, while the keyword stays
 * the same for as long as that list is mounted. OrderSearch replaces the route with a keyword
 * alone, so a search covers all orders whichever tab was open.
 */
import {useState} from 'react'
import {getApiDistributeOrderPage} from '@/api/distribute/income'
import {HeaderButton} from '@/components/common/header/header-button'
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {RewardOrderCard} from './order-card'
import {OrderSearch} from './search'

interface Params {
  /** "all", "unfinished" or "finished". */
  tab?: string
  /** The keyword is searched for in order numbers and the names of goods. */
  keyword?: string
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionOrders: Params
  }
}

/**
 * With null, the query goes out without a settleStatus, so the first tab filters nothing.
 */
const TABS = [
  {key: 'all', title: 'trade.itemDetail.all', value: null},
  {key: 'unfinished', title: 'distribution.order.incomplete', value: 'TO_SETTLE'},
  {key: 'finished', title: 'distribution.order.orderCompleted', value: 'SETTLE'},
] as const

export default function DistributionOrders() {
  const params = useRouteParams<'DistributionOrders'>()
  // A link may open this page again with other parameters, which need a fresh list.
  return <OrderList key={JSON.stringify(params)} {...params} />
}

function OrderList({tab, keyword}: Params) {
  // Only the start value comes from here, as the tabs change the list's arguments later. A missing
  // or unknown tab gives the first entry, and so all orders.
  const {value: settleStatus} = TABS.find(({key}) => key === tab) ?? TABS[0]
  const list = usePagination({getData: getApiDistributeOrderPage, initArgs: {keyword, settleStatus}})
  const [isSearching, setSearching] = useState(false)
  // An empty keyword doesn't count as a search for NoOrders, because such a list already holds all
  // orders.
  return (
    <PageContainer
      title={t('distribution.order.title')}
      subtitle={keyword} // Not in the title, which the analytics get: people also type phone numbers.
      rightContent={<HeaderButton icon="search" label={t('home.search.label')} onPress={() => setSearching(true)} />}
    >
      <ListTabs list={list} by="settleStatus" tabs={TABS} />
      <PagedList
        list={list}
        skeleton={<Skeleton kind="cards" />}
        empty={<NoOrders isSearch={!!keyword} />}
        renderItem={({item}) => <RewardOrderCard order={item} />}
      />
      <OrderSearch word={keyword} visible={isSearching} onClose={() => setSearching(false)} />
    </PageContainer>
  )
}

/**
 * The empty parameters drop the keyword and the tab together. The page is replaced and not
 * stacked, so the way back doesn't lead through the search that found nothing.
 */
function NoOrders({isSearch}: {isSearch: boolean}) {
  const showAll = {text: t('common.action.viewAll'), onPress: () => NavigationService.replace('DistributionOrders', {})}
  const sell = {text: t('distribution.promote.title'), onPress: () => NavigationService.navigate('DistributionSearch')}
  return (
    <NoData kind="orders" text={t('distribution.order.noDistributionOrders')} actions={[isSearch ? showAll : sell]} />
  )
}
