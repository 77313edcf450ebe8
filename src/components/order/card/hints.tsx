/*
 * Shows the notes about time on an order's card: when a presale's balance is due, how long the
 * order can still be paid, and when a presale will be sent. Each note has its own condition, so a
 * card can have none or several. The first two call `refreshData` when their time is over.
 */
import {useState} from 'react'
import type {ReactNode} from 'react'
import {BalanceTime} from '@/components/order/balance-time'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {useCountDown} from '@/hooks/use-count-down'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import type {ListedOrder} from './listed'
import {styles} from './style'

const Hint = ({children}: {children: ReactNode}) => <Text style={styles.hint}>{children}</Text>

interface Props {
  order: ListedOrder
  refreshData: () => unknown
}

export function Hints({order, refreshData}: Props) {
  const {closesAt, displayStatus} = order
  const delivery = deliveryHintOf(order)
  return (
    <>
      {displayStatus === 'PENDING_BALANCE' && (
        <BalanceTime order={order} refreshData={refreshData} style={styles.hint} />
      )}
      {!!closesAt && <TimeToPay key={closesAt} until={closesAt} onEnd={refreshData} />}
      {delivery && <Hint>{delivery}</Hint>}
    </>
  )
}

/** The backend closes the order when this time is over. */
function TimeToPay({until, onEnd}: {until: number; onEnd: () => unknown}) {
  // Measured once, when the component mounts. A new deadline takes effect because `closesAt` is
  // also the key, which mounts the component afresh. A deadline in the past counts as 0.
  const [left] = useState(() => Math.max(0, until - Date.now()))
  const {leftTimeFormat} = useCountDown(left, {onEnd})
  return <Hint>{t('trade.order.payDeadLineTip', leftTimeFormat)}</Hint>
}

function deliveryHintOf({displayStatus, tradeOrderLineList, preSaleInfo}: ListedOrder) {
  // Only the first line decides whether the order counts as a presale.
  const isPresale = tradeOrderLineList?.[0]?.campaignSubType === CAMPAIGN_SUB_TYPE.presale
  if (!isPresale || displayStatus !== 'UN_DELIVERY') return null
  const {deliveryTimeType, deliveryTimeLimitDict, relativeDay: days, absoluteTime} = preSaleInfo ?? {}
  if (deliveryTimeType === 'ABSOLUTE_TIME') {
    return t('trade.order.presaleDeliveryAbsoluteTime', {endTime: formatDate(absoluteTime)})
  }
  if (deliveryTimeType !== 'RELATIVE_TIME') return null
  // With `relativeDay` 3, `LATEST` promises delivery within 3 days. Any other value gives the text
  // for the earliest delivery.
  return deliveryTimeLimitDict === 'LATEST'
    ? t('trade.order.presaleDeliveryLatest', {days})
    : t('trade.order.detail.presaleEarliest', {days})
}
