import {useContext, useState} from 'react'
import {View} from 'react-native'
import {NavigationContext} from '@react-navigation/native'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {CLIENT_WEB_DOMAIN} from '@/constants/environments'
import {Loading} from '@/kit/loading'
import {Text} from '@/kit/text'
import {WebView} from '@/platform/web-view'
import type {WebViewProps} from '@/platform/web-view'
import {useEnv} from '@/services/environment'
import type {Env} from '@/services/environment'
import {t} from '@/services/intl'
import {targetOfSiteLink} from '@/services/links/web-links'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'

const styles = createStyle({
  failed: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: '$colorBackground'},
  loading: {position: 'absolute', top: '50%', left: 0, right: 0, alignItems: 'center'},
  site: {
    paddingVertical: 4,
    paddingHorizontal: '$pageMargin',
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: '$colorTextSecondary',
  },
})

/** What a page posts to its own window reaches the app. */
const BRIDGE = 'window.postMessage = function (text) { window.ReactNativeWebView.postMessage(text) };'

/** An empty text for the mall's own. */
function foreignSiteOf(url: string, env: Env) {
  const {uri} = targetOfSiteLink(url, env) ?? {}
  const site = uri ? new URL(uri).hostname : ''
  return site.endsWith(`.${CLIENT_WEB_DOMAIN}`) ? '' : site
}

interface Props extends Omit<WebViewProps, 'renderError' | 'onShouldStartLoadWithRequest'> {
  /** Shows when a page is on its way. */
  showLoading?: boolean
  /** Says whose site it is, unless it is the mall's: for addresses that a link or a text may have brought. */
  namesSite?: boolean
}

/**
 * Shows another site, which can send the app messages, and lead into it with links such as
 * "navigateto://items/301/30101". Nothing but web addresses loads.
 */
export function AppWebView({showLoading, namesSite, ...props}: Props) {
  const {source, injectedJavaScript = ''} = props
  const env = useEnv()
  const screen = useContext(NavigationContext)
  const [site, setSite] = useState(() => foreignSiteOf(source.uri, env))
  const [attempt, setAttempt] = useState(0)
  const [isLoading, setLoading] = useState(false)

  // An iPhone also asks for what a page shows in frames of its own.
  const mayLoad = (url: string) =>
    /^about:(blank|srcdoc)$/i.test(url) || (/^https?:/i.test(url) && !!targetOfSiteLink(url, env))

  function follow({url = ''}) {
    if (!/^navigateto:/i.test(url)) return mayLoad(url)
    if (screen?.isFocused() === false) return false // it would cover what the person has gone on to
    const path = targetOfSiteLink(url, env)?.path
    if (path) NavigationService.navigate({path})
    return false
  }

  // Neither Android nor a browser asks the filter about the first address.
  if (!mayLoad(source.uri)) return <NoData kind="broken" text={t('common.busy.content')} hasLink />
  return (
    <>
      {namesSite && !!site && <Text style={styles.site}>{t('common.web.site', {site})}</Text>}
      <WebView
        key={attempt}
        {...props}
        renderError={() => <LoadFailed style={styles.failed} onRetry={() => setAttempt(attempt + 1)} />}
        injectedJavaScript={BRIDGE + injectedJavaScript}
        onNavigationStateChange={(state) => {
          setLoading(state.loading)
          // Until a page of the mall's has come, the one before it still shows.
          setSite((now) => foreignSiteOf(state.url, env) || (state.loading ? now : ''))
          props.onNavigationStateChange?.(state)
        }}
        onShouldStartLoadWithRequest={follow}
      />
      {showLoading && isLoading && (
        <View style={styles.loading} pointerEvents="none">
          <Loading />
        </View>
      )}
    </>
  )
}
