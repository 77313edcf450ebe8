import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ShopQualificationInfo: {shopId: number | undefined}
  }
}

export default function ShopLicences() {
  return (
    <PageContainer title={t('shop.licences.title')}>
      <NoData />
    </PageContainer>
  )
}
