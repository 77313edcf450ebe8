import {useEffect, useRef} from 'react'
import type {Ref} from 'react'
import {View} from 'react-native'
import type {WebView, WebViewProps} from 'react-native-webview'
import {later} from '../later'
import {mayLoadByItself} from '../own-endpoints'
import {NOWHERE, pageOf} from './page'
import type {HtmlViewProps} from './types'
import {useReports} from './use-reports'

const PhoneWebView = later<WebViewProps & {ref: Ref<WebView>}>(() => import('react-native-webview'))

export function HtmlView(props: HtmlViewProps) {
  const {html, isByUser, picturesUntil} = props
  const view = useRef<WebView>(null)
  const [height, receive] = useReports(props)

  // The first message would come too early, so each new height sends it again.
  useEffect(() => {
    if (picturesUntil !== undefined) view.current?.injectJavaScript(`postMessage(${picturesUntil}, '*'); true`)
  }, [picturesUntil, height])

  return (
    <View style={{height}}>
      <PhoneWebView
        ref={view}
        source={{html: pageOf(html, {base: NOWHERE, isLazy: picturesUntil !== undefined, isByUser})}}
        scrollEnabled={false}
        textZoom={100}
        // With a long press, an iPhone would load a link without asking the app.
        allowsLinkPreview={false}
        // Android's web views share their cookies with the app, so a frame in the text could sign in somebody else.
        thirdPartyCookiesEnabled={false}
        // Without this, the system opens all addresses that aren't http, and the filter below never sees them.
        originWhitelist={['*']}
        // An iPhone also asks about the text itself and about frames in it. Android asks only about pages that would
        // replace the text.
        onShouldStartLoadWithRequest={({url, isTopFrame}) =>
          url === 'about:blank' ||
          (isTopFrame === false && /^(https?:|about:srcdoc$)/i.test(url) && mayLoadByItself(url))
        }
        onMessage={({nativeEvent}) => receive(nativeEvent.data)}
      />
    </View>
  )
}
