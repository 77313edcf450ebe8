/*
 * Lists a distributor's rewards under a subtotal, filtered by settlement status and by period. The
 * route's parameters are turned into the first query, and a change of them remounts the list. From
 * then on both rows of tabs change arguments of the same list, so one filter stays while the other
 * changes. The subtotal is read from the same result as the list, so it follows the filters too.
 */
import {View} from 'react-native'
import {getApiDistributeProfitPageWithSummary} from '@/api/distribute/income'
import type {SettleStatus} from '@/api/distribute/income'
import {Money} from '@/components/common/money'
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {themes} from '@/constants/themes'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {ProfitCard} from './profit-card'
import {styles} from './style'

interface Params {
  /** "all", "unsettled" or "settled". */
  status?: string
  /** The index of a period: 0 is all, 1 today, 2 yesterday, 3 the last seven days. */
  tab?: number
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionIncome: Params
  }
}

/**
 * The key is what a link carries, the value what the backend gets. "all" has no value, and an
 * unknown key finds no entry, so both send no status.
 */
const statuses: {key: string; title: MessageId; value?: SettleStatus}[] = [
  {key: 'all', title: 'distribution.income.all'},
  {key: 'unsettled', title: 'distribution.income.unsettled', value: 'TO_SETTLE'},
  {key: 'settled', title: 'distribution.income.settled', value: 'SETTLE'},
]

/**
 * The order matters, because a link names a period by its index: 2 gives YESTERDAY. Moving an
 * entry would change what such links show. An index without an entry, such as 7, filters nothing.
 */
const periods: {title: MessageId; value?: 'TODAY' | 'YESTERDAY' | 'RECENT_7_DAYS'}[] = [
  {title: 'distribution.income.all'},
  {title: 'distribution.income.today', value: 'TODAY'},
  {title: 'distribution.income.yesterday', value: 'YESTERDAY'},
  {title: 'distribution.income.nearlyWeek', value: 'RECENT_7_DAYS'},
]

export default function Income() {
  const params = useRouteParams<'DistributionIncome'>({tab: 'number'})
  // A link may open this page again with other parameters, which need a fresh list.
  return <ProfitList key={JSON.stringify(params)} {...params} />
}

function ProfitList({status: chosen, tab = 0}: Params) {
  // The answer holds its rows and their total under "paging", apart from the summary, so the list
  // has to be told both paths.
  const list = usePagination({
    getData: getApiDistributeProfitPageWithSummary,
    dataPath: 'paging.data',
    totalPath: 'paging.total',
    initArgs: {
      status: statuses.find(({key}) => key === chosen)?.value,
      dateType: periods[tab]?.value,
    },
  })
  // Without shownArgs the subtotal is a dash, so a failed load doesn't look like an income of
  // zero. Once there are some, a missing summary counts as 0.
  const {shownArgs, result} = list

  // A press on the selected status reloads the list, while the periods have no such handler. The
  // key of a row joins its id and creation time, so two rows with one id but different times stay
  // apart.
  return (
    <PageContainer title={t('distribution.income.title')}>
      <ListTabs type="segmentation" list={list} by="status" tabs={statuses} onPressCurrent={() => list.reload()} />
      <ListTabs list={list} by="dateType" tabs={periods} />
      <View style={styles.subtotal}>
        <Text style={styles.caption}>{`${t('distribution.income.subtotal')}: `}</Text>
        <Money isGain amount={shownArgs ? (result.summary ?? 0) : '-'} color={themes.$primaryDeep} />
      </View>
      <PagedList
        list={list}
        keyExtractor={({id, createdAt}) => `${id}-${createdAt}`}
        empty={<NoData kind="money" text={t('distribution.income.noIncome')} />}
        skeleton={<Skeleton kind="cards" />}
        renderItem={({item}) => <ProfitCard profit={item} />}
      />
    </PageContainer>
  )
}
