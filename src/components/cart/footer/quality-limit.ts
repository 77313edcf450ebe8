import type {CartLine} from '@/api/trade/cart'
import {isLimitReached} from '@/components/product/purchase-list/quality-limit'

/** These refuse the purchase before anything else is asked. */
export const isBarred = (flag: string) => flag === 'NO_ADULT' || isLimitReached(flag)

/** What holds for all lines together: the last one that refuses, or else a warning. */
export function qualityLimitOf(lines: readonly Pick<CartLine, 'qualityLimitFlag'>[]) {
  const flags = lines.map(({qualityLimitFlag}) => qualityLimitFlag ?? '')
  const refusal = flags.findLast((flag) => flag === 'RED' || isBarred(flag))
  return refusal ?? (flags.includes('YELLOW') ? 'YELLOW' : 'GREEN')
}
