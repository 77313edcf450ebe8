import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function ArticleNotices() {
  return (
    <PageContainer title={t('ugc.center.message')}>
      <NoData />
    </PageContainer>
  )
}
