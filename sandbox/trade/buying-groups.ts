/*
 * Puts orders into buying groups and tells how a group stands. The status isn't stored but follows
 * from the number of members, the campaign's size and the time, so adding a member can change it
 * at once. `joinGroup` therefore asks again after adding one.
 */
import {GROUP_PURCHASING_STATUS} from '@/constants/order'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {BuyingGroup} from '../records/campaigns'
import type {Order} from '../records/trade'
import type {User} from '../records/users'
import {HOUR} from '../time'

export function sizeOf({campaigns}: Data, {campaignId}: BuyingGroup) {
  const campaign = campaigns[campaignId]
  return 'groupSize' in campaign ? campaign.groupSize : 0
}

export function groupStatusOf(data: Data, group: BuyingGroup, now: number) {
  const {success, ongoing, expired} = GROUP_PURCHASING_STATUS
  // This comes before the time, so a full group remains a success after it expires.
  if (group.members.length >= sizeOf(data, group)) return success
  return now < group.expiredAt ? ongoing : expired
}

export const isOpen = (data: Data, group: BuyingGroup, now: number) =>
  groupStatusOf(data, group, now) === GROUP_PURCHASING_STATUS.ongoing

export function joinGroup(data: Data, {profile}: User, order: Order, now: number) {
  const campaign = order.lines
    .map(({campaignId = 0}) => data.campaigns[campaignId])
    .find((one) => one?.playType === 'GROUP_PURCHASING')
  if (!campaign) return
  const {id, nickname = '', avatar = ''} = profile
  const member = {id: id ?? 0, name: nickname, avatar}
  const joined = order.groupId ? data.groups[order.groupId] : undefined
  // An order whose group is full, expired or unknown starts a group of its own instead.
  if (joined && isOpen(data, joined, now)) {
    joined.members.push(member)
    // Only the member who takes the last place sets this, such as the third in a group of three.
    if (!isOpen(data, joined, now)) joined.filledAt = now
  } else {
    const group: BuyingGroup = {id: order.id, campaignId: campaign.id, expiredAt: now + 24 * HOUR, members: [member]}
    data.groups[group.id] = group
    // The order now points to the new group, even if it asked for another.
    order.groupId = group.id
  }
}

export function completeGroup(data: Data, {groupId = 0}: Order) {
  const group = data.groups[groupId]
  if (!group) return
  while (group.members.length < sizeOf(data, group)) {
    // The id grows with the group, so added members differ: after one member come 871 and 872.
    const id = 870 + group.members.length
    group.members.push({id, name: '晴川', avatar: picture.avatar(id)})
  }
}
