import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    MemberCenter: {
      /** Whose card shows first. */
      selectedMerchant?: number | string | undefined
      pointTypeId?: number | undefined
      ownerId?: number | undefined
      /** 1: the merchant exchanges points for health beans; 2: it doesn't. */
      healthyBeanExchangeRuleEnable?: number
      /** The route to which the back arrow leads. */
      getBack?: string
    }
  }
}

export default function MemberCenter() {
  return (
    <PageContainer title={t('user.member.centre')}>
      <NoData />
    </PageContainer>
  )
}
