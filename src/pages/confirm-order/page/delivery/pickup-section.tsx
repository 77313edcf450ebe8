/*
 * Shows the store where the buyer collects the goods, with a link to choose another, the pickup
 * time and a phone number for the store. The number lives in the shared slot, not in the field, so
 * it outlasts a remount and is there when the order is placed.
 */
import {Place} from '@/components/common/place'
import {Section} from '@/components/common/section'
import {InputItem} from '@/kit/input-item'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {toMobile} from '@/utils/mobile'
import {useCheckout} from '../context'
import {useSlot, writeSlot} from '../slot'
import {Spot} from '../spot'
import {DeliveryTimeRow} from './delivery-time-row'
import {mobileFault} from './mobile-fault'
import {fieldStyles} from './style'

export function PickupSection() {
  const {orders, visible, params} = useCheckout()
  // Just the first order is shown, and without one there is no store to name.
  const [order] = orders
  if (!order) return null
  const {id, shopName, address} = order.shop ?? {}
  const switchShop = () => NavigationService.navigate('PreorderSwitchShop', {shopId: id, tradeType: params.tradeType})
  return (
    <Section>
      <Place
        icon="outlet-fill"
        title={shopName ?? ''}
        detail={address?.detailAddress}
        {...(!params.isBalance && {note: t('trade.preorder.table.switchShop'), onPress: switchShop})}
      />
      {visible.pickupTimeVisible && <DeliveryTimeRow order={order} />}
      {visible.reservedPhoneNumberVisible && <PhoneRow />}
    </Section>
  )
}

function PhoneRow() {
  const {pickupMobile} = useSlot()
  const mobile = pickupMobile ?? ''
  // The fault is derived anew on each render, so leaving the field reports the number as it stands
  // then. Spot gets the same message, but the toast waits for the blur to spare buyers who are
  // still typing.
  const fault = mobileFault(mobile)
  return (
    <Spot message={fault}>
      <InputItem
        value={mobile}
        placeholder={t('trade.preorder.form.reserveMobilePlaceholder')}
        keyboardType="phone-pad"
        autoComplete="tel"
        clear={false}
        styles={fieldStyles}
        normalize={toMobile}
        onChange={(pickupMobile) => void writeSlot({pickupMobile})}
        onBlur={() => fault && Toast.fail(t(fault))}
      >
        {t('trade.preorder.table.reserveMobileLabel')}
      </InputItem>
    </Spot>
  )
}
