import {range} from 'es-toolkit/math/range'
import {isEmptyObject} from 'es-toolkit/predicate/isEmptyObject'
import {getApiDistributeRankCustomer, getApiDistributeRankProfit} from '@/api/distribute/income'
import type {RankPeriod} from '@/api/distribute/income'
import type {PageArgs} from '@/hooks/use-pagination/pages'

export type RankedBy = 'profit' | 'customers'

interface Query extends PageArgs {
  rankedBy: RankedBy
  dateType: RankPeriod
}

const PLACES = 100

/** The backend always answers ten places, so a longer page is made of several answers. */
const ANSWERED_PLACES = 10

/** Loads a page of the first hundred places, together with the user's own place. */
export async function getRanking({pageNo = 1, pageSize = ANSWERED_PLACES, rankedBy, dateType}: Query) {
  const ask = rankedBy === 'profit' ? getApiDistributeRankProfit : getApiDistributeRankCustomer
  const count = pageSize / ANSWERED_PLACES
  const numbers = range((pageNo - 1) * count + 1, pageNo * count + 1)
  const answers = await Promise.all(numbers.map((number) => ask({pageNo: number, dateType})))
  const data = answers.flatMap((answer) => answer?.rankVOPaging?.data ?? [])
  const {rankVOPaging, personalRank: own} = answers[0] ?? {}
  return {data, total: Math.min(rankVOPaging?.total ?? 0, PLACES), own: isEmptyObject(own) ? undefined : own}
}
