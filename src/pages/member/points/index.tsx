/*
 * Shows the points of one membership card: the balance with a notice of expiring points, a button
 * for exchanging them, and the records under two tabs. The card comes from the route's parameters,
 * and the balance, the exchange rule and the records are separate requests that depend on it.
 * BalanceCard brings the first two together, and reload starts all three again.
 */
import dayjs from 'dayjs'
import {integralsDetail, queryIntegral} from '@/api/member/card'
import type {PointRecord} from '@/api/member/card'
import {postQueryExchangePointRule} from '@/api/member/points'
import {getBeanAccount} from '@/api/member/profile'
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {BalanceCard} from '@/pages/member/shared/records/balance-card'
import {RecordRow} from '@/pages/member/shared/records/record-row'
import {useLeaveWithoutCard} from '@/pages/member/shared/use-leave-without-card'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {ExpiringPoints} from './expiring-points'

declare module '@/services/navigation/types' {
  interface RouteParams {
    PointsRecordPage: {
      cardNo?: string
      merchantId?: number | string | undefined
      /** The member's id. */
      id?: number
      retailFormatId?: number
      pointTypeId?: number | undefined
      ownerId?: number | undefined
    }
  }
}

/**
 * Each value is sent as operateTypeDict, the argument that ListTabs switches. The first one is
 * also the list's initial filter, so reordering the tabs changes which records show first.
 */
const tabs = [
  {title: 'user.member.balance.records', value: 'offline'},
  {title: 'user.member.balance.benefits', value: 'online'},
] as const

/**
 * Without a card number this resolves to null and sends nothing. The check sits inside the
 * function because usePagination is handed a getter in either case, while the useAnswer calls
 * below swap theirs for null.
 */
const getRecords = async (query: Parameters<typeof integralsDetail>[0]) =>
  query.cardNo ? integralsDetail(query) : null

export default function Points() {
  // Names the parameters to read as numbers. merchantId isn't among them, so it may stay text, as
  // its type allows.
  const params = useRouteParams<'PointsRecordPage'>({
    id: 'number',
    retailFormatId: 'number',
    pointTypeId: 'number',
    ownerId: 'number',
  })
  const {memberInfo} = useCommonData()
  // Only the list of cards passes the type of the points. After other pages the health beans' type is used.
  const {cardNo, merchantId, ownerId, retailFormatId, pointTypeId = getBeanAccount(memberInfo)?.pointTypeId} = params
  // This call doesn't end the render. The code below still runs without a card or merchant, which
  // is why each request has a check of its own.
  useLeaveWithoutCard(cardNo, merchantId)
  // An exchange may have changed the balance since the page was opened. An empty answer means that no points are left.
  const {data: balance, refetch} = useAnswer(cardNo && merchantId ? queryIntegral : null, {
    cardNo: cardNo ?? '',
    merchantId: merchantId ?? '',
  })
  // The answer decides whether the exchange button exists: until there is a rule, BalanceCard gets
  // no action.
  const rule = useAnswer(cardNo && merchantId ? postQueryExchangePointRule : null, {
    cardNo,
    merchantId,
    pointTypeId,
    retailFormatId,
  })
  const list = usePagination({
    getData: getRecords,
    initArgs: {cardNo, merchantId, operateTypeDict: tabs[0].value},
    refreshOnReturn: true,
  })

  // PagedList receives this in place of the list's own reload, so a retry there also repeats the
  // balance and the rule. Calling only list.reload would leave a failed balance as it is.
  const reload = () => {
    // The requests run side by side; void marks that their promises are deliberately not awaited.
    void refetch()
    void rule.refetch()
    list.reload()
  }
  // Hands on pointTypeId with its fallback applied, so the exchange works with the same type of
  // points as the rule query above.
  const exchange = () => NavigationService.navigate('HealthyBeansExchange', {cardNo, merchantId, pointTypeId, ownerId})

  // A balance of null becomes 0, but undefined goes through unchanged, so a request that failed
  // isn't shown as an empty account. ExpiringPoints takes the member's id as its owner, whereas
  // the ownerId from the route goes only to the exchange page. In the list's props, reload must
  // follow the spread, or the list's own function would win.
  return (
    <PageContainer title={t('user.member.myPoints')}>
      <BalanceCard
        of="points"
        label={t('user.member.currentPoints')}
        value={balance === null ? 0 : balance}
        action={rule.data ? {text: t('user.member.myHealthyBeansExchange'), onPress: exchange} : undefined}
      >
        <ExpiringPoints merchantId={merchantId} ownerId={params.id} retailFormatId={retailFormatId} />
      </BalanceCard>
      <ListTabs list={list} by="operateTypeDict" tabs={tabs} />
      <PagedList
        list={{...list, reload}}
        empty={<NoData kind="money" hasLink />}
        renderItem={({item}: {item: PointRecord}) => (
          <RecordRow
            reason={item.ddlName}
            amount={item.thisIntegral}
            time={formatDate(dayjs(item.creDate).valueOf())}
          />
        )}
      />
    </PageContainer>
  )
}
