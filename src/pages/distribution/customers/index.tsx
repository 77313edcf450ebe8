/*
 * Shows a distributor's customers as a paged list and serves two routes with one component: the
 * plain list and the results of a search in the notes. The route's parameters become the arguments
 * of the first request, and a change of them remounts the list through its key. After that the
 * tabs change the level inside the list's own arguments, so the current level is read from there
 * and not from the parameters. A search opens the second route with the current tab and the typed
 * text.
 */
import {useState} from 'react'
import {useRoute} from '@react-navigation/native'
import {HeaderButton} from '@/components/common/header/header-button'
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {SearchSheet} from '@/components/common/search-sheet'
import {Skeleton} from '@/components/common/skeleton'
import {usePagination} from '@/hooks/use-pagination'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {CustomerCard} from './customer-card'
import {getCustomers} from './use-remark'

interface Params {
  /** Part of the distributor's note about a customer. */
  keyword?: string
  /** "direct", "indirect" or "all". */
  tab?: string
  /**
   * Rows asked for per request, 10 when the route gives none.
   */
  pageSize?: number
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionCustomer: Params
    DistributionCustomeSearch: Params
  }
}

const TABS = [
  {key: 'direct', title: 'distribution.customer.directlyUnder', value: 1},
  {key: 'indirect', title: 'distribution.customer.indirect', value: 2},
] as const

/**
 * "all" gives 0, which no tab has, and "indirect" gives 2. A missing or unknown tab falls back to
 * the first entry and gives 1.
 */
const levelOf = (tab: string | undefined) => (tab === 'all' ? 0 : (TABS.find(({key}) => key === tab) ?? TABS[0]).value)

/** The people who have bought through the distributor. With a keyword, only those whose note contains it. */
export default function Customers() {
  const params = useRouteParams<'DistributionCustomer' | 'DistributionCustomeSearch'>({pageSize: 'number'})
  // A link may open this page again with another keyword, which needs a fresh list.
  return <CustomerList key={JSON.stringify(params)} {...params} />
}

function CustomerList({keyword, tab, pageSize = 10}: Params) {
  const isSearch = useRoute().name === 'DistributionCustomeSearch'
  // Results need a keyword. Without one, the plain list takes the place of this page and keeps the
  // tab.
  useLeaveEmptyPage(isSearch && !keyword, () => NavigationService.replace('DistributionCustomer', {tab}))
  const list = usePagination({
    getData: getCustomers,
    initArgs: {remark: keyword, distributeLevel: levelOf(tab), pageSize},
    endText: 'distribution.order.inTheEnd',
  })
  const [isSearching, setSearching] = useState(false)
  // This is -1 for level 0, the one that "all" starts with. No tabs are drawn then, and a search
  // hands "all" on, because TABS[-1] is undefined.
  const level = TABS.findIndex(({value}) => value === list.args.distributeLevel)

  // Closes the sheet first, so a blank text also ends the search. Only the check trims: " Li" is
  // passed on with its space.
  function search(typed: string) {
    setSearching(false)
    if (!typed.trim()) return // This page shows everybody already.
    NavigationService.navigate('DistributionCustomeSearch', {tab: TABS[level]?.key ?? 'all', keyword: typed})
  }

  return (
    <PageContainer
      title={t(isSearch ? 'distribution.customer.searchResult' : 'distribution.customer.title')}
      subtitle={keyword}
      rightContent={
        !isSearch && <HeaderButton icon="search" label={t('home.search.label')} onPress={() => setSearching(true)} />
      }
    >
      {!isSearch && level >= 0 && <ListTabs list={list} by="distributeLevel" tabs={TABS} />}
      <PagedList
        list={list}
        skeleton={<Skeleton kind="cards" />}
        empty={<NoCustomers isSearch={isSearch} />}
        renderItem={({item}) => <CustomerCard customer={item} />}
      />
      <SearchSheet
        visible={isSearching}
        placeholder={t('distribution.customer.searchPlaceholder')}
        onSearch={(_, typed) => search(typed)}
        onClose={() => setSearching(false)}
      />
    </PageContainer>
  )
}

/**
 * An empty search leads to the whole list, and an empty list leads to the page for promoting,
 * since showing all would change nothing there.
 */
function NoCustomers({isSearch}: {isSearch: boolean}) {
  const showAll = {text: t('common.action.viewAll'), onPress: () => NavigationService.navigate('DistributionCustomer')}
  const sell = {text: t('distribution.promote.title'), onPress: () => NavigationService.navigate('DistributionSearch')}
  return <NoData kind="people" text={t('distribution.customer.noData')} actions={[isSearch ? showAll : sell]} />
}
