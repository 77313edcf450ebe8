import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function UserProfile() {
  return (
    <PageContainer title={t('user.userInfo.userInfo')}>
      <NoData />
    </PageContainer>
  )
}
