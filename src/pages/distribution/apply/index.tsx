import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionApply: {
      /** Who has invited the user. */
      distributorId?: number | string | undefined
      /** Of a scanned code: "dId" and that id. It counts more. */
      scene?: string
    }
  }
}

export default function ApplyPage() {
  return (
    <PageContainer title={t('distribution.apply.distributorApply')}>
      <NoData />
    </PageContainer>
  )
}
