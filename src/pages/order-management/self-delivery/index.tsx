import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OmsSelfDistribution: {
      id: number
      /** In place of a rider. */
      toSelf?: boolean
    }
  }
}

export default function SelfDelivery() {
  return (
    <PageContainer title={t('orderManagement.action.selfDelivery')}>
      <NoData />
    </PageContainer>
  )
}
