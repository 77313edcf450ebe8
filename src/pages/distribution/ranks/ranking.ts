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

/** Loads a page of the first hundred places, together with the user's own place. */
export async function getRanking({pageNo = 1, rankedBy, dateType}: Query) {
  const ask = rankedBy === 'profit' ? getApiDistributeRankProfit : getApiDistributeRankCustomer
  const answer = await ask({pageNo, dateType})
  const {data = [], total = 0} = answer?.rankVOPaging ?? {}
  const own = answer?.personalRank
  return {data, total: Math.min(total, PLACES), own: isEmptyObject(own) ? undefined : own}
}
