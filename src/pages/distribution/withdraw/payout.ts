import floor from 'es-toolkit/compat/floor'
import {t} from '@/services/intl'
import {formatThreshold} from '@/utils/price'

interface Terms {
  /** The distributor's balance. All amounts are in yuan. */
  available: number
  withdrawThreshold?: number | null
  withdrawLimit?: number | null
}

const SMALLEST = 0.01

/** The balance without fractions of a fen, the amount of the next payout, and the reason if nothing can be paid out. */
export function payoutOf({available, withdrawThreshold, withdrawLimit}: Terms) {
  const balance = floor(available, 2)
  const amount = Math.max(0, Math.min(balance, withdrawLimit || Infinity))
  const least = Math.max(SMALLEST, withdrawThreshold ?? 0)
  const limit = formatThreshold(least)
  return {balance, amount, fault: amount < least ? t('distribution.withdraw.belowMinimum', {limit}) : undefined}
}
