import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    MemberCardList: {
      merchantId?: number | string | undefined
      /** The merchant of the user's area offers member cards. */
      enableMerchant?: boolean | undefined
      /** "healthyBeansList": to choose the card whose points are exchanged. */
      from?: string
      pointTypeId?: number | undefined
      ownerId?: number | undefined
      retailFormatId?: number | undefined
    }
  }
}

export default function MemberCards() {
  return (
    <PageContainer title={t('user.member.centre')}>
      <NoData />
    </PageContainer>
  )
}
