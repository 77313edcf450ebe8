import type {CustomerServicePayload} from '@/api/basic/customer-service'
import type {CommonData, PositionInfo} from '@/services/common-data/types'
import type {RouteParams} from '@/services/navigation/types'
import {getChannelType} from '@/utils/channel'
import {readJson} from '@/utils/json'

/** "小满" → "小*满": something is always hidden. */
function maskName(name?: unknown) {
  if (typeof name !== 'string' || !name) return ''
  return name[0] + '*'.repeat(Math.max(1, name.length - 2)) + (name.length > 1 ? name.at(-1) : '')
}

const listOf = (json?: string) => readJson<unknown[]>(json, [])
const timeOf = (time?: number | string) => Number(time) || ''

type Params = Partial<RouteParams['CustomerService']>

/** What the service is told about the person and, if they come from one, the order or the item. */
export function getPayload(
  params: Params,
  user: CommonData['user'],
  memberInfo: CommonData['memberInfo'],
  {latitude, longitude, districts}: PositionInfo,
): CustomerServicePayload {
  const payload = {
    userId: String(user.id),
    nikeName: maskName(user.nickname || user.username),
    lat: latitude,
    lon: longitude,
    district: districts,
    memberCards: memberInfo.memberCards ?? [],
    memberId: memberInfo.id ?? '',
    type: 'USER',
    portType: getChannelType(),
  }
  const {type} = params
  if (!type) return payload
  if (type !== 'ORDER') return {...payload, ...params, type}
  const {itemCodes, itemNames, payProductCode, activityList, createTime, payTime} = params
  return {
    ...payload,
    ...params,
    type,
    itemCodes: listOf(itemCodes),
    itemNames: listOf(itemNames),
    payProductCode: listOf(payProductCode),
    activityList: listOf(activityList),
    createTime: timeOf(createTime),
    payTime: timeOf(payTime),
  }
}
