import {get, post} from '../endpoint'
import type {BoughtSku} from './order'

/** Several buyers who pay less once there are enough of them. */
export interface BuyingGroup {
  id: number
  groupThreshold: number
  joinGroupNum: number
  groupExpiredAt: number
  groupPersonList?: GroupMember[] | null
}

interface GroupMember {
  id: number
  groupPersonIdentity: 'SPONSOR' | 'JOINER'
  name?: string | null
  icon?: string | null
}

export interface GroupOrderInfo {
  shopSkuTO?: BoughtSku | null
  groupPersonList?: GroupPerson[] | null
  groupStatus?: string | null
  groupExpiredAt?: number | null
  groupThreshold?: number | null
  joinGroupNum?: number | null
  groupPurchasingPrice?: number | null
  promotionId?: number | null
  /** True if the shop completes the group when its time runs out. */
  isExpiredAutomaticGroupPurchased?: boolean | null
}

export interface GroupPerson {
  /** The id of the user. */
  ownerId?: number | string | null
  groupPersonIdentity?: string | null
  icon?: string | null
  /** The order by which the buyer has joined. */
  businessId?: number | null
}

/** Finds the group for which a scanned code stands. */
export const postApiGroupParam = post<{orderLineId?: number; groupId?: number} | null, {code: string}>(
  '/api/group/buy/param',
  {ignoreMerchantId: true},
)
export const postApiGroupSunCode = get<
  {sunCodeUrl?: string | null} | null,
  {orderLineId: number | undefined; groupId: number | undefined}
>('/api/group/buy/sun-code', {ignoreMerchantId: true})
export const postApiTradeMarketGroupGroupOrderSearch = post<
  GroupOrderInfo | null,
  {orderLineId: number; groupId: number; includePerson: boolean}
>('/api/trade/market/group/group-order/search')
export const postApiTradeMarketGroupGroupDetailSearch = post<BuyingGroup | null, {id: number; includePerson: boolean}>(
  '/api/trade/market/group/group-detail/search',
)

/** `value` is true once nobody can join the group any more, because it is full or has ended. */
export const postApiTradeMarketGroupGroupIsSucceed = post<{value?: boolean} | null, {id: number}>(
  '/api/trade/market/group/group/is-succeed',
)

/** The groups that strangers can join. */
export const postApiTradeMarketGroupProcessingGroupSearch = post<
  BuyingGroup[] | null,
  {promotionId?: number; shopSkuId?: number}
>('/api/trade/market/group/processing-group/search')
