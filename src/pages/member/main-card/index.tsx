import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ChangeMainCard: {
      selectedMerchant?: number | string | undefined
      /** Of the card that is the main one now. */
      cardNo?: string | undefined
    }
  }
}

export default function MainCard() {
  return (
    <PageContainer title={'更换主卡'}>
      <NoData />
    </PageContainer>
  )
}
