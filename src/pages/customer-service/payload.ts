/*
 * Builds the data that the customer service gets about the user, the position and, if there is
 * one, the order.
 */
import type {CustomerServicePayload} from '@/api/basic/customer-service'
import type {CommonData, PositionInfo} from '@/services/common-data/types'
import {getChannelType} from '@/utils/channel'

/** "小满" → "小*满". At least one asterisk is always added. */
function maskForCustomerService(name?: unknown) {
  if (typeof name !== 'string' || !name) return ''
  // The last character is added only if it isn't also the first: "abc" → "a*c", but "满" → "满*".
  return name[0] + '*'.repeat(Math.max(1, name.length - 2)) + (name.length > 1 ? name.at(-1) : '')
}

export function getPayload(
  order: object | undefined,
  user: CommonData['user'],
  memberInfo: CommonData['memberInfo'],
  {latitude, longitude, districts}: PositionInfo,
): CustomerServicePayload {
  // `order` is spread last, so a key such as `userId` in it would replace the user's own value.
  // Even an empty object makes the type 'ORDER'.
  return {
    userId: String(user.id),
    nikeName: maskForCustomerService(user.nickname || user.username),
    lat: latitude,
    lon: longitude,
    district: districts,
    memberCards: memberInfo.memberCards ?? [],
    memberId: memberInfo.id ?? '',
    type: order ? 'ORDER' : 'USER',
    portType: getChannelType(),
    ...order,
  }
}
