import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function NeedRegister() {
  return (
    <PageContainer title={t('needRegister.title')}>
      <NoData />
    </PageContainer>
  )
}
