import {useEffect, useImperativeHandle, useRef, useState} from 'react'
import {View} from 'react-native'
import type {WebViewProps} from './types'

export type {WebViewHandle, WebViewProps, WebViewState} from './types'

// This script gives a page the `ReactNativeWebView` that it has on phones, and reports which links are pressed. It runs
// only in pages of the app's own host. Browsers let no script into pages of other sites.
const BRIDGE = `
window.ReactNativeWebView = {postMessage: function (text) { parent.postMessage(String(text), '*') }};
document.addEventListener('click', function (event) {
  var link = event.target.closest('a[href]')
  if (!link || link.getAttribute('href')[0] === '#') return
  event.preventDefault()
  parent.postMessage({link: link.href}, '*')
});
`

/** A page of another site may do everything but replace the app in the window. */
const PAGE_RIGHTS = 'allow-scripts allow-same-origin allow-forms allow-popups allow-modals allow-downloads'

/** The key gives each source a history of its own. */
export const WebView = (props: WebViewProps) => <Frame key={props.source.uri} {...props} />

function Frame({
  ref,
  source,
  injectedJavaScript = '',
  onMessage,
  onNavigationStateChange,
  onShouldStartLoadWithRequest = () => true,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const [followed, setFollowed] = useState<string[]>([])
  const url = followed.at(-1) ?? source.uri

  const report = (state: {url?: string; title?: string; loading: boolean}) =>
    onNavigationStateChange?.({url, title: '', canGoBack: followed.length > 0, ...state})

  useEffect(() => {
    report({loading: true})
  }, [url])

  useEffect(() => {
    const receive = ({source: sender, data}: MessageEvent) => {
      if (sender !== frame.current?.contentWindow) return
      if (typeof data === 'string') onMessage?.({nativeEvent: {data}})
      else if (typeof data?.link === 'string') {
        // Pages also post messages that aren't meant for the app.
        const isFollowed = onShouldStartLoadWithRequest({url: data.link}) && /^https?:/.test(data.link)
        if (isFollowed) setFollowed((now) => [...now, data.link])
      }
    }
    window.addEventListener('message', receive)
    return () => window.removeEventListener('message', receive)
  })

  useImperativeHandle(ref, () => ({goBack: () => setFollowed((now) => now.slice(0, -1))}), [])

  const onLoad = () => {
    const page = frame.current?.contentDocument
    if (!page) return report({loading: false})
    if (page.title) frame.current!.title = page.title
    const element = page.createElement('script')
    element.textContent = BRIDGE + injectedJavaScript
    page.head.append(element)
    report({url: page.URL, title: page.title, loading: false})
  }

  return (
    <View style={{flex: 1}}>
      <iframe
        key={url}
        ref={frame}
        src={url}
        // This holds until the page reports its title. Pages of other sites never do.
        title={new URL(url, location.href).hostname}
        sandbox={PAGE_RIGHTS}
        style={{flex: 1, width: '100%', border: 0}}
        onLoad={onLoad}
      />
    </View>
  )
}
