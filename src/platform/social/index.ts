import {PlatformError, withReason} from '../error'
import {links} from '../links'
import {getNativeModule} from '../native-module'
import {system} from '../system'
import {hasAppleLogin, loginWithApple} from './apple'
import type {Authorisations, Social, SocialChannel} from './types'

interface ChannelInfo {
  channel: string
  isChannelAppInstall: boolean
  isChannelSupport: boolean
  isSupportLogin: boolean
}

const native = getNativeModule<Pick<Social, 'login'> & {getChannelInfo(): Promise<ChannelInfo[]>}>('SocialShareModule')

const ownLogins: {[Channel in SocialChannel]?: () => Promise<Authorisations[Channel]>} = system.isIOS
  ? {apple: loginWithApple}
  : {}

/** The answer of an app that the person has allowed something comes as they return. */
const ANSWER_MS = 3000

/** Some apps tell nobody that the person has simply left them. */
const unlessLeft = <Answer>(answer: Promise<Answer>) =>
  new Promise<Answer>((resolve, reject) => {
    const stop = links.onReturn(() => setTimeout(reject, ANSWER_MS, new PlatformError('cancelled')))
    answer.then(resolve, reject).finally(stop)
  })

async function login<Channel extends SocialChannel>(channel: Channel) {
  const ownLogin = ownLogins[channel]
  if (ownLogin) return ownLogin()
  if (!native?.login) throw new PlatformError('unavailable', `This build can't ask ${channel}`)
  return unlessLeft(native.login(channel))
}

export const social: Social = {
  async getLoginChannels() {
    const known = (await native?.getChannelInfo?.()) ?? []
    const channels = known
      .filter((info) => info.isChannelAppInstall && info.isChannelSupport && info.isSupportLogin)
      .map(({channel}) => channel)
    if (!system.isIOS) return channels
    return [...channels.filter((channel) => channel !== 'apple'), ...((await hasAppleLogin()) ? ['apple'] : [])]
  },
  login: (channel) => withReason(login(channel)),
}
