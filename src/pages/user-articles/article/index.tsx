import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ArticleProduct: {
      articleId: number | string | undefined
      /** For sharing it. */
      title?: string | undefined
      shareImage?: string | null | undefined
      /** Who has shared it: the user, and as a distributor. */
      uid?: string
      did?: string
      buttons?: boolean
    }
  }
}

export default function UserArticlePage() {
  return (
    <PageContainer title={t('article.articleDetail.title')}>
      <NoData />
    </PageContainer>
  )
}
