/*
 * Draws one order: its number and state, the goods, a line with the quantity and the paid amount,
 * and at the foot the buyer beside the reward. RewardOrderCard hands the whole order to its parts,
 * and each picks the fields it needs. The order line and the goods and user inside it may be
 * missing, so they are read through empty defaults and the rest of the card is still drawn.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {DistributionOrder} from '@/api/distribute/income'
import {Avatar} from '@/components/common/avatar'
import {Money} from '@/components/common/money'
import {Section} from '@/components/common/section'
import {CardHeader, StatusLabel} from '@/components/order/card/header'
import {LinePicture} from '@/components/order/line/picture'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {OrderCode} from '@/pages/distribution/shared/order-code'
import {t} from '@/services/intl'
import {maskForDistributors} from '@/utils/mask'
import {getBuyerOrderStatus} from '@/utils/order-status'
import {Reward} from './reward'
import {styles} from './style'

export const RewardOrderCard = memo(function RewardOrderCard({order}: {order: DistributionOrder}) {
  const {tradeOrderCode: code, tradeOrderLine, tradeQty, tradeAmt} = order
  // Without an order line there is no status, and the header then gets false instead of a label.
  const {displayStatus: status} = tradeOrderLine ?? {}
  // The record doesn't say how the goods reach the buyer. Only orders for pick-up have this state.
  const deliveryMode = status === 'PENDING_SELF_DELIVER' ? ORDER_DELIVERY_METHOD.pickup : undefined
  // The explicit space is needed because JSX drops the line break between the summary and the
  // amount. A missing quantity is shown as a dash, a missing amount as 0.
  return (
    <Section>
      <CardHeader
        title={<OrderCode code={code} />}
        status={!!status && <StatusLabel status={status} label={getBuyerOrderStatus(status, {deliveryMode})} />}
      />
      <Goods order={order} />
      <Text style={styles.summary}>
        {t('distribution.order.orderItemSummary', {payQuantity: tradeQty ?? '-'})}{' '}
        <Money amount={tradeAmt ?? 0} size={14} color={themes.$colorTextSecondary} />
      </Text>
      <View style={styles.foot}>
        <Buyer order={order} />
        <Reward order={order} />
      </View>
    </Section>
  )
})

/**
 * The values of the attributes are joined by spaces, so "red" and "XL" give "red XL". Without
 * attributes the text is empty but keeps its share of the row, so the quantity stays at the right.
 */
function Goods({order: {tradeOrderLine, tradeQty}}: {order: DistributionOrder}) {
  const {skuName, image, salePrc, attributes} = tradeOrderLine?.shopSku ?? {}
  return (
    <View style={styles.goods}>
      <LinePicture src={image} size={88} />
      <View style={styles.facts}>
        <View style={styles.pair}>
          <Text numberOfLines={2} style={styles.name}>
            {skuName}
          </Text>
          <Money amount={salePrc} size={14} color={themes.$colorText} />
        </View>
        <View style={styles.pair}>
          <Text numberOfLines={1} style={styles.attributes}>
            {attributes?.map(({attrVal}) => attrVal).join(' ')}
          </Text>
          <Text style={styles.note}>x{tradeQty ?? '-'}</Text>
        </View>
      </View>
    </View>
  )
}

/**
 * The value type includes undefined because a record may carry a number without an entry. The type
 * check then makes the reader handle that case.
 */
const LEVELS: Record<number, MessageId | undefined> = {
  1: 'distribution.order.firstLevel',
  2: 'distribution.order.secondLevel',
}

function Buyer({order: {tradeOrderLine, distributeLevel}}: {order: DistributionOrder}) {
  // An empty nickname also falls back to the user name, which ?? wouldn't do. The chosen name is
  // masked before it goes into the text.
  const {nickName, userName} = tradeOrderLine?.user ?? {}
  // A missing level becomes 0, which has no entry, so the name gets no note. Level 1 gives a text
  // like "沈***(一级)".
  const level = LEVELS[distributeLevel ?? 0]
  return (
    <View style={styles.buyer}>
      <Avatar size={32} />
      <Text numberOfLines={1} style={styles.buyerName}>
        {t('common.withNote', {text: maskForDistributors(nickName || userName), note: level && t(level)})}
      </Text>
    </View>
  )
}
