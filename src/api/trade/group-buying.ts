import {get, post} from '../endpoint'
import type {BoughtSku} from './order'

/** Some who buy together, and pay less once there are enough of them. */
export interface BuyingGroup {
  id: number
  /** The campaign. */
  promotionId?: number
  /** How many it needs, and has. */
  groupThreshold: number
  joinGroupNum: number
  /** In milliseconds. */
  groupExpiredAt: number
  groupPersonList?: GroupMember[] | null
}

interface GroupMember {
  id: number
  groupPersonIdentity: 'SPONSOR' | 'JOINER'
  name?: string | null
  icon?: string | null
}

/** A group, as one of its order lines sees it. */
export interface GroupOrderInfo {
  shopSkuTO?: BoughtSku | null
  groupPersonList?: GroupPerson[] | null
  /** A `GROUP_PURCHASING_STATUS`. */
  groupStatus?: string | null
  groupExpiredAt?: number | null
  /** How many it needs, and has. */
  groupThreshold?: number | null
  joinGroupNum?: number | null
  groupPurchasingPrice?: number | null
  /** The campaign. */
  promotionId?: number | null
  /** One that runs out of time is completed by the shop. */
  isExpiredAutomaticGroupPurchased?: boolean | null
}

export interface GroupPerson {
  /** The user's. */
  ownerId?: number | string | null
  /** "SPONSOR" has opened the group. */
  groupPersonIdentity?: string | null
  icon?: string | null
  /** The order with which they joined. */
  businessId?: number | null
}

/** What the code in a picture stands for. */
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

/** `value` is true once a group is full. */
export const postApiTradeMarketGroupGroupIsSucceed = post<{value?: boolean} | null, {id: number}>(
  '/api/trade/market/group/group/is-succeed',
)

/** The groups that strangers can join. */
export const postApiTradeMarketGroupProcessingGroupSearch = post<
  BuyingGroup[] | null,
  {promotionId?: number; shopSkuId?: number}
>('/api/trade/market/group/processing-group/search')
