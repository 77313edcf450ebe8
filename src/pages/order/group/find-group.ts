import {withOptionsOfNow} from '@/api/request'
import {postApiGroupParam, postApiTradeMarketGroupGroupOrderSearch} from '@/api/trade/group-buying'

export interface GroupParams {
  orderLineId?: number
  groupId?: number | null
  /** A code from a shared picture. It replaces the two ids. */
  scene?: string
}

export async function findGroup({orderLineId, groupId, scene}: GroupParams) {
  const search = withOptionsOfNow(postApiTradeMarketGroupGroupOrderSearch)
  const ids = orderLineId && groupId ? {orderLineId, groupId} : scene ? await postApiGroupParam({code: scene}) : null
  if (!ids?.orderLineId || !ids.groupId) return null
  const named = {orderLineId: ids.orderLineId, groupId: ids.groupId}
  const group = await search({...named, includePerson: true})
  return group && {...group, ...named}
}

export type Group = NonNullable<Awaited<ReturnType<typeof findGroup>>>

export const itemOf = ({shopSkuTO}: Group) => ({shopId: shopSkuTO?.shopId, shopItemId: shopSkuTO?.shopItemId})
