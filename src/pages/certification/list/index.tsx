import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function Certifications() {
  return (
    <PageContainer title={t('user.userSetting.userCertification')}>
      <NoData />
    </PageContainer>
  )
}
