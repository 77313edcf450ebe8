import {memo} from 'react'
import {View} from 'react-native'
import type {OmsOrder} from '@/api/order-management/orders'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {deviceWidth} from '@/constants/settings'
import {Text} from '@/kit/text'
import {Pictures} from '@/pages/order-management/shared/pictures'
import {CHANNEL_TYPE, ORDER_TYPE} from '@/pages/order-management/shared/vocabulary'
import type {OrderType} from '@/pages/order-management/shared/vocabulary'
import {t} from '@/services/intl'
import {OrderActions} from '../actions'
import {claimedOrderFacts, claimFacts, orderFacts, parcelFacts, prescriptionFacts} from './facts'
import type {Fact} from './facts'
import {Goods} from './goods'
import {styles} from './style'

interface Props {
  order: OmsOrder
  orderType: OrderType
  tabType: string
  refreshData: () => void
}

/** Of a card's width: three pictures stand in a line. */
const A_THIRD = Math.floor((deviceWidth - 64) / 3)

/** An order, an after-sale or a prescription, with all that staff need to handle it. */
export const OrderCard = memo(function OrderCard(props: Props) {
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
          {!!order.reverseSKUImage?.length && <Pictures urls={order.reverseSKUImage} size={A_THIRD} />}
          <View style={styles.dashes} />
        </>
      )}
      <Facts facts={(isPaper ? prescriptionFacts : isClaim ? claimedOrderFacts : orderFacts)(order)} />
      {!isPaper && <Goods {...props} />}
      <OrderActions {...props} />
    </Section>
  )
})

const Facts = ({facts}: {facts: Fact[]}) =>
  facts.map(([label, value]) => <InfoRow key={label} label={t(label)} value={value ?? '-'} />)

/** Where it comes from, and its number of the day. */
function Channel({order, orderType, tabType}: Props) {
  const channel =
    orderType === ORDER_TYPE.offline
      ? {channelCode: 'OFFLINE', channelName: t('orderManagement.prescription.offline')}
      : (tabType === 'REVERSE' ? order.initiateSaleOrder : order)?.channel
  return (
    <View style={styles.channel}>
      <View style={[styles.colour, {backgroundColor: CHANNEL_TYPE[channel?.channelCode ?? '']}]} />
      <Text role="heading" style={styles.channelName}>
        {channel?.channelName} {!!order.serialNumber && `#${order.serialNumber}`}
      </Text>
    </View>
  )
}
