/*
 * Passes login, sharing and mini programs to `openOtherApp`, and offers fixed lists of channels,
 * or empty ones if `hasOtherApps` denies. Login and share return the answer's `outcome`; a visit
 * to a mini program waits for the answer but drops it.
 */
import {hasOtherApps, openOtherApp} from '../other-apps'
import type {Authorisations, Social, SocialChannel} from './types'

export const social: Social = {
  getLoginChannels: async () => (hasOtherApps() ? ['qq', 'wechat', 'alipay', 'sina'] : []),
  async login<Channel extends SocialChannel>(channel: Channel) {
    return (await openOtherApp<Authorisations[Channel]>('social', {channel})).outcome
  },
  getShareChannels: async () =>
    hasOtherApps() ? [{channel: 'wechat', subChannel: ['wechat_circle']}, {channel: 'sina'}] : [],
  share: async (content) => (await openOtherApp<{success: boolean}>('share', content)).outcome,
  visitMiniProgram: async (page) => void (await openOtherApp('mallInWechat', page)),
}
