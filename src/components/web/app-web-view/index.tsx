import {useContext, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {NavigationContext} from '@react-navigation/native'
import {useKeyboardOverlap} from '@/components/common/bottom-bar/use-keyboard-overlap'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {CLIENT_WEB_DOMAIN} from '@/constants/environments'
import {Loading} from '@/kit/loading'
import {Text} from '@/kit/text'
import {links} from '@/platform/links'
import {mayLoadByItself} from '@/platform/own-endpoints'
import {system} from '@/platform/system'
import {WebView} from '@/platform/web-view'
import type {WebViewProps} from '@/platform/web-view'
import {useProcess} from '@/platform/web-view/use-process'
import {useEnv} from '@/services/environment'
import type {Env} from '@/services/environment'
import {t} from '@/services/intl'
import {targetOfSiteLink} from '@/services/links/web-links'
import {NavigationService, useIsScreenShown} from '@/services/navigation'
import {createStyle} from '@/utils/style'
import {InBrowser} from './in-browser'

const styles = createStyle({
  frame: {flex: 1},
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

/** Sends to the app what a page posts to its own window. */
const BRIDGE = 'window.postMessage = function (text) { window.ReactNativeWebView.postMessage(text) };'

/** The host of a foreign site. For the mall's own sites the text is empty. */
export function foreignSiteOf(url: string, env: Env) {
  const {uri} = targetOfSiteLink(url, env) ?? {}
  const site = uri ? new URL(uri).hostname : ''
  return site.endsWith(`.${CLIENT_WEB_DOMAIN}`) ? '' : site
}

export interface AppWebViewProps extends Omit<
  WebViewProps,
  'renderError' | 'onProcessGone' | 'onShouldStartLoadWithRequest'
> {
  showLoading?: boolean
  /**
   * Shows the host above the page, unless the site is the mall's. Use this for addresses that may come from a link or a
   * text.
   */
  namesSite?: boolean
  /**
   * The backend or a setting names this site for a service, such as a consultation. Only the mall's sites and these stay
   * in the app, with the sites to which they lead. On an iPhone all sites do.
   */
  isPartner?: boolean
  /** Like `isPartner`, for an address at which somebody pays. It may also be or lead to an endpoint of the backend. */
  isPayment?: boolean
}

/**
 * Shows a web site, which can send messages to the app, and open the app's pages with links such as
 * "navigateto://items/301/30101". Only web addresses load.
 */
export function AppWebView({showLoading, namesSite, isPayment, isPartner = isPayment, ...props}: AppWebViewProps) {
  const {source, injectedJavaScript = ''} = props
  const env = useEnv()
  const screen = useContext(NavigationContext)
  const [visited, setVisited] = useState('') // This stays empty until the first page shows.
  const {isDrawn, hasFailed, restart, remove} = useProcess(!useIsScreenShown())
  const [resumed, setResumed] = useState({source: '', uri: ''})
  const [isLoading, setLoading] = useState(false)
  const shownUri = visited || source.uri
  const site = foreignSiteOf(shownUri, env)
  // Android's web view lets every site film, listen and locate without a question, as soon as the app itself may. In a
  // browser's frame, a site's forms and pictures can reach the backend with the user's login.
  const belongsInBrowser = (url: string) => system.isAndroid && !isPartner && !!foreignSiteOf(url, env)

  // An iPhone also asks this for the frames within a page.
  const mayLoad = (url: string) =>
    /^about:(blank|srcdoc)$/i.test(url) ||
    (/^https?:/i.test(url) && !!targetOfSiteLink(url, env) && (isPayment || mayLoadByItself(url)))

  function follow({url = ''}) {
    if (mayLoad(url) && belongsInBrowser(url)) {
      if (!visited) setVisited(url) // The first page only leads on, so nothing is left to show here.
      else if (screen?.isFocused() !== false) links.open(url).catch(console.error)
      return false
    }
    if (!/^navigateto:/i.test(url)) return mayLoad(url)
    // The new page would cover the one that the person has opened since.
    if (screen?.isFocused() === false) return false
    const path = targetOfSiteLink(url, env)?.path
    if (path) NavigationService.openLink(path)
    return false
  }

  // The next view begins at the last page, because the first address may have been for one visit. A payment begins at its
  // first address again: this names the payment, while the last page may be the answer to a form.
  function removeView() {
    if (!isPayment && /^http/i.test(visited) && mayLoad(visited)) setResumed({source: source.uri, uri: visited})
    // A new view has no way back.
    props.onNavigationStateChange?.({url: shownUri, title: '', loading: true, canGoBack: false})
    remove()
  }

  // On Android and in a browser the filter isn't asked about the first address.
  if (!mayLoad(source.uri)) return <NoData kind="broken" text={t('common.busy.content')} hasLink />
  // Android doesn't ask the filter about forms, and doesn't wait for it for long, so `follow` alone isn't enough.
  if (belongsInBrowser(shownUri)) return <InBrowser uri={shownUri} />
  if (hasFailed) return <LoadFailed onRetry={restart} />
  return (
    <>
      {namesSite && !!site && <Text style={styles.site}>{t('common.web.site', {site})}</Text>}
      {isDrawn && (
        <AboveKeyboard>
          <WebView
            {...props}
            source={resumed.source === source.uri ? {uri: resumed.uri} : source}
            renderError={() => <LoadFailed style={styles.failed} onRetry={restart} />}
            injectedJavaScript={BRIDGE + injectedJavaScript}
            onNavigationStateChange={(state) => {
              setLoading(state.loading)
              // While a page of the mall loads, the page before it is still visible.
              if (!state.loading || foreignSiteOf(state.url, env)) setVisited(state.url)
              props.onNavigationStateChange?.(state)
            }}
            onProcessGone={removeView}
            onShouldStartLoadWithRequest={follow}
          />
        </AboveKeyboard>
      )}
      {showLoading && isLoading && (
        <View style={styles.loading} pointerEvents="none">
          <Loading />
        </View>
      )}
    </>
  )
}

/** On Android, the keyboard covers a page in an older web view. An iPhone's web view makes room by itself. */
function AboveKeyboard({children}: PropsWithChildren) {
  const [frame, overlap] = useKeyboardOverlap()
  return (
    <View ref={frame} style={[styles.frame, system.isAndroid && {paddingBottom: overlap}]}>
      {children}
    </View>
  )
}
