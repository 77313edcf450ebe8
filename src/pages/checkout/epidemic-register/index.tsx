/*
 * Shows a titled page with nothing but the no-data placeholder; it keeps no state.
 */
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function EpidemicRegister() {
  return (
    <PageContainer title={t('epidemicRegister.title')}>
      <NoData />
    </PageContainer>
  )
}
