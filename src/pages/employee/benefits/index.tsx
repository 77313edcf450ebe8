import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function StaffBenefits() {
  return (
    <PageContainer title={t('employee.benefits.title')}>
      <NoData />
    </PageContainer>
  )
}
