import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionIncome: {
      /** "all", "unsettled" or "settled". */
      status?: string
      /** The place of a tab, from 0. */
      tab?: number
    }
  }
}

export default function Income() {
  return (
    <PageContainer title={t('distribution.income.title')}>
      <NoData />
    </PageContainer>
  )
}
