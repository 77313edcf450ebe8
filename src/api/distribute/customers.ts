import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

interface PageQuery {
  pageNo: number
  pageSize: number
}

/** A distributor whom the user has invited. */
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

export interface DistributionCustomer {
  userId: number
  nickname?: string | null
  username?: string | null
  remark?: string | null
  createdAt?: number | null
  orderRecentTime?: number | null
  orderQuantity?: number | null
}

export const getApiDistributeCustomerPage = get<
  PagedResult<DistributionCustomer> | null,
  PageQuery & {
    remark?: string | undefined
    /** 1 finds the distributor's own customers, 2 those of the distributors whom they have invited, and 0 both. */
    distributeLevel: 0 | 1 | 2
  }
>('/api/distribute/customer/page')

/** `id` is the customer's `userId`. */
export const postDistributeRemarkService = post<unknown, {id: number; remark?: string | undefined}>(
  '/api/distribute/customer/remark',
)
