import {useContext, useEffect, useState} from 'react'
import {NavigationContext} from '@react-navigation/native'
import {isUnanswered} from '@/api/request'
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
import {t} from '@/services/intl'
import {markUserUnknown, isUserKnown, reloadUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OpenGateway: {token?: string}
  }
}

interface Link {
  token?: string | undefined
  /** The id of the account that the person has agreed to leave for this link. */
  leaves?: number | undefined
}

/** Why the page waits for the person: to ask `user` whether to switch accounts, or to show a `problem`. */
interface Halt {
  link: Link
  user?: Partial<CurrentUser>
  problem?: MessageId
}

const byToken = ({token}: Link) => token

/**
 * Signs in a guest who comes from a partner's website. Until the app closes, orders are reported as the partner's.
 * Anybody can send such a link for an account of their own, and could later read what a person enters there. So a
 * person who is signed in already is asked first.
 */
export default function OpenGateway() {
  const screen = useContext(NavigationContext)
  const {token} = useRouteParams<'OpenGateway'>()
  const [halt, setHalt] = useState<Halt | undefined>(token ? undefined : {link: {}, problem: 'user.gateway.failed'})

  const [enter, , isStillShown] = useSendLast(byToken, async (link: Link) => {
    setHalt(undefined)
    if (!(await isUserKnown())) return setHalt({link, problem: 'user.gateway.unknownUser'})
    const {user} = getCommonData()
    if (user.id && user.id !== link.leaves) return setHalt({link, user})
    let isAccepted = false
    try {
      // With `preventToLogin`, a refused token leads to a message here. The login page would only lead back to this
      // one.
      await postApiUserWebThirdPartAppVemkVorlinLogin({token: link.token, appName: 'uc'}, {preventToLogin: true})
      isAccepted = true
      await reloadUser()
      if (await isStillShown()) NavigationService.push('Home')
    } catch (error) {
      if (user.id && (isAccepted || isUnanswered(error))) await markUserUnknown()
      setHalt({link, problem: 'user.gateway.failed'})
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
      {halt?.user && (
        <Modal
          key={halt.link.token} // With a new key, a press meant for the last link's question can't answer this one.
          alert
          visible
          title={t('user.gateway.switch.title')}
          remark={t('user.gateway.switch.text', {account: accountNameOf(halt.user)})}
          actions={[
            {text: t('user.gateway.switch.no'), cancel: true, onPress: NavigationService.goBack},
            {
              text: t('user.gateway.switch.yes'),
              confirm: true,
              onPress: () => enter({...halt.link, leaves: halt.user?.id}),
            },
          ]}
        />
      )}
    </PageContainer>
  )
}

const styles = createStyle({busy: {flex: 1}})
