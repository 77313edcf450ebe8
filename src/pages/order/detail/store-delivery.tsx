/*
 * Shows how the delivery of an order stands, with an icon, a title, a tip and the expected time if
 * there is one. The order's state picks a row of `STATES`, whose message ids are translated while
 * rendering.
 */
import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {Section} from '@/components/common/section'
import {themes} from '@/constants/themes'
import type {MessageId} from '@/locales/zh-cn'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

/**
 * The row for a state that `STATES` lacks, such as PICKING, and for an order without a state.
 */
const packing = ['receipt', 'order.delivery.preparing', 'order.delivery.preparingTip'] as const

/**
 * The `undefined` in the type makes the compiler demand a fallback wherever a row is looked up.
 */
const STATES: Record<string, readonly [icon: IconType, title: MessageId, tip: MessageId] | undefined> = {
  PENDING_CARRIER_ACCEPT: ['call', 'common.helper.orderPendingCarrierAccept', 'order.delivery.callingRider'],
  PENDING_CARRIER_PICK: ['rider', 'common.helper.orderPendingCarrierPick', 'order.delivery.arrival'],
  CARRIER_DELIVERING: ['rider', 'order.delivery.byRider', 'order.delivery.patience'],
  DELIVERING: ['rider', 'order.delivery.byStore', 'order.delivery.patience'],
}

export function StoreDelivery({order: {displayStatus, fulfillmentDate}}: {order: TradeOrder}) {
  const [icon, title, tip] = STATES[displayStatus ?? ''] ?? packing
  // Keeps the part after the first space, so "today 18:00-19:00" would give "18:00-19:00". Without
  // a date or a space it is empty.
  const [, time = ''] = fulfillmentDate?.split(' ') ?? []
  return (
    <Section style={styles.delivery}>
      <Icon type={icon} size={20} color={themes.$primaryDeep} />
      <View style={styles.deliveryWords}>
        <Text role="heading" style={styles.deliveryTitle}>
          {t(title)}
        </Text>
        <Text style={styles.deliveryTip}>{t(tip, {time})}</Text>
        {!!fulfillmentDate && (
          <Text style={styles.deliveryTip}>{t('order.delivery.expected', {time: fulfillmentDate})}</Text>
        )}
      </View>
    </Section>
  )
}
