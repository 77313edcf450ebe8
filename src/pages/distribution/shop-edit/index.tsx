import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function ShopEdit() {
  return (
    <PageContainer title={t('distribution.shopEdit.shopInfo')}>
      <NoData />
    </PageContainer>
  )
}
