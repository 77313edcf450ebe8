import type {Data} from '../records'
import type {BuyingGroup} from '../records/campaigns'

/** How many buyers it needs. */
export function sizeOf({campaigns}: Data, {campaignId}: BuyingGroup) {
  const campaign = campaigns[campaignId]
  return 'groupSize' in campaign ? campaign.groupSize : 0
}

/** It can still be joined. */
export const isOpen = (data: Data, group: BuyingGroup, now: number) =>
  now < group.expiredAt && group.members.length < sizeOf(data, group)
