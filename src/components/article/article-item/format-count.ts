/** From a thousand on in thousands, cut after one decimal: 1290 is "1.2k". */
export function formatCount(count?: number | null) {
  return count && count >= 1000 ? `${Math.floor(count / 100) / 10}k` : String(count ?? 0)
}
