import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    UgcCenter: {
      /** "drafts", or what is published. */
      tab?: string
      /** "postArticle": an article was just saved. */
      source?: string
    }
  }
}

export default function OwnArticles() {
  return (
    <PageContainer title={t('ugc.center.message')}>
      <NoData />
    </PageContainer>
  )
}
