import {useEffect, useRef, useState} from 'react'
import type {Ref} from 'react'
import {View} from 'react-native'
import type {WebView, WebViewProps} from 'react-native-webview'
import {later} from '../later'
import {mayLoadByItself, needsHttps} from '../own-endpoints'
import {useProcess} from '../web-view/use-process'
import {NOWHERE, pageOf} from './page'
import type {HtmlViewProps} from './types'
import {useReports} from './use-reports'

const PhoneWebView = later<WebViewProps & {ref: Ref<WebView>}>(() => import('react-native-webview'))

export function HtmlView(props: HtmlViewProps) {
  const {isCovered = false, renderError} = props
  const {isDrawn, hasFailed, restart, remove} = useProcess(isCovered)
  const [height, receive] = useReports(props)
  // A new view keeps the height of the last one, so that the reader's place doesn't move.
  return (
    <View style={!hasFailed && {height}}>
      {hasFailed && renderError?.(restart)}
      {isDrawn && <TextView {...props} onMessage={receive} onProcessGone={remove} />}
    </View>
  )
}

interface TextViewProps extends HtmlViewProps {
  onMessage: (message: unknown) => void
  onProcessGone: () => void
}

function TextView({html, isByUser, isCovered, picturesUntil, onMessage, onProcessGone}: TextViewProps) {
  const view = useRef<WebView>(null)
  const [picturesAtFirst] = useState(picturesUntil) // Another value would load the text anew.
  const [reports, setReports] = useState(0)
  const policy = needsHttps() ? 'upgrade-insecure-requests' : ''

  // While the text loads, it hears nothing. So each of its reports sends the messages again.
  useEffect(() => {
    for (const message of [isCovered, picturesUntil]) {
      view.current?.injectJavaScript(`postMessage(${message}, '*'); true`)
    }
  }, [isCovered, picturesUntil, reports])

  return (
    <PhoneWebView
      ref={view}
      source={{html: pageOf(html, {base: NOWHERE, picturesUntil: picturesAtFirst, isByUser, policy})}}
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
        url === 'about:blank' || (isTopFrame === false && /^(https?:|about:srcdoc$)/i.test(url) && mayLoadByItself(url))
      }
      onMessage={({nativeEvent}) => {
        setReports(reports + 1)
        onMessage(nativeEvent.data)
      }}
      onContentProcessDidTerminate={onProcessGone}
      onRenderProcessGone={onProcessGone}
    />
  )
}
