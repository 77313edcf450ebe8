import {ZONE} from '../time'

/** Ids as the page designer keeps them: a list, or joined by commas. */
export const idsOf = (ids: unknown) =>
  String(ids ?? '')
    .split(',')
    .map(Number)
    .filter(Boolean)

/** On orders and what belongs to them: the day, and their number. */
export const codeOf = (id: number, at: number) =>
  `${new Date(at + ZONE).toISOString().slice(0, 10).replaceAll('-', '')}${String(id).padStart(8, '0')}`
