import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'

declare module '@/services/navigation/types' {
  interface RouteParams {
    PointsArticleView: {shopMerchant?: number | string | undefined}
  }
}

export default function PointsRules() {
  return (
    <PageContainer title={'会员权益'}>
      <NoData />
    </PageContainer>
  )
}
