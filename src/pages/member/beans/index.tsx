/*
 * Shows the balance of health beans above a paged list of those earned or spent, and leads to the
 * cards whose points can be exchanged for more. The balance comes from a fresh profile, while the
 * member info in the common data only helps to find the point type early. Balance and list load
 * separately, and `reload` joins them.
 */
import {useState} from 'react'
import {getBeanTransactions} from '@/api/member/points'
import {getBeanAccount, postApiMemberWebProfileGet} from '@/api/member/profile'
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {BalanceCard} from '@/pages/member/shared/records/balance-card'
import {RecordRow} from '@/pages/member/shared/records/record-row'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'

declare module '@/services/navigation/types' {
  interface RouteParams {
    HealthyBeansRecordList: {
      enableMerchant?: boolean | undefined
      pointTypeId?: number | undefined
      retailFormatId?: number | undefined
    }
  }
}

/**
 * The values go to the backend as `operateTypeDict`. The list starts with the first entry, so the
 * order matters.
 */
const tabs = [
  {title: 'user.member.getRecords', value: 'up'},
  {title: 'user.member.beans.spent', value: 'down'},
] as const

export default function Beans() {
  const params = useRouteParams<'HealthyBeansRecordList'>({
    enableMerchant: 'flag',
    pointTypeId: 'number',
    retailFormatId: 'number',
  })
  const {memberInfo} = useCommonData()
  const {data: profile, refetch} = useAnswer(postApiMemberWebProfileGet)
  // A profile without accounts leaves the last balance on the screen. Without an earlier one, the balance is 0.
  const [last, setLast] = useState(profile)
  // Before the first answer this is undefined, and the card gets no value. A profile without
  // accounts gives way to the last one, so a balance of 36 stays. If there was none, the profile
  // itself is used and the balance is 0.
  const newest = profile === undefined || profile?.pointAccountDOS ? profile : (last ?? profile)
  // Setting state while rendering makes React render again at once, before the old balance can
  // show. The condition ends this, because the next render finds both equal.
  if (newest !== last) setLast(newest)
  // `memberInfo` is there at once, but it may be older than the user's first beans.
  const account = getBeanAccount(newest ?? memberInfo)
  // A point type named by the route goes before the one of the user's account.
  const {enableMerchant, retailFormatId, pointTypeId = account?.pointTypeId} = params

  const list = usePagination({
    getData: getBeanTransactions,
    initArgs: {operateTypeDict: tabs[0].value},
    refreshOnReturn: true,
  })
  // Taken from the rows on the screen, not from the tab just pressed. Otherwise earned beans of
  // +16 would read -16 until the spent ones arrive.
  const isSpent = list.shownArgs?.operateTypeDict === 'down'

  // Replaces the list's own `reload` below, so that loading the rows again also renews the balance
  // above them.
  const reload = () => {
    void refetch()
    list.reload()
  }
  const chooseCard = () =>
    // The list of cards may be below this page already. A second one on top lets "back" return here.
    NavigationService.push('MemberCardList', {
      from: 'healthyBeansList',
      enableMerchant,
      pointTypeId,
      retailFormatId,
    })

  return (
    <PageContainer title={t('user.member.myHealthyBeans')}>
      <BalanceCard
        of="beans"
        label={t('user.member.beans.current')}
        value={newest === undefined ? undefined : (getBeanAccount(newest)?.availableAmt ?? 0)}
        action={{text: t('user.member.beans.fromPoints'), onPress: chooseCard}}
      />
      <ListTabs list={list} by="operateTypeDict" tabs={tabs} />
      <PagedList
        list={{...list, reload}}
        empty={<NoData kind="money" hasLink />}
        renderItem={({item}) => (
          <RecordRow
            reason={item.remark}
            amount={`${isSpent ? '-' : '+'}${item.totalAmt ?? 0}`}
            time={formatDate(item.tradeDate)}
          />
        )}
      />
    </PageContainer>
  )
}
