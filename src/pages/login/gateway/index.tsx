import {useContext, useEffect, useState} from 'react'
import {NavigationContext} from '@react-navigation/native'
import type {CurrentUser} from '@/api/user/account'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendLast} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {Modal} from '@/kit/modal'
import type {MessageId} from '@/locales/zh-cn'
import {getCommonData, refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {isUserKnown} from '@/services/login'
import {accountNameOf} from '@/services/login/account-name'
import {askWhoseAccount, logInByLink} from '@/services/login/by-link'
import {NavigationService} from '@/services/navigation'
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

/**
 * Signs in a person who comes from a partner's website. Until the app closes, orders are reported as the partner's. The
 * page asks first, because the link may come from a stranger, and says afterwards whose account it is.
 */
export default function OpenGateway() {
  const screen = useContext(NavigationContext)
  const {token} = useRouteParams<'OpenGateway'>()
  const [halt, setHalt] = useState<Halt | undefined>(token ? undefined : {link: {}, problem: 'user.gateway.failed'})

  const [enter, , isStillShown] = useSendLast(byToken, async (link: Link) => {
    setHalt(undefined)
    if (!(await isUserKnown())) return setHalt({link, problem: 'user.gateway.unknownUser'})
    // The last try may have signed the person in, although its answer was lost.
    if (!(await askWhoseAccount())) {
      const {user} = getCommonData()
      const userId = user.id ?? GUEST
      if (link.agreedBy !== userId) return setHalt({link, user})
      if (!(await logInByLink(link.token, userId))) return setHalt({link, problem: 'user.gateway.failed'})
    }
    if (await isStillShown()) NavigationService.push('Home')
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
