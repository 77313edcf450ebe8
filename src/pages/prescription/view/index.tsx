import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    PrescriptionView: {
      /** JSON of the pictures' addresses. */
      preScImageListByObs?: string
      /** Of the demand. */
      id: number
    }
  }
}

export default function PrescriptionView() {
  return (
    <PageContainer title={t('prescription.view.title')}>
      <NoData />
    </PageContainer>
  )
}
