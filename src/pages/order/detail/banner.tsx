/*
 * Shows the state of the order as a heading, a line of advice below it and a picture if the state
 * has one. The advice is picked from the most urgent to the most general: time left to pay, a
 * group still forming, a balance to pay, then the standard text for the state. When a countdown
 * ends, the order is loaded again, since its state may have changed.
 */
import {isEmptyObject} from 'es-toolkit/predicate/isEmptyObject'
import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {BalanceTime} from '@/components/order/balance-time'
import {themes} from '@/constants/themes'
import {useCountDown} from '@/hooks/use-count-down'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {getBuyerOrderStatus, getBuyerOrderStatusTip, getOrderStatusIcon} from '@/utils/order-status'
import {timeToPayOf} from './kind'
import {styles} from './style'

interface Props {
  order: TradeOrder
  refreshData: () => unknown
}

export function Banner({order, refreshData}: Props) {
  const {displayStatus: status, fulfillmentType: deliveryMode} = order
  const {path} = getOrderStatusIcon(status)
  // An empty object stands for no picture. The answer decides both the end colour of the
  // background and whether the image is drawn.
  const hasPicture = !isEmptyObject(path)
  return (
    <GradientWrapper
      start={themes.$linearStart}
      // Without a picture the text reaches the right edge, so the background must stay dark there.
      end={hasPicture ? themes.$primaryFill : themes.$linearEnd}
      locations={themes.$linearLocations}
      style={styles.banner}
    >
      <View style={styles.bannerWords}>
        <Text role="heading" style={styles.status}>
          {t(getBuyerOrderStatus(status, {deliveryMode}) || 'common.helper.orderUnknownStatus')}
        </Text>
        <Tip order={order} refreshData={refreshData} />
      </View>
      {hasPicture && <Image source={path} style={styles.statusPicture} />}
    </GradientWrapper>
  )
}

function Tip({order, refreshData}: Props) {
  const {displayStatus: status, fulfillmentType: deliveryMode} = order
  // This is 0 for orders that are not waiting for payment or have no deadline, and the checks
  // below go on. A negative number is truthy, so an overdue order keeps the payment line until its
  // state changes.
  const timeToPay = timeToPayOf(order)
  if (timeToPay) return <TimeLeft millis={timeToPay} onEnd={refreshData} />
  if (status === 'GROUPING') return <Text style={styles.tip}>{t('trade.order.detail.pendingGrouping')}</Text>
  if (status === 'PENDING_BALANCE') return <BalanceTime order={order} refreshData={refreshData} style={styles.tip} />
  // The delivery method is passed because the text may differ with it. A state without a text
  // shows no line.
  const tip = getBuyerOrderStatusTip(status, {deliveryMode})
  return !!tip && <Text style={styles.tip}>{t(tip)}</Text>
}

function TimeLeft({millis, onEnd}: {millis: number; onEnd: () => unknown}) {
  // The countdown gets null in place of a time that is over: 60000 is counted down, while -5000
  // becomes null.
  const {leftTimeFormat} = useCountDown(millis > 0 ? millis : null, {onEnd})
  return <Text style={styles.tip}>{t('trade.order.detail.payDeadLineTip', leftTimeFormat)}</Text>
}
