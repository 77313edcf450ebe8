import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function PrescriptionDetail() {
  return (
    <PageContainer title={t('prescription.detail.title')}>
      <NoData />
    </PageContainer>
  )
}
