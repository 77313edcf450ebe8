import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function Subordinates() {
  return (
    <PageContainer title={t('distribution.mySubordinate.mySubordinate')}>
      <NoData />
    </PageContainer>
  )
}
