/*
 * Turns an after-sale's status into a label and a colour: grey for cancelled, green for finished
 * and amber for the rest, including a missing status.
 */
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {AS_STATUS_MAP} from '@/constants/after-sales'
import {themes} from '@/constants/themes'
import type {MessageId} from '@/locales/zh-cn'

const FINISHED = ['REFUND_DONE', 'REQUEST_DONE', 'REVERSE_DONE']
const CANCELLED = ['REVERSE_CANCELED', 'REVERSE_CLOSE']

export const isCancelled = ({reverseTradeOrderStatus: status}: ReverseTradeOrder) => CANCELLED.includes(status ?? '')

/**
 * `text` is undefined for a status without a label, so callers must check it before translating.
 */
export function statusLabelOf(afterSale: ReverseTradeOrder): {text: MessageId | undefined; color: string} {
  const {reverseTradeOrderStatus: status, reverseTradeOrderType: type} = afterSale
  // The same status reads differently for a reissue, so the type is checked before the map is
  // used.
  const isReissue = type === 'SALE_REISSUE' && status === 'WAITING_FOR_SELLER_SHIP'
  return {
    text: isReissue ? 'trade.afterSales.helper.merchantDelivery' : AS_STATUS_MAP[status ?? ''],
    color: isCancelled(afterSale)
      ? themes.$colorTextSecondary
      : FINISHED.includes(status ?? '')
        ? themes.$colorTextGreen
        : themes.$colorTextAmber,
  }
}
