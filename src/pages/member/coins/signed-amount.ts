import type {CoinChange} from '@/api/member/coins'

const TAKING = [3, 7]

/** Some amounts come from the backend with a sign already. */
export function signedAmount({amount, changeType}: CoinChange) {
  const text = String(amount ?? 0)
  if (/[+-]/.test(text)) return text
  return `${TAKING.includes(changeType ?? 0) ? '-' : '+'}${text}`
}
