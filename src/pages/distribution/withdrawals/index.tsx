/*
 * Lists the user's withdrawals page by page, under tabs that filter by status. The route's
 * parameters choose the first tab and the page size; `WithdrawalList` turns them into the first
 * request, and `ListTabs` and `PagedList` then work on the same list object. Each item is drawn by
 * `WithdrawalRow`.
 */
import {getApiDistributeWithdrawPage} from '@/api/distribute/withdraw'
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {WithdrawalRow} from './withdrawal-row'

interface Params {
  /** "all", "apply", "withdrawn" or "withdraw_fail". */
  status?: string
  pageSize?: number
}

/**
 * This route is the list, despite its name; a single withdrawal opens under
 * `DistributionWithdrawInfo`.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionWithdrawDetail: Params
  }
}

/**
 * `key` is what the route's `status` is compared with, and `value` is what the request sends. The
 * first tab has no value, so it asks for no particular status.
 */
const tabs: {key: string; title: MessageId; value?: 'TO_AUDIT' | 'SUCCESS' | 'DISAPPROVE'}[] = [
  {key: 'all', title: 'distribution.income.all'},
  {key: 'apply', title: 'distribution.withdraw.apply', value: 'TO_AUDIT'},
  {key: 'withdrawn', title: 'distribution.withdraw.withdrawn', value: 'SUCCESS'},
  {key: 'withdraw_fail', title: 'distribution.withdraw.withdrawFail', value: 'DISAPPROVE'},
]

export default function Withdrawals() {
  const params = useRouteParams<'DistributionWithdrawDetail'>({pageSize: 'number'})
  // A link may open this page again with another status, which needs a fresh list.
  return <WithdrawalList key={JSON.stringify(params)} {...params} />
}

function WithdrawalList({status, pageSize = 10}: Params) {
  // The route's "withdrawn" becomes 'SUCCESS' here. A missing or unknown status finds no tab value
  // and loads the same as "all".
  const list = usePagination({
    getData: getApiDistributeWithdrawPage,
    initArgs: {pageSize, status: tabs.find(({key}) => key === status)?.value},
    isLive: true,
  })
  // Pressing the tab that is already open reloads the list. Row keys join the id and the creation
  // time.
  return (
    <PageContainer title={t('distribution.withdraw.detail.title')}>
      <ListTabs list={list} by="status" tabs={tabs} onPressCurrent={() => list.reload()} />
      <PagedList
        list={list}
        keyExtractor={({id, createdAt}) => `${id}-${createdAt}`}
        empty={<NoData kind="money" text={t('distribution.withdraw.noData')} />}
        skeleton={<Skeleton kind="cards" />}
        renderItem={({item}) => <WithdrawalRow withdrawal={item} />}
      />
    </PageContainer>
  )
}
