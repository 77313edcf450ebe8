import {postApiGroupParam, postApiTradeMarketGroupGroupOrderSearch} from '@/api/trade/group-buying'

export interface GroupParams {
  orderLineId?: number
  groupId?: number | null
  /** From a code in a picture, in place of both. */
  scene?: string
}

/** A group, with the ids that name it. */
export async function findGroup({orderLineId, groupId, scene}: GroupParams) {
  const ids = orderLineId && groupId ? {orderLineId, groupId} : scene ? await postApiGroupParam({code: scene}) : null
  if (!ids?.orderLineId || !ids.groupId) return null
  const named = {orderLineId: ids.orderLineId, groupId: ids.groupId}
  const group = await postApiTradeMarketGroupGroupOrderSearch({...named, includePerson: true})
  return group && {...group, ...named}
}

export type Group = NonNullable<Awaited<ReturnType<typeof findGroup>>>

/** Names what it buys, for the item's page. */
export const itemOf = ({shopSkuTO}: Group) => ({shopId: shopSkuTO?.shopId, shopItemId: shopSkuTO?.shopItemId})
