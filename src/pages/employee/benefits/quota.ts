import {divide, multiply} from '@/utils/arithmetic'

/** How much of it is left: "25%", "33.33%". */
export function shareOf(left: number, total: number) {
  const percent = total > 0 ? divide(multiply(left, 100), total) : 0
  return `${Number.isInteger(percent) ? percent : percent.toFixed(2)}%`
}
