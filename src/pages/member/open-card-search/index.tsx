import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'

declare module '@/services/navigation/types' {
  interface RouteParams {
    MemberChooseRegisterShop: {
      merchantId?: number | undefined
      ApplyCardOfGiftCampaignId?: number | undefined
      merchantIdByCard?: number | undefined
    }
  }
}

export default function OpenCardSearch() {
  return (
    <PageContainer title={'请选择开卡门店'}>
      <NoData />
    </PageContainer>
  )
}
