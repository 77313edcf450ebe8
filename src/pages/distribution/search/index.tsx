import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import type {SearchParams} from '@/components/search/context'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionSearch: SearchParams
  }
}

export default function DistributionSearch() {
  return (
    <PageContainer title={t('distribution.promote.title')}>
      <NoData />
    </PageContainer>
  )
}
