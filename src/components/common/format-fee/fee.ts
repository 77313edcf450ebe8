/*
 * Splits an amount at its decimal point, so that the two parts can be styled apart.
 */
import {round} from '@/utils/number'

/** 1234.5 → "1234" and ".50". What is no amount, such as "面议", stays whole. */
export function splitFee(fee: number | string, precision = 2, padFloat = true) {
  // The commas go first, because `Number("12,999.50")` would be NaN.
  const amount = round(Number(String(fee).replaceAll(',', '')), precision)
  if (Number.isNaN(amount)) return {isAmount: false, whole: typeof fee === 'string' ? fee : '--', rest: ''}
  const [whole = '', decimals = ''] = String(amount).split('.')
  const shown = padFloat ? decimals.padEnd(precision, '0') : decimals
  return {isAmount: true, whole, rest: shown && `.${shown}`}
}
