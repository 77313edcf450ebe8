const HALF_HOUR = 30 * 60_000

/**
 * Whether an answer is older than half an hour. An answer that seems to come from the future is old, too, because the
 * phone's clock was set back since.
 */
export function isOld(answeredAt = 0) {
  const age = Date.now() - answeredAt
  return answeredAt > 0 && (age > HALF_HOUR || age < 0)
}
