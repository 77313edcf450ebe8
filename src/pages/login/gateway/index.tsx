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
import {doubtUser, isUserKnown, reloadUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OpenGateway: {token?: string}
  }
}

interface Link {
  token?: string | undefined
  /** The account that the person has agreed to leave for this link. */
  leaves?: number | undefined
}

/** Why the page waits for the person. */
interface Halt {
  link: Link
  /** Who is signed in, and is asked first. */
  user?: Partial<CurrentUser>
  /** What has kept the link from signing anybody in. */
  problem?: MessageId
}

const byToken = ({token}: Link) => token

/**
 * Signs in a guest whom a partner sends here, and counts the rest of this run as the partner's. Anybody can send such a
 * link, and would read later what is entered in their account: so whoever is signed in is asked first.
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
      // A refused token says so. The login page would only lead back here.
      await postApiUserWebThirdPartAppVemkVorlinLogin({token: link.token, appName: 'uc'}, {preventToLogin: true})
      isAccepted = true
      await reloadUser()
      if (await isStillShown()) NavigationService.push('Home')
    } catch (error) {
      if (user.id && (isAccepted || isUnanswered(error))) await doubtUser()
      setHalt({link, problem: 'user.gateway.failed'})
    }
  })

  useEffect(() => void refresh('referralSource', 'GW'), [])

  useEffect(() => {
    if (!token) return
    // Whoever finds it in the browser's history, or where the app keeps a page to return to, could sign in with it.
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
          key={halt.link.token} // a press for the last link's question must not answer this one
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
