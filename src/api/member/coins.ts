import {post} from '../endpoint'

/** The electronic coins of one rule. `amount` is what is left of them, in yuan. */
export interface CoinBatch {
  ruleId: string | number
  ruleName?: string | null
  amount?: number | null
  useBeginDate?: string | null
  useEndDate?: string | null
}

export const COIN_STATUS = {usable: 1, used: 2, expired: 3} as const
export type CoinStatus = (typeof COIN_STATUS)[keyof typeof COIN_STATUS]

export const getMemberCardDetails = post<
  {totalAmount?: number | null; coinDetailVOList?: CoinBatch[] | null} | null,
  {merchantId?: number | string; status: CoinStatus}
>('/api/member/card/coin/details/query')

export interface CoinChange {
  placePointName?: string | null
  createDate?: string | null
  /** The types 3 and 7 take coins away. */
  changeType?: number | null
  /** Some amounts come with their sign. */
  amount?: number | string | null
}

export const getMemberCardChangeLog = post<
  {coinChangeLogVOList?: CoinChange[] | null} | null,
  {cardNo?: string; merchantId?: number | string; ruleId: string | number}
>('/api/member/card/coin/change-log/query')
