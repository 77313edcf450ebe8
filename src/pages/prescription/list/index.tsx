import {PageContainer} from '@/components/common/page-container'
import {PrescriptionList} from '@/components/pharmacy/demands'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'

/**
 * The doctor's page leads here too: the way back is not to there, but to what is the user's own. Whoever only looks up how
 * their last consultation stands returns to the form for the next one.
 */
function leave() {
  if (NavigationService.getBelow()?.name === 'ConsultationInfo') NavigationService.back()
  else NavigationService.navigate('Main', {screen: 'UserCenter'})
}

export default function Prescriptions() {
  const {isInternal, customerId} = useShoppingMode()
  const ofCustomer = customerId ? 'customerMarket' : undefined
  return (
    <PageContainer title={t('prescription.list.title')} onLeftClick={leave}>
      <PrescriptionList from={isInternal ? 'internal' : ofCustomer} />
    </PageContainer>
  )
}
