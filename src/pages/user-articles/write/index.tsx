import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** With an id, that article is changed. */
    PostArticle: {id?: number}
  }
}

export default function WriteArticle() {
  return (
    <PageContainer title={t('contentArea.postArticle.title')}>
      <NoData />
    </PageContainer>
  )
}
