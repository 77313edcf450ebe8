import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function ConsultationForm() {
  return (
    <PageContainer title={t('consultation.title')}>
      <NoData />
    </PageContainer>
  )
}
