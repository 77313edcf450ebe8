import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** Another value has the page ask anew. */
    DistributionWithdrawTypeList: {refreshId?: number}
  }
}

export default function PayoutMethods() {
  return (
    <PageContainer title={t('distribution.withdraw.detail.withdrawType')}>
      <NoData />
    </PageContainer>
  )
}
