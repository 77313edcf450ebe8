import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    UGCCommentDetail: {commentId: number | string; articleId: number | string}
  }
}

export default function CommentThread() {
  return (
    <PageContainer title={t('article.commentDetail.title')}>
      <NoData />
    </PageContainer>
  )
}
