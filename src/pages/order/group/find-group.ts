import {withOptionsOfNow} from '@/api/request'
import {postApiGroupParam, postApiTradeMarketGroupGroupOrderSearch} from '@/api/trade/group-buying'
import type {GroupOrderInfo} from '@/api/trade/group-buying'
import {GROUP_PURCHASING_STATUS} from '@/constants/order'
import type {useAnswer} from '@/hooks/use-answer'
import {backendNow} from '@/utils/clock'

export interface GroupParams {
  orderLineId?: number
  groupId?: number | null
  /** A code from a shared picture. It replaces the two ids. */
  scene?: string
}

const {ongoing, expired} = GROUP_PURCHASING_STATUS

/** A friend who pays in the last moment is in the group some seconds later. */
const LAST_PAYMENT_MS = 10_000

/** Some backends call a group ongoing for a while after its time is over. */
function statusOf(group: GroupOrderInfo, askedAt: number) {
  const {groupStatus, groupExpiredAt, groupThreshold, joinGroupNum, isExpiredAutomaticGroupPurchased} = group
  const isTimeOver = !!groupExpiredAt && askedAt >= groupExpiredAt + LAST_PAYMENT_MS
  const lacksBuyers = !isExpiredAutomaticGroupPurchased && (joinGroupNum ?? 0) < (groupThreshold ?? 0)
  return groupStatus === ongoing && isTimeOver && lacksBuyers ? expired : groupStatus
}

export async function findGroup({orderLineId, groupId, scene}: GroupParams) {
  const search = withOptionsOfNow(postApiTradeMarketGroupGroupOrderSearch)
  const ids = orderLineId && groupId ? {orderLineId, groupId} : scene ? await postApiGroupParam({code: scene}) : null
  if (!ids?.orderLineId || !ids.groupId) return null
  const named = {orderLineId: ids.orderLineId, groupId: ids.groupId}
  const sentAt = Date.now()
  const group = await search({...named, includePerson: true})
  // If the phone's clock has been changed, `backendNow` is right again only after an answer.
  const askedAt = backendNow() - (Date.now() - sentAt)
  return group && {...group, ...named, groupStatus: statusOf(group, askedAt)}
}

export type Group = NonNullable<Awaited<ReturnType<typeof findGroup>>>
export type Answer = ReturnType<typeof useAnswer<Group | null, GroupParams>>
