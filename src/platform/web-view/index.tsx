import type {WebViewProps as PhoneProps} from 'react-native-webview'
import {later} from '../later'
import {system} from '../system'
import type {WebViewProps, WebViewState} from './types'

export type {WebViewHandle, WebViewProps, WebViewState} from './types'

const PhoneWebView = later<PhoneProps & Pick<WebViewProps, 'ref'>>(() => import('react-native-webview'))

/**
 * For a page without a title, Android reports its address as the title. The address may contain a login, so nobody
 * should see or log it.
 */
const withoutAddress = (state: WebViewState) =>
  /^(https?:\/\/|[\w.-]+(\.\w+|:\d+)\/)/i.test(state.title) ? {...state, title: ''} : state

/**
 * On Android, a site's field for photos does nothing if it has the attribute "capture" and the app may not use the camera
 * yet. Without the attribute, the album opens. The attribute comes back after the press, because the site's script may
 * find the field by it.
 */
const WITHOUT_CAPTURE = `
addEventListener('click', function (event) {
  var field = event.target, capture = field.type === 'file' && field.getAttributeNode('capture')
  if (!capture) return
  field.removeAttributeNode(capture)
  setTimeout(function () { field.setAttributeNode(capture) })
}, true);
`

export const WebView = ({onProcessGone, ...props}: WebViewProps) => (
  <PhoneWebView
    {...props}
    injectedJavaScript={(system.isAndroid ? WITHOUT_CAPTURE : '') + (props.injectedJavaScript ?? '')}
    onContentProcessDidTerminate={onProcessGone} // This is the iPhone's event.
    onRenderProcessGone={onProcessGone}
    onNavigationStateChange={(state) => props.onNavigationStateChange?.(withoutAddress(state))}
    originWhitelist={['*']} // Without this, the system opens all addresses that aren't http, and no filter sees them.
    textZoom={100}
    // Android's web views share their cookies with the app. With the user's cookie, a picture on any site could delete
    // something, if its address is one of the backend's.
    thirdPartyCookiesEnabled={false}
    // As on an iPhone, a link to a new window opens in this one. Otherwise Android loads its page out of sight, and no
    // filter sees the address.
    setSupportMultipleWindows={false}
    // Pages have a `window.ReactNativeWebView` only if there is an `onMessage`.
    onMessage={(event) => props.onMessage?.(event)}
    // If a page fails to load, only this event tells that the loading has ended.
    onError={({nativeEvent}) => props.onNavigationStateChange?.(withoutAddress({...nativeEvent, loading: false}))}
  />
)
