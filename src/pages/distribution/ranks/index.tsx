/*
 * Shows a ranking of distributors with two rows of tabs, one for what is ranked and one for the
 * period. The tabs and the list share one pagination object: a tab stands for one of its
 * arguments, and getRanking loads the pages for them.
 */
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import {t} from '@/services/intl'
import {Banner} from './banner'
import {OwnPlace} from './own-place'
import {getRanking} from './ranking'
import {RankRow} from './row'

const RANKINGS = [
  {value: 'profit', title: 'distribution.rankList.revenueRanking'},
  {value: 'customers', title: 'distribution.rankList.customerRanking'},
] as const

const PERIODS = [
  {value: 'YESTERDAY', title: 'distribution.income.yesterday'},
  {value: 'LAST_WEEK', title: 'distribution.rankList.lastWeek'},
  {value: 'LAST_MONTH', title: 'distribution.rankList.lastMonth'},
] as const

export default function RankList() {
  // getRanking caps the total at 100, so the row with index 99 counts as the last one and gets the
  // rounded bottom.
  const list = usePagination({
    getData: getRanking,
    initArgs: {rankedBy: 'profit', dateType: 'YESTERDAY'},
    endText: 'distribution.order.inTheEnd',
  })
  // The banner follows args, but scores follow shownArgs. A row drawn for the wrong ranking would
  // read a field that its answer may lack, and show 0.
  const {args, rows, result, shownArgs = args} = list
  return (
    <PageContainer title={t('distribution.rankList.title')}>
      <Banner period={args.dateType} />
      <ListTabs list={list} by="rankedBy" tabs={RANKINGS} />
      <ListTabs type="segmentation" list={list} by="dateType" tabs={PERIODS} />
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
