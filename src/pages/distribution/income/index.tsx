import {View} from 'react-native'
import {getApiDistributeProfitPageWithSummary} from '@/api/distribute/income'
import type {SettleStatus} from '@/api/distribute/income'
import {Money} from '@/components/common/money'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {themes} from '@/constants/themes'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {Tabs} from '@/kit/tabs'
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

const statuses: {key: string; name: MessageId; status?: SettleStatus}[] = [
  {key: 'all', name: 'distribution.income.all'},
  {key: 'unsettled', name: 'distribution.income.unsettled', status: 'TO_SETTLE'},
  {key: 'settled', name: 'distribution.income.settled', status: 'SETTLE'},
]

const periods: {name: MessageId; dateType?: 'TODAY' | 'YESTERDAY' | 'RECENT_7_DAYS'}[] = [
  {name: 'distribution.income.all'},
  {name: 'distribution.income.today', dateType: 'TODAY'},
  {name: 'distribution.income.yesterday', dateType: 'YESTERDAY'},
  {name: 'distribution.income.nearlyWeek', dateType: 'RECENT_7_DAYS'},
]

const titlesOf = (tabs: {name: MessageId}[]) => tabs.map(({name}) => ({title: t(name)}))

export default function Income() {
  const params = useRouteParams<'DistributionIncome'>({tab: 'number'})
  // A link may open this page again with other parameters, which need a fresh list.
  return <ProfitList key={JSON.stringify(params)} {...params} />
}

function ProfitList({status: chosen, tab = 0}: Params) {
  const list = usePagination({
    getData: getApiDistributeProfitPageWithSummary,
    dataPath: 'paging.data',
    totalPath: 'paging.total',
    initArgs: {
      status: statuses.find(({key}) => key === chosen)?.status,
      dateType: periods[tab]?.dateType,
    },
  })
  const {args, shownArgs, result, reload} = list

  return (
    <PageContainer title={t('distribution.income.title')}>
      <Tabs
        type="segmentation"
        tabs={titlesOf(statuses)}
        page={statuses.findIndex(({status}) => status === args.status)}
        onChange={(index) => reload({status: statuses[index]?.status})}
        onPressCurrent={() => reload()}
      />
      <Tabs
        tabs={titlesOf(periods)}
        page={periods.findIndex(({dateType}) => dateType === args.dateType)}
        onChange={(index) => reload({dateType: periods[index]?.dateType})}
      />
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
