import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function PatientForm() {
  return (
    <PageContainer title={t('patient.form.add')}>
      <NoData />
    </PageContainer>
  )
}
