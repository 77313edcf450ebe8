import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function BrowseHistory() {
  return (
    <PageContainer title={t('member.browserRecord.browserLog')}>
      <NoData />
    </PageContainer>
  )
}
