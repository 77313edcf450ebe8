import type {TradeOrder} from '@/api/trade/order'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'

/** Says until when the balance of a presale must be paid, or from when on it can be paid. */
export function balanceTimeOf({operationList, preSaleInfo}: TradeOrder) {
  const {balancePaymentStartTime: start, balancePaymentEndTime: end} = preSaleInfo ?? {}
  return operationList?.some(({operation}) => operation === 'payBalance')
    ? t('trade.order.presaleBalanceEndTime', {endTime: formatDate(end)})
    : t('trade.order.presaleBalanceStartTime', {startTime: formatDate(start)})
}
