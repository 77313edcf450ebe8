import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'

declare module '@/services/navigation/types' {
  interface RouteParams {
    MemberChooseRegisterStore: {
      /** "modal": from Home's offer. "PreOrder": from the checkout, with a gift for opening a card. */
      from?: string
      ApplyCardOfGiftCampaignId?: number
      /** Whose card the gift is for. */
      merchantIdByCard?: number
      /** The one store whose card is wanted. */
      shopMerchantId?: number | string
      shopId?: number
    }
  }
}

export default function OpenCard() {
  return (
    <PageContainer title={'请选择开卡门店'}>
      <NoData />
    </PageContainer>
  )
}
