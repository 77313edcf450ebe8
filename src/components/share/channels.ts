import type {IconType} from '@/components/common/icon'
import type {MessageId} from '@/locales/zh-cn'
import type {ShareChannel} from '@/platform/social/types'
import type {ShareMode} from './content'

export interface Channel {
  channel: string
  title: MessageId
  /** The app's name. */
  app: MessageId
  icon: IconType
}

const channels: Channel[] = [
  {
    channel: 'wechat',
    title: 'distribution.shareSheet.wechatFriend',
    app: 'distribution.shareSheet.wechat',
    icon: 'wechat',
  },
  {
    channel: 'wechat_circle',
    title: 'distribution.shareSheet.circle',
    app: 'distribution.shareSheet.wechat',
    icon: 'circle-of-friends',
  },
  {channel: 'sina', title: 'distribution.shareSheet.weibo', app: 'distribution.shareSheet.weibo', icon: 'weibo'},
]

/** What can be offered of the phone's channels. Those within another app take no cards of the mini program. */
export const channelsFor = (mode: ShareMode | 'link', known: ShareChannel[]) =>
  known.flatMap(({channel, subChannel = []}) => {
    const own = channels.find((one) => one.channel === channel)
    const within = mode !== 'imageText' && channels.find((one) => subChannel.includes(one.channel))
    return [own, within].filter((one) => !!one)
  })
