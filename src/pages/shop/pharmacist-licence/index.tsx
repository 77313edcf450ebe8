import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function PharmacistLicence() {
  return (
    <PageContainer title={t('shop.staff.licenceTitle')}>
      <NoData />
    </PageContainer>
  )
}
