import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function MerchantApply() {
  return (
    <PageContainer title={t('merchant.apply.applyMerchant')}>
      <NoData />
    </PageContainer>
  )
}
