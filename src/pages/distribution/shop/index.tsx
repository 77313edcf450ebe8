import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionShop: {
      shopId?: number | string | undefined
      /** Of a scanned code: "shopId" and that id. It counts more. */
      scene?: string
    }
  }
}

export default function DistributorShop() {
  return (
    <PageContainer title={t('distribution.shop.title')}>
      <NoData />
    </PageContainer>
  )
}
