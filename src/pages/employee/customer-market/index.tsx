import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import type {SearchParams} from '@/components/search/context'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    CustomerMarket: SearchParams & {tabIndex?: number}
  }
}

export default function CustomerMarket() {
  return (
    <PageContainer title={t('user.home.service.customerOrder')}>
      <NoData />
    </PageContainer>
  )
}
