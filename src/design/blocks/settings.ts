import type {TextStyle} from 'react-native'

// The page designer also writes numbers as texts, and leaves behind settings that the operator has emptied.

export type Numeric = number | string

/** Unlike `positiveOr`, this accepts 0. */
export function numberOr(setting: Numeric | null | undefined, fallback: number) {
  const number = parseFloat(String(setting))
  return Number.isFinite(number) ? number : fallback
}

/** For sizes and times, where 0 makes no sense. */
export function positiveOr(setting: Numeric | null | undefined, fallback: number) {
  const number = numberOr(setting, 0)
  return number > 0 ? number : fallback
}

export const countOr = (setting: Numeric | null | undefined, fallback: number) =>
  Math.ceil(positiveOr(setting, fallback))

const WEIGHTS = ['100', '200', '300', '400', '500', '600', '700', '800', '900', 'bold'] as const

export const weightOf = (setting?: Numeric): TextStyle['fontWeight'] =>
  WEIGHTS.find((weight) => weight === String(setting)) ?? '400'

export const listOf = <Entry>(setting: Entry[] | null | undefined) =>
  Array.isArray(setting) ? setting.filter(Boolean) : []
