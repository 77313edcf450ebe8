import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    HealthyBeansExchange: {
      cardNo?: string | undefined
      /** The card's. */
      merchantId?: number | string | undefined
      pointTypeId?: number | undefined
      ownerId?: number | undefined
    }
  }
}

export default function BeansExchange() {
  return (
    <PageContainer title={t('user.member.myHealthyBeansExchange')}>
      <NoData />
    </PageContainer>
  )
}
