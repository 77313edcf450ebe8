import type {BuyingGroup as GroupRecord} from '@/api/trade/group-buying'
import type {Data} from '../records'
import type {BuyingGroup, SingleCampaign} from '../records/campaigns'
import {byId, type Call, type Service} from '../service'

type GroupCampaign = Extract<SingleCampaign, {playType: 'GROUP_PURCHASING'}>

const sizeOf = ({campaigns}: Data, {campaignId}: BuyingGroup) => (campaigns[campaignId] as GroupCampaign).groupSize

const isOpen = (data: Data, group: BuyingGroup, now: number) =>
  now < group.expiredAt && group.members.length < sizeOf(data, group)

const record = (data: Data, group: BuyingGroup): GroupRecord => ({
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

const findOpenGroups = ({data, body, now}: Call<{promotionId: number}>) =>
  Object.values(data.groups)
    .filter((group) => group.campaignId === Number(body.promotionId) && isOpen(data, group, now))
    .map((group) => record(data, group))

export const groupBuying: Service = {
  'POST /api/trade/market/group/processing-group/search': findOpenGroups,
  'POST /api/trade/market/group/group-detail/search': ({data, body}) => record(data, byId(data.groups, body.id)),
  /** One that is too late can't be joined either. */
  'POST /api/trade/market/group/group/is-succeed': ({data, body, now}) => ({
    value: !isOpen(data, byId(data.groups, body.id), now),
  }),
}
