import {CHANNEL_TYPE, DEVICE_TYPE} from '@/constants/channel'
import {system} from '@/platform/system'

/** The channel that is reported with logins and to the customer service. */
export const getChannelType = () => CHANNEL_TYPE.app

export const getClientType = () => (system.isIOS ? DEVICE_TYPE.ios : DEVICE_TYPE.android)
