import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionWithdrawInfo: {id: number | string}
  }
}

export default function WithdrawalDetail() {
  return (
    <PageContainer title={t('distribution.withdraw.detail.page')}>
      <NoData />
    </PageContainer>
  )
}
