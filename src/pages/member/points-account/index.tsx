/*
 * Shows a member's points transactions in one direction, earned or spent, as a paged list. The
 * route's type becomes a direction that is used three times: in the query, in the page's title and
 * in describe, which words each row. usePagination gets getTransactions together with the
 * direction, and PagedList renders the rows it gathers.
 */
import {postApiMemberWebPointTransDetailPaging} from '@/api/member/points'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {useRouteParams} from '@/hooks/use-route-params'
import {RecordRow} from '@/pages/member/shared/records/record-row'
import {withPageViewTracking} from '@/pages/member/shared/rights/page-view'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {describe} from './describe'
import type {Direction} from './describe'

/**
 * Declaration merging adds this route to the shared RouteParams, so useRouteParams can type its
 * result by the route's name.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    /** "UP" lists the points that were earned, any other text those that were spent. */
    PointsRunningAccountPage: {type?: string}
  }
}

/**
 * A request without paging arguments asks for page 1 with 10 rows.
 */
function getTransactions({direction, pageNo: no = 1, pageSize: size = 10}: PageArgs & {direction: Direction}) {
  // The member is read at each call rather than captured during a render, so later pages use the
  // data that is current by then.
  const {id, retailFormatId = 1, pointAccount} = getCommonData().memberInfo
  return postApiMemberWebPointTransDetailPaging({
    operateTypeDict: {value: direction},
    ownerType: {value: 'MEMBER'},
    ownerId: {value: id},
    pointTypeId: {value: pointAccount?.pointTypeId},
    retailFormatId,
    queryParams: {page: {no, size}, order: {field: 'createdAt', fields: ['createdAt'], asc: false}},
  })
}

export default withPageViewTracking(function PointsAccount() {
  const {type = 'UP'} = useRouteParams<'PointsRunningAccountPage'>()
  // This narrows free text to the two keys that describe's table has. The comparison is exact, so
  // even "up" counts as DOWN.
  const direction = type === 'UP' ? 'UP' : 'DOWN'
  const list = usePagination({
    getData: getTransactions,
    initArgs: {direction},
    refreshOnReturn: true,
    endText: 'user.member.noMore',
  })
  return (
    <PageContainer title={t(direction === 'UP' ? 'user.member.getRecords' : 'user.member.consumptionRecord')}>
      <PagedList
        list={list}
        empty={<NoData kind="money" hasLink />}
        renderItem={({item}) => (
          <RecordRow {...describe(item, direction)} reason={item.transDetailReason} time={formatDate(item.tradeDate)} />
        )}
      />
    </PageContainer>
  )
})
