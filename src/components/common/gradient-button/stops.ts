import {round} from '@/utils/round'

/** Where each colour is pure. The first one has room of its own, so that the text stands on a calm ground. */
export function getStops(colours: number, given: readonly number[] = []) {
  if (given.length === colours) return given
  const step = round(1 / colours, 2)
  return Array.from({length: colours}, (_, index) => round((index + 1) * step, 1))
}
