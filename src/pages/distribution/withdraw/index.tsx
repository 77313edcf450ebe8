import type {PayoutMethod} from '@/api/distribute/withdraw'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** Where the money goes; from a link as JSON. */
    DistributionWithdraw: {payMethod?: PayoutMethod}
  }
}

export default function Withdraw() {
  return (
    <PageContainer title={t('distribution.withdraw.button')}>
      <NoData />
    </PageContainer>
  )
}
