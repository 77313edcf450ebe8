import type {WebViewProps as PhoneProps} from 'react-native-webview'
import {later} from '../later'
import type {WebViewProps, WebViewState} from './types'

export type {WebViewHandle, WebViewProps, WebViewState} from './types'

const PhoneWebView = later<PhoneProps & Pick<WebViewProps, 'ref'>>(() => import('react-native-webview'))

/** Android calls a page without a title by its address, which may carry a login: nobody should read or report that. */
const withoutAddress = (state: WebViewState) =>
  /^(https?:\/\/|[\w.-]+(\.\w+|:\d+)\/)/i.test(state.title) ? {...state, title: ''} : state

export const WebView = (props: WebViewProps) => (
  <PhoneWebView
    {...props}
    onNavigationStateChange={(state) => props.onNavigationStateChange?.(withoutAddress(state))}
    originWhitelist={['*']} // else other addresses than http go to the system, and no filter sees them
    textZoom={100}
    onMessage={(event) => props.onMessage?.(event)} // without one, pages would find no `window.ReactNativeWebView`
    // Of a page that doesn't come, nothing else tells that it has stopped loading.
    onError={({nativeEvent}) => props.onNavigationStateChange?.(withoutAddress({...nativeEvent, loading: false}))}
  />
)
