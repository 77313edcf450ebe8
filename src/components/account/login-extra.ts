/*
 * Builds the extra data that some social sign-ins send: the channel, and the position as JSON
 * text.
 */
import type {LoginExtra} from '@/api/user/third-party'
import {getCommonData} from '@/services/common-data'
import {getChannelType} from '@/utils/channel'

export function getLoginExtra(): LoginExtra {
  // Without the defaults, `JSON.stringify` would leave out a coordinate that is undefined.
  const {latitude = '', longitude = ''} = getCommonData().changedPosition
  return {channelType: getChannelType(), location: JSON.stringify({latitude, longitude})}
}
