import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

interface PageQuery {
  pageNo: number
  pageSize: number
}

/** Another distributor, whom the user has invited. */
export interface Subordinate {
  id: number
  name?: string | null
  mobile?: string | null
  avatar?: string | null
  createdAt?: number | null
  profitOrderQuantity?: number | null
}

export const getApiDistributeDistributorSubordinates = get<PagedResult<Subordinate> | null, PageQuery>(
  '/api/distribute/distributor/subordinates',
)

/** Who has bought through a distributor. */
export interface DistributionCustomer {
  userId: number
  nickname?: string | null
  username?: string | null
  /** The distributor's own note. */
  remark?: string | null
  createdAt?: number | null
  orderRecentTime?: number | null
  orderQuantity?: number | null
}

export const getApiDistributeCustomerPage = get<
  PagedResult<DistributionCustomer> | null,
  PageQuery & {
    /** Part of the note. */
    remark?: string | undefined
    /** 1: their own, 2: those of distributors whom they have invited, 0: all. */
    distributeLevel: 0 | 1 | 2
  }
>('/api/distribute/customer/page')

/** `id` is the customer's user. */
export const postDistributeRemarkService = post<unknown, {id: number; remark?: string | undefined}>(
  '/api/distribute/customer/remark',
)
