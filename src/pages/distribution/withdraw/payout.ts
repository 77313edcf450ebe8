import floor from 'es-toolkit/compat/floor'
import {t} from '@/services/intl'
import {formatPriceNumber} from '@/utils/price'

interface Terms {
  /** The distributor's balance. All amounts are yuan. */
  available: number
  /** The smallest and the largest sum that is paid out at once. */
  withdrawThreshold?: number | null
  withdrawLimit?: number | null
}

const SMALLEST = 0.01

/** As much of the balance as is paid out at once, and why even that can't be paid. */
export function payoutOf({available, withdrawThreshold, withdrawLimit}: Terms) {
  const amount = Math.max(0, floor(Math.min(available, withdrawLimit || Infinity), 2))
  const least = Math.max(SMALLEST, withdrawThreshold ?? 0)
  const limit = formatPriceNumber({price: least, isPrefix: false})
  return {amount, fault: amount < least ? t('distribution.withdraw.belowMinimum', {limit}) : undefined}
}
