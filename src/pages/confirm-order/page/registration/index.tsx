/*
 * Shows up to two rows that lead to the pages where medicine purchases are registered. The flags
 * in `visible` choose the rows, and the slot tells what is already filled in: the first row shows
 * a name, the second only that it is done.
 */
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useCheckout} from '../context'
import {useSlot} from '../slot'
import {Spot} from '../spot'

export function Registrations() {
  const {visible, params} = useCheckout()
  const {medicineInfo, buyerInformation} = useSlot()
  // With `isBalance` neither row appears, whatever the flags say. If both flags are off, returning
  // null keeps an empty section off the page.
  if (params.isBalance || (!visible.isNeedRegister && !visible.isSpecialNeedRegister)) return null
  return (
    <Section>
      {visible.isNeedRegister && (
        <Spot message="trade.preorder.error.medicineBuyer">
          <InfoRow
            label={t('trade.preorder.register.buyer')}
            hint={t('trade.preorder.register.buyerHint')}
            value={medicineInfo?.name}
            onPress={() => NavigationService.navigate('MedicineRegister')}
          />
        </Spot>
      )}
      {visible.isSpecialNeedRegister && (
        <Spot message="trade.preorder.error.medicineRegistration">
          <InfoRow
            label={t('trade.preorder.register.medicine')}
            hint={t('trade.preorder.register.medicineHint')}
            value={buyerInformation && t('trade.preorder.register.done')}
            onPress={() => NavigationService.navigate('EpidemicRegister')}
          />
        </Spot>
      )}
    </Section>
  )
}
