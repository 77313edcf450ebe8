/*
 * Turns what is left of a quota into a percentage text.
 */
import {divide, multiply} from '@/utils/arithmetic'

export function shareOf(left: number, total: number) {
  // Multiplying first keeps whole shares whole: 290 of 1000 gives 29000 / 1000 = 29, while plain
  // numbers make 290 / 1000 * 100 slightly less than 29. A total of 0 skips the division.
  const percent = total > 0 ? divide(multiply(left, 100), total) : 0
  return `${Number.isInteger(percent) ? percent : percent.toFixed(2)}%`
}
