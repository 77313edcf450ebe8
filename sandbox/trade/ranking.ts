/*
 * Ranks a seller among rivals by commission or by new customers in a past day, week or month.
 * rankingOf gets the period from spanOf, counts the user's own records within it, and multiplies
 * the daily figures of the rivals by its length. Then it sorts them all together.
 */
import {orderBy, sumBy} from 'es-toolkit'
import type {RankPeriod} from '@/api/distribute/income'
import type {Data} from '../records'
import type {User} from '../records/users'
import {DAY, startOfDay, ZONE} from '../time'
import {commissionsOf, customersOf} from './selling'

interface Place {
  id: number
  name: string
  mobile: string
  /** In fen, or a number of customers. */
  amount: number
}

function spanOf(period: RankPeriod, now: number): [from: number, until: number] {
  const today = startOfDay(now)
  // Shifted by ZONE, the UTC getters read the local date. The months below subtract ZONE again to
  // get real moments.
  const date = new Date(today + ZONE)
  if (period === 'LAST_WEEK') {
    // Sunday is day 0 and becomes 6 days after Monday, while Monday itself becomes 0.
    const monday = today - ((date.getUTCDay() + 6) % 7) * DAY
    return [monday - 7 * DAY, monday]
  }
  if (period === 'LAST_MONTH') {
    const [year, month] = [date.getUTCFullYear(), date.getUTCMonth()]
    // In January, month - 1 is -1, which Date.UTC takes as December of the year before.
    return [Date.UTC(year, month - 1) - ZONE, Date.UTC(year, month) - ZONE]
  }
  return [today - DAY, today]
}

export type RankedBy = 'profit' | 'customers'

/** The rank is 0 for somebody who has earned nothing in this period. */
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
  const days = (until - from) / DAY
  const others = data.rivals.map(({id, name, mobile, ...daily}): Place => ({
    id,
    name,
    mobile,
    amount: daily[by] * days,
  }))
  // Without an amount the user isn't in the list, so indexOf gives -1 and the rank is 0. In a tie
  // the user comes after the rivals, since the sort is stable.
  const places = orderBy([...others, ...(own.amount ? [own] : [])], [({amount}) => amount], ['desc'])
  return {places, own, rank: places.indexOf(own) + 1}
}
