import {get, post} from '../endpoint'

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

export interface GroupMember {
  id: number
  groupPersonIdentity: 'SPONSOR' | 'JOINER'
  name?: string | null
  icon?: string | null
}

export const postApiGroupParam = post('/api/group/buy/param', {ignoreMerchantId: true})
export const postApiGroupSunCode = get('/api/group/buy/sun-code', {ignoreMerchantId: true})
export const postApiTradeMarketGroupGroupOrderSearch = post('/api/trade/market/group/group-order/search')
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
export const postApiTradeMarketGroupGroupPersonDetailSearch = post('/api/trade/market/group/group-person-detail/search')
