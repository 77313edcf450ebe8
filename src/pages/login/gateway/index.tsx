import {useContext, useEffect, useState} from 'react'
import {NavigationContext} from '@react-navigation/native'
import {isUnanswered} from '@/api/request'
import {postApiUserWebLoginLogout as logOut} from '@/api/user/login'
import {postApiUserWebThirdPartAppVemkVorlinLogin} from '@/api/user/third-party'
import type {CurrentUser} from '@/api/user/account'
import {accountNameOf} from '@/components/account/account-name'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendLast} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {Modal} from '@/kit/modal'
import type {MessageId} from '@/locales/zh-cn'
import {getCommonData, refresh} from '@/services/common-data'
import {slots} from '@/services/common-data/slots'
import {t} from '@/services/intl'
import {forgetUser, isUserKnown, reloadUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {createStyle} from '@/utils/style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OpenGateway: {token?: string}
  }
}

interface Link {
  token?: string | undefined
  /** The id of the user who has agreed to sign in by this link, or `GUEST`. */
  agreedBy?: number
}

const GUEST = 0

/** Why the page waits for the person: to ask `user` whether to sign in by the link, or to show a `problem`. */
interface Halt {
  link: Link
  user?: Partial<CurrentUser>
  problem?: MessageId
}

const byToken = ({token}: Link) => token

/** Says who is signed in now. Resolves to false if the person wants to sign out. */
const tellAccount = () =>
  new Promise<boolean>((answer) => {
    const stay = () => answer(true)
    showConfirmDialog(
      t('user.gateway.done.title', {account: accountNameOf(getCommonData().user)}),
      t('user.gateway.done.text'),
      stay,
      {
        okText: t('user.gateway.done.yes'),
        cancelText: t('user.userSetting.signOut'),
        onCancel: () => answer(false),
        onClose: stay,
        ofApp: true,
      },
    )
  })

/**
 * Signs in a person who comes from a partner's website. Until the app closes, orders are reported as the partner's.
 * Anybody can send such a link for an account of their own, and could later read what a person enters there. So the
 * page asks first, and says afterwards whose account it is.
 */
export default function OpenGateway() {
  const screen = useContext(NavigationContext)
  const {token} = useRouteParams<'OpenGateway'>()
  const [halt, setHalt] = useState<Halt | undefined>(token ? undefined : {link: {}, problem: 'user.gateway.failed'})

  const [enter, , isStillShown] = useSendLast(byToken, async (link: Link) => {
    setHalt(undefined)
    if (!(await isUserKnown())) return setHalt({link, problem: 'user.gateway.unknownUser'})
    const {user} = getCommonData()
    if (link.agreedBy !== (user.id ?? GUEST)) return setHalt({link, user})
    let isAccepted = false
    try {
      // With `preventToLogin`, a refused token leads to a message here. The login page would only lead back to this
      // one.
      await postApiUserWebThirdPartAppVemkVorlinLogin({token: link.token, appName: 'uc'}, {preventToLogin: true})
      isAccepted = true
      await reloadUser()
    } catch (error) {
      // The switch of accounts may have failed halfway. Until the backend says who is signed in, no user is shown,
      // because what they enter might be stored in the other account.
      if (user.id && (isAccepted || isUnanswered(error))) await refresh('user', slots.user.initialData)
      return setHalt({link, problem: 'user.gateway.failed'})
    }
    const staysIn = await tellAccount()
    try {
      if (staysIn) return
      await logOut()
      await forgetUser()
    } finally {
      // Whatever page the person has gone on to may belong to the account that they leave.
      if (!staysIn || (await isStillShown())) NavigationService.push('Home')
    }
  })

  useEffect(() => void refresh('referralSource', 'GW'), [])

  useEffect(() => {
    if (!token) return
    // The token is removed from the address. Otherwise anybody could sign in with the browser's history or with the
    // stored page.
    screen?.replaceParams({})
    void enter({token})
  }, [token])

  return (
    <PageContainer title={t('user.gateway.title')}>
      {!halt && <Loading styles={styles.busy} />}
      {halt?.problem && (
        <NoData
          kind="failed"
          text={t(halt.problem)}
          hasLink
          actions={[!!halt.link.token && {text: t('common.loadFailed.retry'), onPress: () => enter(halt.link)}]}
        />
      )}
      {/* With a new key, a press meant for the last link's question can't answer this one. */}
      {halt?.user && (
        <Question key={halt.link.token} user={halt.user} onAgree={(agreedBy) => enter({...halt.link, agreedBy})} />
      )}
    </PageContainer>
  )
}

function Question({user, onAgree}: {user: Partial<CurrentUser>; onAgree: (agreedBy: number) => void}) {
  const kind = user.id ? 'switch' : 'logIn'
  return (
    <Modal
      alert
      visible
      title={t(`user.gateway.${kind}.title`)}
      remark={t(`user.gateway.${kind}.text`, {account: accountNameOf(user)})}
      actions={[
        {text: t(`user.gateway.${kind}.no`), cancel: true, onPress: NavigationService.goBack},
        {text: t(`user.gateway.${kind}.yes`), confirm: true, onPress: () => onAgree(user.id ?? GUEST)},
      ]}
    />
  )
}

const styles = createStyle({busy: {flex: 1}})
