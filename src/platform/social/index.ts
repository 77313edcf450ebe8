/*
 * Lists the apps for login and sharing on a phone, and hands requests to them through one native
 * module, which a build may lack. Without it the lists shrink to what the phone itself can do, and
 * requests reject with a reason. Login and share wait inside `unlessLeft`, so a person who returns
 * without an answer ends the wait.
 */
import {PlatformError, withReason} from '../error'
import {unlessLeft} from '../links/unless-left'
import {getNativeModule} from '../native-module'
import {loadable} from '../own-endpoints'
import {system} from '../system'
import {hasAppleLogin, loginWithApple} from './apple'
import type {Authorisations, MiniProgramPage, ShareChannel, ShareContent, Social, SocialChannel} from './types'

interface ChannelInfo extends ShareChannel {
  isChannelAppInstall: boolean
  isChannelSupport: boolean
  isSupportLogin: boolean
  /** Only iPhones report this. */
  isSupportShare?: boolean
}

interface SocialShareModule extends Pick<Social, 'login'> {
  getChannelInfo(): Promise<ChannelInfo[]>
  share(
    content: ShareContent | (MiniProgramPage & {channel: 'wechat'; shareType: 'gotoMiniProgram'}),
  ): Promise<{success?: boolean}>
}

const native = getNativeModule<SocialShareModule>('SocialShareModule')

const ownLogins: {[Channel in SocialChannel]?: () => Promise<Authorisations[Channel]>} = system.isIOS
  ? {apple: loginWithApple}
  : {}

async function login<Channel extends SocialChannel>(channel: Channel) {
  const ownLogin = ownLogins[channel]
  // A login of the phone's own comes first and needs no native module, so Apple's works even in a
  // build without it.
  if (ownLogin) return ownLogin()
  if (!native?.login) throw new PlatformError('unavailable', `This build can't ask ${channel}`)
  return unlessLeft(native.login(channel))
}

async function share({shrinkImage, ...content}: ShareContent) {
  if (!native?.share) throw new PlatformError('failed', "This build can't share")
  try {
    return await unlessLeft(
      native.share({
        ...content,
        image: loadable(content.image),
        ...(shrinkImage && {shrinkImage: loadable(shrinkImage)}),
      }),
    )
  } catch (error) {
    // The "cancelled" from `unlessLeft` arrives here too. It must pass unchanged, or a closed app
    // would be reported as "failed".
    if (error instanceof PlatformError) throw error
    const message = error instanceof Error ? error.message : ''
    // Only the end of the message counts: "wechat app not install" gives "unavailable" on Android,
    // but "failed" on an iPhone.
    const isMissing = system.isAndroid && message.endsWith('app not install')
    throw new PlatformError(isMissing ? 'unavailable' : 'failed', message, {cause: error})
  }
}

export const social: Social = {
  async getLoginChannels() {
    const known = (await native?.getChannelInfo?.()) ?? []
    const channels = known
      .filter((info) => info.isChannelAppInstall && info.isChannelSupport && info.isSupportLogin)
      .map(({channel}) => channel)
    if (!system.isIOS) return channels
    // The module may list Apple as well. Its entry is dropped first, so "apple" appears at most
    // once, at the end, and only if the phone offers that login.
    return [...channels.filter((channel) => channel !== 'apple'), ...((await hasAppleLogin()) ? ['apple'] : [])]
  },
  login: (channel) => withReason(login(channel)),
  async getShareChannels() {
    const known = (await native?.getChannelInfo?.()) ?? []
    // On an iPhone `isSupportShare` decides alone, so an app can be offered there even if it is
    // reported as not installed.
    return known.filter((info) => (system.isIOS ? info.isSupportShare : info.isChannelAppInstall))
  },
  share,
  async visitMiniProgram(page) {
    if (!native?.share) throw new PlatformError('unavailable', "This build can't open WeChat")
    // The native module may answer only when the person has left the mini program, or never.
    native.share({channel: 'wechat', shareType: 'gotoMiniProgram', ...page}).catch(console.error)
  },
}
