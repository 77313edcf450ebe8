import {PageContainer} from '@/components/common/page-container'
import {PrescriptionList} from '@/components/pharmacy/demands'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'

const FORMS: (string | undefined)[] = ['ConsultationInfo', 'RequirementCreate']

export default function Prescriptions() {
  const {isInternal, customerId} = useShoppingMode()

  /**
   * Users who came from the form of a consultation return to it. Everybody else, even from the doctor's page, goes to the
   * user centre. That would end an order for a customer, so staff who place one go back too.
   */
  function leave() {
    if (customerId || FORMS.includes(NavigationService.getBelow()?.name)) NavigationService.goBack()
    else NavigationService.navigate('Main', {screen: 'UserCenter'})
  }
  // The doctor's page below shows a consultation that is over, so no way back may lead there.
  useBackKey(leave, NavigationService.getBelow()?.name === 'WebPage')
  const ofCustomer = customerId ? 'customerMarket' : undefined
  return (
    <PageContainer title={t('prescription.list.title')} onLeftClick={leave}>
      <PrescriptionList from={isInternal ? 'internal' : ofCustomer} />
    </PageContainer>
  )
}
