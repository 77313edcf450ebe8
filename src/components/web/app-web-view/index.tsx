import {useState} from 'react'
import {View} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {Loading} from '@/kit/loading'
import {WebView} from '@/platform/web-view'
import type {WebViewProps} from '@/platform/web-view'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'

const styles = createStyle({
  failed: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: '$colorBackground'},
  loading: {position: 'absolute', top: '50%', left: 0, right: 0, alignItems: 'center'},
})

/** What a page posts to its own window reaches the app. */
const BRIDGE = 'window.postMessage = function (text) { window.ReactNativeWebView.postMessage(text) };'

/** A page that is given as HTML begins at "about:blank". An iPhone also asks for what a page shows in frames of its own. */
const mayLoad = (url: string) => /^(https?:\/\/[^/]|about:(blank|srcdoc)$)/i.test(url)

/** "navigateto://items/301/30101" opens that path in the app. */
function openAppLink({url}: {url: string}) {
  if (!url.startsWith('navigateto://')) return
  const path = url.replace('navigateto:/', '')
  NavigationService.navigate({path: path.includes('JLState') ? path.split('&')[0] : path})
}

interface Props extends Omit<WebViewProps, 'onShouldStartLoadWithRequest'> {
  /** Is told of every load, and then no link opens the app. It doesn't decide what loads. */
  onShouldStartLoadWithRequest?(request: {url: string}): void
  /** Shows when a page is on its way. */
  showLoading?: boolean
}

/** Shows a web page, which can send the app messages and link into it. Nothing but web addresses loads. */
export function AppWebView({onShouldStartLoadWithRequest: onLoad = openAppLink, showLoading, ...props}: Props) {
  const {source, injectedJavaScript = ''} = props
  const [attempt, setAttempt] = useState(0)
  const [isLoading, setLoading] = useState(false)
  // Neither Android nor a browser asks the filter about the first address.
  if (source && 'uri' in source && !mayLoad(source.uri))
    return <NoData kind="broken" text={t('common.busy.content')} hasLink />
  return (
    <>
      <WebView
        key={attempt}
        {...props}
        renderError={() => <LoadFailed style={styles.failed} onRetry={() => setAttempt(attempt + 1)} />}
        injectedJavaScript={BRIDGE + injectedJavaScript}
        onNavigationStateChange={(state) => {
          setLoading(state.loading)
          props.onNavigationStateChange?.(state)
        }}
        onShouldStartLoadWithRequest={(request) => {
          const {url = ''} = request
          onLoad({...request, url})
          return mayLoad(url)
        }}
      />
      {showLoading && isLoading && (
        <View style={styles.loading} pointerEvents="none">
          <Loading />
        </View>
      )}
    </>
  )
}
