import {byId, type Call, type Service} from '../service'
import {isOpen} from '../trade/buying-groups'
import {groupRecord} from '../views/buying-group'

const findOpenGroups = ({data, body, now}: Call<{promotionId: number}>) =>
  Object.values(data.groups)
    .filter((group) => group.campaignId === Number(body.promotionId) && isOpen(data, group, now))
    .map((group) => groupRecord(data, group))

export const groupBuying: Service = {
  'POST /api/trade/market/group/processing-group/search': findOpenGroups,
  'POST /api/trade/market/group/group-detail/search': ({data, body}) => groupRecord(data, byId(data.groups, body.id)),
  /** One that is too late can't be joined either. */
  'POST /api/trade/market/group/group/is-succeed': ({data, body, now}) => ({
    value: !isOpen(data, byId(data.groups, body.id), now),
  }),
}
