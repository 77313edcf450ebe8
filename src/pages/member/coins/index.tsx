/*
 * Shows the coins of a member at one merchant: the total on a card, a tab for each of three
 * statuses and the batches of the open tab. usePagination holds the query and the rows; ListTabs
 * and PagedList work on that same list, and a row is drawn by Batch. The total comes along with
 * the answer for a tab but is kept in a state of its own.
 */
import {useState} from 'react'
import {COIN_STATUS, getMemberCardDetails} from '@/api/member/coins'
import type {CoinStatus} from '@/api/member/coins'
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {useRouteParams} from '@/hooks/use-route-params'
import {BalanceCard} from '@/pages/member/shared/records/balance-card'
import {useLeaveWithoutCard} from '@/pages/member/shared/use-leave-without-card'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {Batch} from './batch'
import {styles} from './style'

/**
 * Merges the params of this route into the shared RouteParams interface, which is how
 * useRouteParams knows their types below.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    ElectronicCurrency: {cardNo?: string; merchantId?: number | string | undefined}
  }
}

/**
 * The values are statuses of the query, the argument that ListTabs is given as "status". The first
 * tab matches initArgs, so the page opens on usable coins.
 */
const tabs = [
  {title: 'common.helper.orderPendingUse', value: COIN_STATUS.usable},
  {title: 'common.couponItem.used', value: COIN_STATUS.used},
  {title: 'user.member.transaction.expired', value: COIN_STATUS.expired},
] as const

/**
 * Has the page arguments because usePagination works with them; getBatches leaves them out of the
 * request.
 */
interface Query extends PageArgs {
  merchantId?: number | string
  status: CoinStatus
}

/** The endpoint knows no pages: one answer holds all batches. */
const getBatches = ({merchantId, status}: Query) => getMemberCardDetails({merchantId, status})

export default function Coins() {
  // The cardNo plays no part in the query for batches. It is handed to Batch, whose change log is
  // requested with it.
  const {merchantId, cardNo} = useRouteParams<'ElectronicCurrency'>()
  useLeaveWithoutCard(cardNo, merchantId)
  const list = usePagination({
    getData: getBatches,
    dataPath: 'coinDetailVOList',
    initArgs: {merchantId, status: COIN_STATUS.usable},
    refreshOnReturn: true,
  })
  const {shownArgs, result} = list

  // The total counts the coins of all tabs, so it stays on the screen while another tab loads or fails.
  const [total, setTotal] = useState<number>()
  // With shownArgs there is an answer to read, and a missing totalAmount in it counts as 0.
  // Without them, newest is just the last total. That is undefined until the first answer, so an
  // unknown total isn't shown as 0.
  const newest = shownArgs ? (result.totalAmount ?? 0) : total
  // Setting state while rendering makes React render this component again before its children. The
  // comparison ends that: in the second pass newest equals total.
  if (newest !== total) setTotal(newest)

  return (
    <PageContainer title={t('user.member.myCurrency')}>
      <BalanceCard
        of="coins"
        label={t('user.member.coins.balance')}
        value={total}
        action={{
          text: t('user.member.coins.rules'),
          onPress: () => NavigationService.navigate('ElectronicCurrencyDes'),
        }}
      />
      <ListTabs list={list} by="status" tabs={tabs} />
      <PagedList
        list={list}
        keyExtractor={({ruleId}) => String(ruleId)}
        empty={<NoData kind="money" text={t('user.member.coins.none')} hasLink />}
        contentContainerStyle={styles.list}
        renderItem={({item}) => (
          <Batch batch={item} status={shownArgs?.status ?? COIN_STATUS.usable} card={{merchantId, cardNo}} />
        )}
      />
    </PageContainer>
  )
}
