import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function StaffCertification() {
  return (
    <PageContainer title={t('employee.certification')}>
      <NoData />
    </PageContainer>
  )
}
