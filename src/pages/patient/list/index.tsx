import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function Patients() {
  return (
    <PageContainer title={t('user.home.service.patients')}>
      <NoData />
    </PageContainer>
  )
}
