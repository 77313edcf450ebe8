import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function MemberLevels() {
  return (
    <PageContainer title={t('user.member.membershipLevelRights')}>
      <NoData />
    </PageContainer>
  )
}
