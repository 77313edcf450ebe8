import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    PointsRecordPage: {
      cardNo?: string
      merchantId?: number | string | undefined
      /** The member's. */
      id?: number
      retailFormatId?: number
      /** The balance. */
      integral?: number
      pointTypeId?: number | undefined
      ownerId?: number | undefined
      /** 1: the merchant exchanges points for health beans. */
      healthyBeanExchangeRuleEnable?: number | undefined
    }
  }
}

export default function Points() {
  return (
    <PageContainer title={t('user.member.myPoints')}>
      <NoData />
    </PageContainer>
  )
}
