import type {CalculatedOrder} from '@/api/trade/checkout'
import {InfoRow} from '@/components/common/info-row'
import {laterSheet} from '@/components/common/later-sheet'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {useSheet} from '@/hooks/use-sheet'
import {t} from '@/services/intl'
import {isChilled} from '../calculation/methods'
import {useCheckout} from '../context'
import {useSlot} from '../slot'
import {Spot} from '../spot'
import {styles} from './style'
import {describeSlot, isFree, isLaterDay, isSameSlot, slotsOf, timeTexts} from './time-slots'

const TimeSheet = laterSheet(() => import('./time-sheet'))

/** The time at which a store's riders come, or at which the buyer collects the goods. */
export function DeliveryTimeRow({order}: {order: CalculatedOrder}) {
  const {method, choices, changeTime} = useCheckout()
  const {selectedDeliveryMethod, deliveryTimeMap} = useSlot()
  const {key, open, ...sheet} = useSheet()
  const shopId = order.shop?.id ?? 0
  // If the buyer has just chosen another way of delivery, this row still belongs to the last one.
  const times = {...(selectedDeliveryMethod !== method && choices.deliveryTimeMap), ...deliveryTimeMap}
  const chosen = times[shopId]
  const isPickup = method === ORDER_DELIVERY_METHOD.pickup
  const earliest = isPickup ? undefined : order.immediateDeliveryTime
  const isRequired = !isPickup && order.rapidDeliveryTime
  // Chilled goods come at the earliest time. Buyers only choose one if the store requires it and names no earliest.
  if (!isPickup && isChilled(order) && (!isRequired || isSameSlot(chosen, earliest))) return null

  const texts = timeTexts[isPickup ? 'pickup' : 'delivery']
  const label = t(texts.label)
  const slots = slotsOf(order)

  if (!slots.some(isFree)) {
    return (
      <Spot message={texts.none}>
        <InfoRow label={label} placeholder={t(texts.none)} />
      </Spot>
    )
  }
  const choose = t('trade.preorder.table.deliveryTimePlaceholder')
  return (
    <Spot message={chosen?.hashKey ? undefined : 'trade.preorder.error.deliveryTimeRequired'}>
      <InfoRow
        label={label}
        value={chosen?.hashKey && describeSlot(chosen, earliest)}
        valueStyle={chosen && isLaterDay(chosen) && styles.laterDay}
        placeholder={isRequired ? choose + t('trade.preorder.table.requiredMark') : choose}
        onPress={open}
      />
      {key > 0 && (
        <TimeSheet
          key={key}
          {...sheet}
          title={t(texts.title)}
          missing={t(texts.missing)}
          slots={slots}
          earliest={earliest}
          chosen={chosen}
          onChoose={(slot) => changeTime(shopId, slot)}
        />
      )}
    </Spot>
  )
}
