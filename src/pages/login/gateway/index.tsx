import {useContext, useEffect, useRef, useState} from 'react'
import {NavigationContext} from '@react-navigation/native'
import {postApiUserWebThirdPartAppVemkVorlinLogin} from '@/api/user/third-party'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {useRouteParams} from '@/hooks/use-route-params'
import {useStillShown} from '@/hooks/use-still-shown'
import {Loading} from '@/kit/loading'
import {refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {reloadUser} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OpenGateway: {token?: string}
  }
}

/** Signs in whom a partner sends here, and counts the rest of this run as the partner's. */
export default function OpenGateway() {
  const screen = useContext(NavigationContext)
  const {token} = useRouteParams<'OpenGateway'>()
  const isStillShown = useStillShown()
  const given = useRef<{token?: string}>(undefined)
  const [hasFailed, setFailed] = useState(false)

  async function enter() {
    setFailed(false)
    try {
      // A refused token says so. The login page would only lead back here.
      await postApiUserWebThirdPartAppVemkVorlinLogin({...given.current, appName: 'uc'}, {preventToLogin: true})
      await reloadUser()
      if (await isStillShown()) NavigationService.push('Home')
    } catch {
      setFailed(true)
    }
  }

  useEffect(() => void refresh('referralSource', 'GW'), [])

  useEffect(() => {
    if (given.current && !token) return
    given.current = {token}
    // Whoever finds it in the browser's history, or where the app keeps a page to return to, could sign in with it.
    screen?.replaceParams({})
    void enter()
  }, [token])

  return (
    <PageContainer title={t('user.gateway.title')}>
      {hasFailed ? (
        <NoData
          kind="failed"
          text={t('user.gateway.failed')}
          hasLink
          actions={[{text: t('common.loadFailed.retry'), onPress: enter}]}
        />
      ) : (
        <Loading styles={styles.busy} />
      )}
    </PageContainer>
  )
}

const styles = createStyle({busy: {flex: 1}})
