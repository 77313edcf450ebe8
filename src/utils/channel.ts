import {CHANNEL_TYPE, DEVICE_TYPE} from '@/constants/channel'
import {system} from '@/platform/system'

/** What logins say of where they come from. */
export const getChannelType = () => CHANNEL_TYPE.app

export const getClientType = () => (system.isIOS ? DEVICE_TYPE.ios : DEVICE_TYPE.android)
