import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** "UP": what was earned; anything else: what was spent. */
    PointsRunningAccountPage: {type?: string}
  }
}

export default function PointsAccount() {
  return (
    <PageContainer title={t('user.member.getRecords')}>
      <NoData />
    </PageContainer>
  )
}
