/*
 * Adds up to two cards to the order: one with the agreed time and contact, one with the remaining
 * uses of a service. They are decided independently, so an order can show both, one or neither.
 */
import type {TradeOrder} from '@/api/trade/order'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {paymentStateOf} from '@/components/order/payment-state'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {kindOf} from './kind'

/**
 * The appointment is shown only in these states. In any other state the card is left out, even if
 * a date is known.
 */
const WAITING = ['PENDING_PAY', 'PENDING_RECEIVE_ORDER', 'PENDING_PICK', 'PENDING_DELIVER', 'PENDING_SELF_DELIVER']

/**
 * For orders of a store: when its riders come or the buyer collects the goods, or how often the service can be used.
 * `StoreDelivery` shows the riders' time once the store has accepted the order.
 */
export function Collection({order}: {order: TradeOrder}) {
  const {isPickUp, isComing, hasService} = kindOf(order)
  const {fulfillmentDate} = order
  // This is false unless the buyer collects the goods, so a phone number on a delivered order
  // neither shows a row nor opens the card.
  const pickupPhone = isPickUp && order.pickupPhone
  // The first card needs a date or a phone number, so it is never empty. The service card waits
  // for the payment. Zero remaining uses are shown as 0, and only an unknown number becomes a
  // dash.
  return (
    <>
      {!isComing && WAITING.includes(order.displayStatus ?? '') && !!(fulfillmentDate || pickupPhone) && (
        <Section>
          {!!fulfillmentDate && (
            <InfoRow
              label={t(isPickUp ? 'order.detail.pickupTime' : 'trade.preorder.table.deliveryTimeLabel')}
              value={fulfillmentDate}
            />
          )}
          {!!pickupPhone && <InfoRow label={t('order.detail.pickupContact')} value={pickupPhone} />}
        </Section>
      )}
      {hasService && paymentStateOf(order) === 'paid' && (
        <Section title={t('order.service.detailTitle')}>
          <InfoRow
            label={t('order.service.available')}
            value={t('order.service.remainTimes', {serviceRemainingTimes: order.serviceRemainingTimes ?? '-'})}
            onPress={() => NavigationService.navigate('ServiceDetail', {orderId: order.id})}
          />
          {!!order.expirationTime && (
            <InfoRow label={t('order.service.expireTime')} value={formatDate(order.expirationTime)} />
          )}
        </Section>
      )}
    </>
  )
}
