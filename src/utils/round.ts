/** Rounds 1.005 up to 1.01, though the computer stores it as 1.00499…. */
export function round(value: number, digits: number) {
  if (!Number.isInteger(digits)) return Math.round(value)
  const scale = 10 ** digits
  return Math.round(value * scale + 1e-14) / scale
}
