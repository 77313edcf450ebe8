import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import {Tabs} from '@/kit/tabs'
import {t} from '@/services/intl'
import {Banner} from './banner'
import {OwnPlace} from './own-place'
import {getRanking} from './ranking'
import {RankRow} from './row'

const RANKINGS = [
  {rankedBy: 'profit', title: 'distribution.rankList.revenueRanking'},
  {rankedBy: 'customers', title: 'distribution.rankList.customerRanking'},
] as const

const PERIODS = [
  {dateType: 'YESTERDAY', title: 'distribution.income.yesterday'},
  {dateType: 'LAST_WEEK', title: 'distribution.rankList.lastWeek'},
  {dateType: 'LAST_MONTH', title: 'distribution.rankList.lastMonth'},
] as const

export default function RankList() {
  const list = usePagination({
    getData: getRanking,
    initArgs: {rankedBy: 'profit', dateType: 'YESTERDAY'},
    endText: 'distribution.order.inTheEnd',
  })
  const {args, rows, result, shownArgs = args, reload} = list
  return (
    <PageContainer title={t('distribution.rankList.title')}>
      <Banner period={args.dateType} />
      <Tabs
        tabs={RANKINGS.map(({title}) => ({title: t(title)}))}
        page={RANKINGS.findIndex(({rankedBy}) => rankedBy === args.rankedBy)}
        onChange={(index) => reload({rankedBy: RANKINGS[index]!.rankedBy})}
      />
      <Tabs
        type="segmentation"
        tabs={PERIODS.map(({title}) => ({title: t(title)}))}
        page={PERIODS.findIndex(({dateType}) => dateType === args.dateType)}
        onChange={(index) => reload({dateType: PERIODS[index]!.dateType})}
      />
      <PagedList
        list={list}
        ListHeaderComponent={
          rows.length && result.own ? <OwnPlace rank={result.own} rankedBy={shownArgs.rankedBy} /> : null
        }
        empty={<NoData kind="people" text={t('distribution.rankList.noData')} />}
        renderItem={({item, index}) => (
          <RankRow rank={item} rankedBy={shownArgs.rankedBy} index={index} isLast={index + 1 === result.total} />
        )}
      />
    </PageContainer>
  )
}
