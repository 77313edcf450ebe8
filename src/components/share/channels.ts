import type {IconType} from '@/components/common/icon'
import type {MessageId} from '@/locales/zh-cn'
import type {ShareChannel} from '@/platform/social/types'
import type {ShareMode} from './content'

export interface Channel {
  channel: string
  title: MessageId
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

/** "pictures" means several pictures at once. */
export type Shared = ShareMode | 'link' | 'pictures'

/**
 * Leaves out the channels that can't take what is shared. A channel within another app, such as WeChat's moments, takes
 * no cards of the mini program, and Weibo takes only one picture.
 */
export function channelsFor(shared: Shared, known: ShareChannel[]) {
  const fitting = shared === 'pictures' ? channels.filter(({channel}) => channel !== 'sina') : channels
  return known.flatMap(({channel, subChannel = []}) => {
    const own = fitting.find((one) => one.channel === channel)
    const within = shared !== 'imageText' && fitting.find((one) => subChannel.includes(one.channel))
    return [own, within].filter((one) => !!one)
  })
}
