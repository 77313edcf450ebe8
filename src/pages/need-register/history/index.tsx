import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function PastNeeds() {
  return (
    <PageContainer title={t('needRegister.past')}>
      <NoData />
    </PageContainer>
  )
}
