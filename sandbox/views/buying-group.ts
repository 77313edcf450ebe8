import type {BuyingGroup as GroupRecord} from '@/api/trade/group-buying'
import type {Data} from '../records'
import type {BuyingGroup} from '../records/campaigns'
import {sizeOf} from '../trade/buying-groups'

export const groupRecord = (data: Data, group: BuyingGroup): GroupRecord => ({
  id: group.id,
  promotionId: group.campaignId,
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
