import {orderBy, sumBy} from 'es-toolkit'
import type {RankPeriod} from '@/api/distribute/income'
import type {Data} from '../records'
import type {User} from '../records/users'
import {rivals} from '../sample/selling'
import {DAY, HOUR} from '../time'
import {commissionsOf, customersOf} from './selling'

interface Place {
  id: number
  name: string
  mobile: string
  /** Fen, or customers. */
  amount: number
}

const CHINA = 8 * HOUR

/** In China, where the mall is. */
const startOfDay = (now: number) => Math.floor((now + CHINA) / DAY) * DAY - CHINA

function spanOf(period: RankPeriod, now: number): [from: number, until: number] {
  const today = startOfDay(now)
  const date = new Date(today + CHINA)
  if (period === 'LAST_WEEK') {
    const monday = today - ((date.getUTCDay() + 6) % 7) * DAY
    return [monday - 7 * DAY, monday]
  }
  if (period === 'LAST_MONTH') {
    const [year, month] = [date.getUTCFullYear(), date.getUTCMonth()]
    return [Date.UTC(year, month - 1) - CHINA, Date.UTC(year, month) - CHINA]
  }
  return [today - DAY, today]
}

export type RankedBy = 'profit' | 'customers'

/** The user among the others. Who has earned nothing in that time has no place. */
export function rankingOf(data: Data, user: User, by: RankedBy, period: RankPeriod, now: number) {
  const [from, until] = spanOf(period, now)
  const isWithin = ({at}: {at: number}) => from <= at && at < until
  const {profile, distributor} = user
  const own: Place = {
    id: distributor?.id ?? 0,
    name: profile.nickname ?? '',
    mobile: profile.mobile ?? '',
    amount:
      by === 'profit'
        ? sumBy(commissionsOf(data, user).filter(isWithin), ({amount, kind}) => (kind ? 0 : amount))
        : customersOf(data, user).filter(isWithin).length,
  }
  const others = rivals(by, (until - from) / DAY)
  const places = orderBy([...others, ...(own.amount ? [own] : [])], [({amount}) => amount], ['desc'])
  return {places, own, rank: places.indexOf(own) + 1}
}

/** Since midnight, that of yesterday, or that of a week ago. */
export function isOnDay(at: number, dateType: string | undefined, now: number) {
  const today = startOfDay(now)
  if (dateType === 'TODAY') return at >= today
  if (dateType === 'YESTERDAY') return at >= today - DAY && at < today
  return dateType !== 'RECENT_7_DAYS' || at >= today - 6 * DAY
}
