/*
 * Shows the register page with its title and, as its content, the no-data placeholder.
 */
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function MedicineRegister() {
  return (
    <PageContainer title={t('trade.medicineRegister.title')}>
      <NoData />
    </PageContainer>
  )
}
