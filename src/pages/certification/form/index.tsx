import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    CreateCertification: {
      /** Without it, somebody new is certified. */
      id?: number
      name?: string
      certificateNumber?: string
      gender?: string
      mobile?: string
      /** What comes next, in place of a way back. */
      afterCreate?: () => unknown
    }
  }
}

export default function CertificationForm() {
  return (
    <PageContainer title={t('user.userSetting.userCertification')}>
      <NoData />
    </PageContainer>
  )
}
