import type {StyleProp, TextStyle} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import {RestTimeCountdown} from '@/components/common/rest-time-countdown'
import {restTimeUntil} from '@/components/common/rest-time-countdown/rest-time'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'

interface Props {
  order: TradeOrder
  /** Called at the time that is shown, because then the balance can be paid, or no longer. */
  refreshData: () => unknown
  style: StyleProp<TextStyle>
}

/** Says until when the balance of a presale must be paid, or from when on it can be paid. */
export function BalanceTime({order: {operationList, preSaleInfo}, refreshData, style}: Props) {
  const {balancePaymentStartTime: start, balancePaymentEndTime: end} = preSaleInfo ?? {}
  const isOpen = operationList?.some(({operation}) => operation === 'payBalance')
  const next = (isOpen ? end : start) ?? 0
  return (
    <RestTimeCountdown key={next} restTime={restTimeUntil(next)} onEnd={refreshData}>
      {() => (
        <Text style={style}>
          {isOpen
            ? t('trade.order.presaleBalanceEndTime', {endTime: formatDate(end)})
            : t('trade.order.presaleBalanceStartTime', {startTime: formatDate(start)})}
        </Text>
      )}
    </RestTimeCountdown>
  )
}
