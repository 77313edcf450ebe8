import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function CustomerLogin() {
  return (
    <PageContainer title={t('user.home.service.customerOrder')}>
      <NoData />
    </PageContainer>
  )
}
