import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionWithdrawDetail: {
      /** "all", "apply", "withdrawn" or "withdraw_fail". */
      status?: string
      pageSize?: number
    }
  }
}

export default function Withdrawals() {
  return (
    <PageContainer title={t('distribution.withdraw.detail.title')}>
      <NoData />
    </PageContainer>
  )
}
