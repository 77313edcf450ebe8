import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function LinkProducts() {
  return (
    <PageContainer title={t('contentArea.associatedProduct.title')}>
      <NoData />
    </PageContainer>
  )
}
