/** Rounds amounts such as 1.005 up, which a plain rounding takes for 1.00499…. */
export function round(value: number, digits: number) {
  if (!Number.isInteger(digits)) return Math.round(value)
  const scale = 10 ** digits
  return Math.round(value * scale + 1e-14) / scale
}
