import {t} from '@/services/intl'
import {formatPriceNumber} from '@/utils/price'

interface Terms {
  /** What the distributor has. All amounts are yuan. */
  available: number
  /** The smallest and the largest sum that is paid out at once. */
  withdrawThreshold?: number | null
  withdrawLimit?: number | null
}

const format = (price: number) => formatPriceNumber({price, isPrefix: false})

/** Why an amount can't be paid out; nothing if it can. */
export function getFault(amount: number, {available, withdrawThreshold: least, withdrawLimit: most}: Terms) {
  if (!/^\d+(\.\d{1,2})?$/.test(String(amount))) return t('trade.asApply.pleaseEnterCorrectFormat')
  if (amount > available) return t('distribution.withdraw.cashLimited')
  if (most != null && amount > most) return t('distribution.withdraw.aboveMaximum', {limit: format(most)})
  if (least != null && amount < least) return t('distribution.withdraw.belowMinimum', {limit: format(least)})
  return undefined
}
