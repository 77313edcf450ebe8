import {get} from '../endpoint'
import type {PagedResult} from '../types'

// Amounts are yuan, moments milliseconds.

type Amount = number | null

export interface IncomeSummary {
  account?: {availableAmt?: Amount} | null
  /** Earned so far: what is settled, and what is still expected. */
  actualTotalIncome?: Amount
  expectTotalIncome?: Amount
}

/** A failure, such as a lost network, is no reason to send somebody to apply: `distributorInfo` says who has. */
export const getApiDistributeIncomeDetail = get<IncomeSummary | null>('/api/distribute/income/detail')

export const getApiDistributeAssetsAccountDetail = get<{availableAmt?: Amount} | null>(
  '/api/distribute/assets-account/detail',
)

/** "TO_SETTLE" until nobody can give the goods back any more. */
export type SettleStatus = 'TO_SETTLE' | 'SETTLE'

/** An order that earns the distributor something. */
export interface DistributionOrder {
  id: number
  tradeOrderCode: string
  tradeQty?: number
  /** Paid for it. */
  tradeAmt?: Amount
  /** 1: of an own customer, 2: of one whom an invited distributor has won. */
  distributeLevel?: number
  /** A `DISTRIBUTION_REWARD`, and how much: yuan or points. */
  rewardType?: string | null
  reward?: number | string | null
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
    /** Of the order's number or the goods' name. */
    keyword?: string | undefined
  }
>('/api/distribute/order/page')

/** What an order has earned. */
export interface ProfitRecord {
  id: number
  orderId?: number
  tradeOrderCode: string
  reward?: Amount
  /** Paid for the order. */
  tradeAmt?: number | string | null
  createdAt: number
  /** When it was settled. */
  updatedAt?: number | null
  settleStatus?: SettleStatus
}

export const getApiDistributeProfitPageWithSummary = get<
  {
    /** Of all that the filters let through. */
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

/** A distributor's place. Each ranking fills in its own fields. */
export interface Rank {
  distributorId?: number
  distributorName?: string | null
  avatar?: string | null
  /** From 1. */
  rank?: number | null
  distributorPhone?: string | null
  /** The customers' ranking has the number here. */
  mobile?: string | null
  totalProfit?: Amount
  totalCustomer?: number | null
}

interface Ranking {
  /** Ten rows a page. */
  rankVOPaging?: PagedResult<Rank> | null
  /** The user's own place. */
  personalRank?: Rank | null
}

interface RankQuery {
  pageNo: number
  dateType: RankPeriod
}

export const getApiDistributeRankCustomer = get<Ranking | null, RankQuery>('/api/distribute/rank/customer')
export const getApiDistributeRankProfit = get<Ranking | null, RankQuery>('/api/distribute/rank/profit')
