import type {TradeOrder} from '@/api/trade/order'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {kindOf} from './kind'

const WAITING = ['PENDING_PICK', 'PENDING_SELF_DELIVER']

/**
 * For orders that the buyer uses or collects in the store: when to collect the goods, or how often the service can be
 * used.
 */
export function Collection({order}: {order: TradeOrder}) {
  const {isPickUp, isService} = kindOf(order)
  const {fulfillmentDate, pickupPhone} = order
  return (
    <>
      {isPickUp && WAITING.includes(order.displayStatus ?? '') && !!(fulfillmentDate || pickupPhone) && (
        <Section>
          {!!fulfillmentDate && <InfoRow label={t('order.detail.pickupTime')} value={fulfillmentDate} />}
          {!!pickupPhone && <InfoRow label={t('order.detail.pickupContact')} value={pickupPhone} />}
        </Section>
      )}
      {isService && order.payStatus === 'PAID' && (
        <Section title={t('order.service.detailTitle')}>
          <InfoRow
            label={t('order.service.available')}
            value={t('order.service.remainTimes', {serviceRemainingTimes: order.serviceRemainingTimes ?? 0})}
            onPress={() => NavigationService.navigate('ServiceDetail', {orderId: order.id})}
          />
          <InfoRow label={t('order.service.expireTime')} value={formatDate(order.expirationTime)} />
        </Section>
      )}
    </>
  )
}
