import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    HealthyBeansRecordList: {
      enableMerchant?: boolean | undefined
      pointTypeId?: number | undefined
      retailFormatId?: number | undefined
    }
  }
}

export default function Beans() {
  return (
    <PageContainer title={t('user.member.myHealthyBeans')}>
      <NoData />
    </PageContainer>
  )
}
