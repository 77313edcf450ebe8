import {timeInChina} from '@/utils/clock'

/** Reads ids as the page designer keeps them: as a list, or joined by commas. */
export const idsOf = (ids: unknown) =>
  String(ids ?? '')
    .split(',')
    .map(Number)
    .filter(Boolean)

export const codeOf = (id: number, at: number) =>
  `${timeInChina(at).slice(0, 10).replaceAll('-', '')}${String(id).padStart(8, '0')}`
