import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** "internal": bought in the staff's own mall. */
    RequirementCreate: {type?: string}
  }
}

export default function Requirement() {
  return (
    <PageContainer title={t('prescription.requirement.title')}>
      <NoData />
    </PageContainer>
  )
}
