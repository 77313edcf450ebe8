/** Shortens counts from a thousand on, and never rounds up: 1290 becomes "1.2k". */
export function formatCount(count?: number | null) {
  return count && count >= 1000 ? `${Math.floor(count / 100) / 10}k` : String(count ?? 0)
}
