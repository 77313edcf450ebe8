import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function SwitchStore() {
  return (
    <PageContainer title={t('orderManagement.store.switch')}>
      <NoData />
    </PageContainer>
  )
}
