import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function RankList() {
  return (
    <PageContainer title={t('distribution.rankList.title')}>
      <NoData />
    </PageContainer>
  )
}
