/*
 * Draws one record of the desk as a card. The record's `kind` decides which facts come first,
 * whether goods are listed and where the channel is read from. Parcels in the `WAITING` tab and
 * after-sale records get an extra block above the usual facts, closed by a dashed line. The props
 * are those of `OrderActions` and go on to it unchanged.
 */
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
import type {DeskRecord} from '@/pages/order-management/shared/search-desk'
import {CHANNEL_TYPE} from '@/pages/order-management/shared/vocabulary'
import {t} from '@/services/intl'
import {OrderActions} from '../actions'
import {Goods} from './goods'
import {styles} from './style'

/** With this width, three pictures fit beside each other. */
const PICTURE_SIZE = Math.floor((deviceWidth - 64) / 3)

/**
 * `memo` compares props shallowly, so a card skips a render only if the list hands it the same
 * record and the same callbacks. A callback that is created anew in each render of the list would
 * undo this.
 */
export const OrderCard = memo(function OrderCard(props: ComponentProps<typeof OrderActions>) {
  const {order, tabType} = props
  return (
    <Section>
      <Channel order={order} />
      {order.kind === 'parcel' && tabType === 'WAITING' && (
        <>
          <Facts facts={parcelFacts(order)} />
          <View style={styles.dashes} />
        </>
      )}
      {order.kind === 'after-sale' && (
        <>
          <Facts facts={claimFacts(order)} />
          {!!order.reverseSKUImage?.length && <Pictures urls={order.reverseSKUImage} size={PICTURE_SIZE} />}
          <View style={styles.dashes} />
        </>
      )}
      <Facts facts={factsOf(order)} />
      {order.kind !== 'paper' && <Goods order={order} />}
      <OrderActions {...props} />
    </Section>
  )
})

/**
 * Paper prescriptions and after-sale records have facts of their own. The other kinds, parcels
 * among them, share `orderFacts`.
 */
function factsOf(order: DeskRecord) {
  if (order.kind === 'paper') return prescriptionFacts(order)
  return order.kind === 'after-sale' ? claimedOrderFacts(order) : orderFacts(order)
}

/** The channel that the order comes from, and the order's number of the day. */
function Channel({order}: {order: DeskRecord}) {
  // A paper record gets a fixed offline channel, and an after-sale record takes that of the sale
  // it began with. That sale or its channel may be missing, in which case the name stays blank.
  const channel =
    order.kind === 'paper'
      ? {channelCode: 'OFFLINE', channelName: t('orderManagement.prescription.offline')}
      : (order.kind === 'after-sale' ? order.initiateSaleOrder : order)?.channel
  return (
    <View style={styles.channel}>
      <View style={[styles.colour, {backgroundColor: CHANNEL_TYPE[channel?.channelCode ?? '']}]} />
      <Text role="heading" numberOfLines={2} style={styles.channelName}>
        {channel?.channelName} {!!order.serialNumber && `#${order.serialNumber}`}
      </Text>
    </View>
  )
}
