import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** "goods" or "shops". */
    MyCollection: {type?: string}
  }
}

export default function Favourites() {
  return (
    <PageContainer title={t('member.myCollection.myCollection')}>
      <NoData />
    </PageContainer>
  )
}
