/*
 * Shows a buying group to the app, either alone or as part of an order. `groupOrder` builds on
 * `groupRecord` and adds the price, the status and the order of each member.
 */
import type {BuyingGroup as GroupRecord, GroupOrderInfo} from '@/api/trade/group-buying'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {BuyingGroup} from '../records/campaigns'
import type {Order} from '../records/trade'
import {groupStatusOf, sizeOf} from '../trade/buying-groups'
import {boughtSku} from './order-line'

/**
 * The first member is the sponsor, so the order of `members` matters.
 */
export const groupRecord = (data: Data, group: BuyingGroup): GroupRecord => ({
  id: group.id,
  groupThreshold: sizeOf(data, group),
  joinGroupNum: group.members.length,
  groupExpiredAt: group.expiredAt,
  groupPersonList: group.members.map(({id, name, avatar}, index) => ({
    id,
    name,
    icon: avatar,
    groupPersonIdentity: index ? 'JOINER' : 'SPONSOR',
  })),
})

export function groupOrder(data: Data, order: Order, group: BuyingGroup, now: number): GroupOrderInfo {
  // An order without a line of this campaign shows its first line.
  const line = order.lines.find(({campaignId}) => campaignId === group.campaignId) ?? order.lines[0]
  const orders = Object.values(data.orders).filter(({groupId}) => groupId === group.id)
  // The list is taken out to rename `id` to `ownerId`. A member without an order in the group gets
  // no `businessId`.
  const {groupPersonList, ...record} = groupRecord(data, group)
  return {
    ...record,
    promotionId: group.campaignId,
    shopSkuTO: boughtSku(data, line.shopSkuId),
    groupStatus: groupStatusOf(data, group, now),
    groupPurchasingPrice: toYuan(line.unitPrice),
    groupPersonList: groupPersonList?.map(({id, ...person}) => ({
      ...person,
      ownerId: id,
      businessId: orders.find(({userId}) => userId === id)?.id,
    })),
  }
}
