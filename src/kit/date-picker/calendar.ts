/*
 * Works out what the wheels of a date picker offer and which date a choice means. Labels such as
 * "2月" are the common currency: dates are written as labels, and labels are read back into a date,
 * moved into the allowed range and used to build the columns. Months count from 1 here and are
 * shifted only where a `Date` is read or made.
 */
import type {KitTexts} from '@/kit/locale'

export type Mode = 'year' | 'month' | 'date' | 'time' | 'datetime'

const day = ['year', 'month', 'day'] as const
const time = ['hour', 'minute'] as const
const columnsOf = {year: day.slice(0, 1), month: day.slice(0, 2), date: day, time, datetime: [...day, ...time]}

type Part = (typeof day)[number] | (typeof time)[number]

const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate())

/**
 * Both ends are included. The list is empty if `last` is below `first`.
 */
const range = (first: number, last: number) => Array.from({length: last - first + 1}, (_, index) => first + index)

const partsOf = (date: Date): Record<Part, number> => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
  hour: date.getHours(),
  minute: date.getMinutes(),
})

interface Settings {
  mode: Mode
  minDate: Date
  maxDate: Date
  units: Pick<KitTexts['DatePicker'], Part>
}

/** What the wheels show, from the left. */
export const partsIn = (mode: Mode): readonly Part[] => columnsOf[mode] ?? columnsOf.datetime

export function createCalendar({mode, minDate, maxDate, units}: Settings) {
  const shown = partsIn(mode)
  // Limits count by the day. With a `minDate` at 15:00, the whole of that day is allowed.
  const [min, max] = [startOfDay(minDate), startOfDay(maxDate)]
  const [first, last] = [partsOf(min), partsOf(max)]

  const toLabels = (date: Date) => {
    const parts = partsOf(date)
    return shown.map((part) => `${parts[part]}${units[part]}`)
  }

  const toOptions = (part: Part, numbers: number[]) =>
    numbers.map((number) => ({label: `${number}${units[part]}`, value: `${number}${units[part]}`}))
  const years = toOptions('year', range(first.year, last.year))
  const hours = toOptions('hour', range(0, 23))
  const minutes = toOptions('minute', range(0, 59))

  const columnsAt = (date: Date) => {
    const {year, month} = partsOf(date)
    // A limit on months matters only in the first or last year, and one on days only in the first
    // or last month. `date` must lie within the limits, or the columns wouldn't contain it, so
    // `arrange` brings it inside first.
    const isFirst = {year: year === first.year, month: year === first.year && month === first.month}
    const isLast = {year: year === last.year, month: year === last.year && month === last.month}
    const columns = {
      year: years,
      month: toOptions('month', range(isFirst.year ? first.month : 1, isLast.year ? last.month : 12)),
      day: toOptions('day', range(isFirst.month ? first.day : 1, isLast.month ? last.day : daysIn(year, month))),
      hour: hours,
      minute: minutes,
    }
    return shown.map((part) => columns[part])
  }

  const contains = (date: Date) => startOfDay(date) >= min && startOfDay(date) <= max

  const bringInside = (date: Date) => {
    if (mode === 'time' || contains(date)) return date
    const {year, month, day} = date < min ? first : last
    // The time of day is kept when the day moves to a limit.
    return new Date(year, month - 1, day, date.getHours(), date.getMinutes())
  }

  /** The 31st becomes the last day of a shorter month. */
  const read = (labels: readonly string[]) => {
    // `parseInt` stops at the unit, so "2023年" gives 2023. The labels must come in the order of
    // the columns, one for each.
    const chosen = Object.fromEntries(shown.map((part, index) => [part, parseInt(labels[index]!, 10)]))
    const {year, month = 1, day = 1, hour = 0, minute = 0} = chosen as Partial<Record<Part, number>>
    // A wheel for the time alone means today.
    if (year === undefined) return new Date(new Date().setHours(hour, minute, 0, 0))
    // Without the cap, 31 February would roll over into March.
    return new Date(year, month - 1, Math.min(day, daysIn(year, month)), hour, minute)
  }
  const toDate = (labels: readonly string[]) => bringInside(read(labels))

  return {
    toLabels,
    toDate,
    /** The date without the parts that have no column. */
    reduce: (date: Date) => read(toLabels(date)),
    startAt: (date: Date) => toLabels(contains(date) ? date : min),
    arrange(labels: readonly string[]) {
      const date = labels.length ? toDate(labels) : bringInside(new Date())
      return {columns: columnsAt(date), selection: toLabels(date)}
    },
  }
}

/**
 * Day 0 is the day before the first. As `month` counts from 1, it already points to the next
 * month: (2024, 2) gives 29, the last day of February.
 */
const daysIn = (year: number, month: number) => new Date(year, month, 0).getDate()
