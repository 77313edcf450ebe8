import {t} from '@/services/intl'
import {formatPriceNumber} from '@/utils/price'

interface Terms {
  /** What the distributor has, and asks for. All amounts are yuan. */
  available: number
  /** The smallest and the largest sum that is paid out at once. */
  withdrawThreshold?: number | null
  withdrawLimit?: number | null
}

const format = (price: number) => formatPriceNumber({price, isPrefix: false})

/** Why the balance can't be paid out; nothing if it can. */
export function getFault({available: amount, withdrawThreshold: least, withdrawLimit: most}: Terms) {
  if (!/^\d+(\.\d{1,2})?$/.test(String(amount))) return t('trade.asApply.pleaseEnterCorrectFormat')
  if (most != null && amount > most) return t('distribution.withdraw.aboveMaximum', {limit: format(most)})
  if (least != null && amount < least) return t('distribution.withdraw.belowMinimum', {limit: format(least)})
  return undefined
}
