import {get} from '../endpoint'
import type {PagedResult} from '../types'

// Amounts are in yuan, times in milliseconds.

type Amount = number | null

export interface IncomeSummary {
  account?: {availableAmt?: Amount} | null
  /** The commissions that are settled. `expectTotalIncome` is the sum of those that aren't yet. */
  actualTotalIncome?: Amount
  expectTotalIncome?: Amount
}

/** If this request fails, the user may still be a distributor. Only `distributorInfo` tells who has to apply. */
export const getApiDistributeIncomeDetail = get<IncomeSummary | null>('/api/distribute/income/detail')

export const getApiDistributeAssetsAccountDetail = get<{availableAmt?: Amount} | null>(
  '/api/distribute/assets-account/detail',
)

/** A commission is "TO_SETTLE" until the buyer can't return the goods any more. */
export type SettleStatus = 'TO_SETTLE' | 'SETTLE'

export interface DistributionOrder {
  id: number
  tradeOrderCode: string
  tradeQty?: number
  tradeAmt?: Amount
  /** 1 is an order of the distributor's own customer, 2 one of a customer whom an invited distributor has won. */
  distributeLevel?: number
  /** A `DISTRIBUTION_REWARD`, which says whether `reward` is in yuan or in points. */
  rewardType?: string | null
  reward?: Amount
  tradeOrderLine?: {
    displayStatus?: string | null
    user?: {userName?: string | null; nickName?: string | null} | null
    shopSku?: {
      skuName?: string | null
      image?: string | null
      salePrc?: Amount
      attributes?: {attrVal?: string}[] | null
    } | null
  } | null
}

export const getApiDistributeOrderPage = get<
  PagedResult<DistributionOrder> | null,
  {
    pageNo: number
    pageSize: number
    settleStatus?: SettleStatus | null | undefined
    keyword?: string | undefined
  }
>('/api/distribute/order/page')

export interface ProfitRecord {
  id: number
  orderId?: number
  tradeOrderCode: string
  reward?: Amount
  tradeAmt?: Amount
  createdAt: number
  /** The time at which the commission was settled. */
  updatedAt?: number | null
  settleStatus?: SettleStatus
}

export const getApiDistributeProfitPageWithSummary = get<
  {
    summary?: Amount
    paging?: PagedResult<ProfitRecord> | null
  } | null,
  {
    pageNo: number
    pageSize: number
    status?: SettleStatus | undefined
    dateType?: 'TODAY' | 'YESTERDAY' | 'RECENT_7_DAYS' | undefined
  }
>('/api/distribute/profit/page-with-summary')

export type RankPeriod = 'YESTERDAY' | 'LAST_WEEK' | 'LAST_MONTH'

/** A distributor's place in a ranking. The two rankings fill in different fields. */
export interface Rank {
  distributorId?: number
  distributorName?: string | null
  avatar?: string | null
  rank?: number | null
  distributorPhone?: string | null
  /** The ranking by customers has the phone number here. */
  mobile?: string | null
  totalProfit?: Amount
  totalCustomer?: number | null
}

interface Ranking {
  /** A page has ten rows. */
  rankVOPaging?: PagedResult<Rank> | null
  personalRank?: Rank | null
}

interface RankQuery {
  pageNo: number
  dateType: RankPeriod
}

export const getApiDistributeRankCustomer = get<Ranking | null, RankQuery>('/api/distribute/rank/customer')
export const getApiDistributeRankProfit = get<Ranking | null, RankQuery>('/api/distribute/rank/profit')
