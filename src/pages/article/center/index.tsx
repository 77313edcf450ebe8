import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ArticleCenter: {keyword?: string}
    SearchArticles: RouteParams['ArticleCenter']
  }
}

export default function ArticleCenter() {
  return (
    <PageContainer title={t('user.articleCenter.articleCenter')}>
      <NoData />
    </PageContainer>
  )
}
