import {memo} from 'react'
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import {Section} from '@/components/common/section'
import {deviceWidth} from '@/constants/settings'
import {Text} from '@/kit/text'
import {
  claimedOrderFacts,
  claimFacts,
  Facts,
  orderFacts,
  parcelFacts,
  prescriptionFacts,
} from '@/pages/order-management/shared/facts'
import {Pictures} from '@/pages/order-management/shared/pictures'
import {CHANNEL_TYPE, ORDER_TYPE} from '@/pages/order-management/shared/vocabulary'
import {t} from '@/services/intl'
import {OrderActions} from '../actions'
import type {OrderAtDesk} from '../actions/order-at-desk'
import {Goods} from './goods'
import {styles} from './style'

/** With this width, three pictures fit beside each other. */
const PICTURE_SIZE = Math.floor((deviceWidth - 64) / 3)

export const OrderCard = memo(function OrderCard(props: ComponentProps<typeof OrderActions>) {
  const {order, orderType, tabType} = props
  const isPaper = orderType === ORDER_TYPE.offline
  const isClaim = tabType === 'REVERSE'
  return (
    <Section>
      <Channel {...props} />
      {orderType === ORDER_TYPE.express && tabType === 'WAITING' && (
        <>
          <Facts facts={parcelFacts(order)} />
          <View style={styles.dashes} />
        </>
      )}
      {isClaim && (
        <>
          <Facts facts={claimFacts(order)} />
          {!!order.reverseSKUImage?.length && <Pictures urls={order.reverseSKUImage} size={PICTURE_SIZE} />}
          <View style={styles.dashes} />
        </>
      )}
      <Facts facts={(isPaper ? prescriptionFacts : isClaim ? claimedOrderFacts : orderFacts)(order)} />
      {!isPaper && <Goods {...props} />}
      <OrderActions {...props} />
    </Section>
  )
})

/** The channel that the order comes from, and the order's number of the day. */
function Channel({order, orderType, tabType}: OrderAtDesk) {
  const channel =
    orderType === ORDER_TYPE.offline
      ? {channelCode: 'OFFLINE', channelName: t('orderManagement.prescription.offline')}
      : (tabType === 'REVERSE' ? order.initiateSaleOrder : order)?.channel
  return (
    <View style={styles.channel}>
      <View style={[styles.colour, {backgroundColor: CHANNEL_TYPE[channel?.channelCode ?? '']}]} />
      <Text role="heading" numberOfLines={2} style={styles.channelName}>
        {channel?.channelName} {!!order.serialNumber && `#${order.serialNumber}`}
      </Text>
    </View>
  )
}
