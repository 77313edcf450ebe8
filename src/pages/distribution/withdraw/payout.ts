import floor from 'es-toolkit/compat/floor'
import {t} from '@/services/intl'
import {formatThreshold} from '@/utils/price'

interface Terms {
  /** The distributor's balance. All amounts are yuan. */
  available: number
  /** The smallest and the largest sum that is paid out at once. */
  withdrawThreshold?: number | null
  withdrawLimit?: number | null
}

const SMALLEST = 0.01

/** The balance in whole fen, as much of it as is paid out at once, and why even that can't be paid. */
export function payoutOf({available, withdrawThreshold, withdrawLimit}: Terms) {
  const balance = floor(available, 2)
  const amount = Math.max(0, Math.min(balance, withdrawLimit || Infinity))
  const least = Math.max(SMALLEST, withdrawThreshold ?? 0)
  const limit = formatThreshold(least)
  return {balance, amount, fault: amount < least ? t('distribution.withdraw.belowMinimum', {limit}) : undefined}
}
