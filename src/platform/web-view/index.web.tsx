import {useEffect, useImperativeHandle, useRef, useState} from 'react'
import {View} from 'react-native'
import type {WebViewProps} from './types'

export type {WebViewHandle, WebViewProps, WebViewState} from './types'

// The phone's web view as seen from inside the page; it also hands over the links that are pressed. It gets only into
// pages of the app's own host. At others the browser lets us only look.
const BRIDGE = `
window.ReactNativeWebView = {postMessage: function (text) { parent.postMessage(String(text), '*') }};
document.addEventListener('click', function (event) {
  var link = event.target.closest('a[href]')
  if (!link || link.getAttribute('href')[0] === '#') return
  event.preventDefault()
  parent.postMessage({link: link.href}, '*')
});
`

/** A page of another site may do all but take the app's place in the window. */
const PAGE_RIGHTS = 'allow-scripts allow-same-origin allow-forms allow-popups allow-modals allow-downloads'

/** A new source starts a new history. */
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
        // Pages post other records too, meant for nobody here.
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
        title={new URL(url, location.href).hostname} // until the page tells its own, which other sites don't
        sandbox={PAGE_RIGHTS}
        style={{flex: 1, width: '100%', border: 0}}
        onLoad={onLoad}
      />
    </View>
  )
}
