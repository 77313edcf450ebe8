/*
 * Offers the logins that need no typed number or password: social accounts and the phone's own
 * number. The outer component decides whether they are offered at all, so the inner one, with its
 * effect, is mounted only then. On mounting, the inner one reads the channels and opens the
 * one-click login by itself, unless somebody is signed in. A press needs the consent first. Each
 * way ends in the `signIn` it is given, which guards the sending and finishes the login.
 */
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {RequestError} from '@/api/request'
import {postApiUserWebLoginLoginByLocalNumber} from '@/api/user/login'
import {socialAccounts} from '@/components/account/social-accounts'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {useStillShown} from '@/hooks/use-still-shown'
import {Outdated} from '@/kit/outdated'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {getAppVersionName} from '@/platform/app-info'
import {oneClickLogin} from '@/platform/one-click-login'
import {social} from '@/platform/social'
import type {SocialChannel} from '@/platform/social/types'
import {useAppConfig} from '@/services/common-data'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {isSignedIn} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {PHONE_LOGIN_UNSUPPORTED, PHONE_TOKEN_SUCCESS, openOneClickLogin} from '@/services/one-click-login'
import {countUse} from '@/services/usage-counter'
import {getChannelType} from '@/utils/channel'
import {styles} from './style'

interface Props {
  /**
   * Nothing here shows a message when this returns false, so reminding the person is left to the
   * function passed in.
   */
  hasAgreed: () => boolean
  signIn: (send: () => Promise<boolean>) => void
  isBusy: boolean
}

/**
 * The one-click login with the phone's own number, and the login with social accounts. Both are missing in the one app
 * version that the operator names.
 */
export function OtherLogins(props: Props) {
  const {appVersion} = useAppConfig()
  // With 1.0.0 installed, both an empty `appVersion` and "1.0.0" hide these logins, while "1.0.1"
  // shows them.
  return !!appVersion && appVersion !== getAppVersionName() && <Ways {...props} />
}

/**
 * The platform may name channels that have no entry in `socialAccounts`, and drawing them would
 * fail. `Object.hasOwn` also keeps out inherited names such as `toString`.
 */
const isKnown = (channel: string): channel is SocialChannel => Object.hasOwn(socialAccounts, channel)

function Ways({hasAgreed, signIn, isBusy}: Props) {
  const {url, privacyId, registrationId} = useEnv()
  const isStillShown = useStillShown()
  // Undefined until the channels have been read. Nothing is drawn before that.
  const [channels, setChannels] = useState<SocialChannel[]>()

  const enterWith = (channel: SocialChannel) =>
    signIn(async () => {
      try {
        await socialAccounts[channel].signIn()
        return true
      } catch (error) {
        // With this code the backend asks for a mobile number, which is entered on another page.
        // Whoever has left the login in the meantime isn't sent there.
        const needsMobile = error instanceof RequestError && error.code === 'uc.account.need.bind.mobile'
        if (needsMobile && (await isStillShown())) NavigationService.navigate('BindAccount')
        // Thrown on even after the change of page. Returning normally would make `signIn` finish a
        // login that hasn't happened.
        throw error
      }
    })

  // `isAsked` is true after a press, and false when the page opens the login by itself. Only the
  // first may complain that the phone doesn't support it, and only the second is counted as a use.
  const openOneClick = (isAsked: boolean) => {
    const articleOf = (id: number) => `${url}/article/${id}?hiddenHeader=true`
    openOneClickLogin(articleOf(privacyId), articleOf(registrationId), ({code, content: token}) => {
      // A success code without a token is of no use to the backend, so nothing is sent then.
      if (code === PHONE_TOKEN_SUCCESS && token) {
        if (!isAsked) void countUse('mobile')
        signIn(async () => {
          await postApiUserWebLoginLoginByLocalNumber({token, extra: {channelType: getChannelType()}})
          return true
        })
      } else if (isAsked && code === PHONE_LOGIN_UNSUPPORTED) {
        Toast.fail(t('user.login.oneClickFailed'))
      }
    }).catch(console.error)
  }

  useEffect(() => {
    // An effect must not return a promise, so the asynchronous part has a function of its own. If
    // the channels can't be read, the block stays away and the one-click login doesn't open.
    async function begin() {
      const found = await social.getLoginChannels()
      setChannels(found.filter(isKnown))
      // A person who is signed in already is about to leave this page.
      if (!isSignedIn() && (await isStillShown())) openOneClick(false)
    }
    begin().catch(console.error)
  }, [])

  const hasOneClick = oneClickLogin.isInstalled()
  // One of the two ways is enough for the block. Without both, the heading would stand over an
  // empty row.
  if (!channels || !(channels.length || hasOneClick)) return null
  return (
    <Outdated isOutdated={isBusy} style={styles.block}>
      <View style={styles.heading}>
        <View style={styles.line} />
        <Text style={styles.title}>{t('user.login.otherThirdLogin')}</Text>
        <View style={styles.line} />
      </View>
      <View style={styles.ways}>
        {channels.map((channel) => (
          <Touchable
            key={channel}
            aria-label={t(socialAccounts[channel].name)}
            style={styles.way}
            onPress={() => hasAgreed() && enterWith(channel)}
          >
            <Icon type={socialAccounts[channel].icon} size={44} style={styles.icon} />
            <Text style={styles.name}>{t(socialAccounts[channel].name)}</Text>
          </Touchable>
        ))}
        {hasOneClick && (
          <Touchable
            aria-label={t('user.login.oneClick')}
            style={styles.way}
            onPress={() => hasAgreed() && openOneClick(true)}
          >
            <Icon type="Mobile" size={44} style={styles.icon} />
            <Text style={styles.name}>{t('user.login.thisPhone')}</Text>
          </Touchable>
        )}
      </View>
    </Outdated>
  )
}
