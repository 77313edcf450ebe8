import {t} from '@/services/intl'
import {timeInChina} from '@/utils/clock'

/** The courier's working hours. Both are 0 until they are known. */
interface Hours {
  start: number
  end: number
}

const DAY = 24 * 60 * 60 * 1000

const hourOf = (time: string | null | undefined) => Number(time?.slice(0, 2)) || 0

export const hoursOf = (answer: {startTm?: string | null; endTm?: string | null} | null | undefined): Hours => ({
  start: hourOf(answer?.startTm),
  end: hourOf(answer?.endTm),
})

const onTheHour = (hour: number) => `${String(hour).padStart(2, '0')}:00`

/**
 * The next three days with their times, without today if its hours are over. The id of a time is what the courier is
 * booked for, such as "2026-12-28 10:00".
 */
export function pickupDays({start, end}: Hours, now: number) {
  const hour = Number(timeInChina(now).slice(11, 13))
  const isTodayOver = hour >= end
  return [0, 1, 2].slice(isTodayOver ? 1 : 0).map((daysAhead) => {
    const title = timeInChina(now + daysAhead * DAY).slice(0, 10)
    const first = daysAhead ? start : Math.max(start, hour)
    // The last visit begins when the working hours end.
    const count = start && end >= first ? end - first + 1 : 0
    const times = Array.from({length: count}, (_, index) => ({
      id: `${title} ${onTheHour(first + index)}`,
      text: daysAhead || first + index > hour ? rangeFrom(first + index) : t('trade.afterSales.onHour'),
    }))
    return {title, times}
  })
}

/** A visit can be booked until its hour is over. */
export const isOver = (bookTime: string) => bookTime.slice(0, 13) < timeInChina().slice(0, 13)

const rangeFrom = (hour: number) => `${onTheHour(hour)}-${onTheHour(hour + 1)}`

/** "2026-12-28 10:00" → "2026-12-28 10:00-11:00" */
export const describeVisit = (bookTime: string) =>
  `${bookTime.slice(0, 10)} ${rangeFrom(Number(bookTime.slice(11, 13)))}`
