import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ArticleComment: {
      articleId: number | string
      /** Who has written the article. */
      ownerId?: number | string
    }
  }
}

export default function ArticleComments() {
  return (
    <PageContainer title={t('article.articleComment.title', {commentNum: 0})}>
      <NoData />
    </PageContainer>
  )
}
