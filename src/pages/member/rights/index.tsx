import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'

declare module '@/services/navigation/types' {
  interface RouteParams {
    RightsDetailPage: {
      /** Without it: what the paying membership brings. */
      levelId?: number | undefined
      /** The right that shows first. */
      index?: number
    }
  }
}

export default function MemberRights() {
  return (
    <PageContainer title={'会员权益'}>
      <NoData />
    </PageContainer>
  )
}
