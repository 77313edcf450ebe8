import type {postApiGroupParam, postApiTradeMarketGroupGroupOrderSearch} from '@/api/trade/group-buying'
import {picture} from '../pictures'
import {byId, fail, type Call, type CallOf, type Service} from '../service'
import {isOpen} from '../trade/buying-groups'
import {wake} from '../trade/orders'
import {groupOrder, groupRecord} from '../views/buying-group'

const findOpenGroups = ({data, body, now}: Call<{promotionId: number}>) =>
  Object.values(data.groups)
    .filter((group) => group.campaignId === Number(body.promotionId) && isOpen(data, group, now))
    .map((group) => groupRecord(data, group))

/** Invited friends can see the order too. Their invitation names it by the id of its line. */
function findGroupOrder({data, body, now}: CallOf<typeof postApiTradeMarketGroupGroupOrderSearch>) {
  const {orderLineId, groupId} = body
  const order = Object.values(data.orders).find(({lines}) => lines.some(({id}) => id === Number(orderLineId)))
  if (!order || order.groupId !== Number(groupId)) fail('group.unknown', '没有找到这个拼团')
  return groupOrder(data, order, byId(data.groups, groupId), now)
}

/** The invitation also lets the resting order go on, so that the group fills up. */
function drawInvitation({data, query, origin, user, now}: Call<unknown>) {
  const {orderLineId, groupId} = query
  for (const order of Object.values(data.orders)) {
    if (order.userId === user.profile.id && order.groupId === Number(groupId)) wake(order, now)
  }
  return {sunCodeUrl: picture.qrCode(`${origin}/buyer/group/detail/0?scene=${orderLineId}-${groupId}`)}
}

function readInvitation({body}: CallOf<typeof postApiGroupParam>) {
  const [orderLineId, groupId] = body.code.split('-').map(Number)
  return orderLineId && groupId ? {orderLineId, groupId} : fail('share.code.invalid', '分享码已失效')
}

export const groupBuying: Service = {
  'POST /api/trade/market/group/processing-group/search': findOpenGroups,
  'POST /api/trade/market/group/group-detail/search': ({data, body}) => groupRecord(data, byId(data.groups, body.id)),
  'POST /api/trade/market/group/group-order/search': findGroupOrder,
  /** An expired group counts as full too, since nobody can join it. */
  'POST /api/trade/market/group/group/is-succeed': ({data, body, now}) => ({
    value: !isOpen(data, byId(data.groups, body.id), now),
  }),
  'GET /api/group/buy/sun-code': drawInvitation,
  'POST /api/group/buy/param': readInvitation,
}
