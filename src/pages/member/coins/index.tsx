import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ElectronicCurrency: {cardNo?: string; merchantId?: number | string | undefined}
  }
}

export default function Coins() {
  return (
    <PageContainer title={t('user.member.myCurrency')}>
      <NoData />
    </PageContainer>
  )
}
