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

const tabs = [
  {title: 'user.member.getRecords', value: 'up'},
  {title: 'user.member.beans.spent', value: 'down'},
] as const

const getBalance = async () => getBeanAccount(await postApiMemberWebProfileGet())?.availableAmt ?? 0

export default function Beans() {
  const {enableMerchant, pointTypeId, retailFormatId} = useRouteParams<'HealthyBeansRecordList'>({
    enableMerchant: 'flag',
    pointTypeId: 'number',
    retailFormatId: 'number',
  })
  const {data: balance, refetch} = useAnswer(getBalance)
  const list = usePagination({
    getData: getBeanTransactions,
    initArgs: {operateTypeDict: tabs[0].value},
    refreshOnReturn: true,
  })
  const isSpent = list.shownArgs?.operateTypeDict === 'down'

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
        value={balance ?? undefined}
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
