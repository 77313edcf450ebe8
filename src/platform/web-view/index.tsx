import type {WebViewProps as PhoneProps} from 'react-native-webview'
import {later} from '../later'
import type {WebViewProps} from './types'

export type {WebViewHandle, WebViewProps, WebViewState} from './types'

const PhoneWebView = later<PhoneProps & Pick<WebViewProps, 'ref'>>(() => import('react-native-webview'))

export const WebView = (props: WebViewProps) => (
  <PhoneWebView
    {...props}
    originWhitelist={['*']} // else other addresses than http go to the system, and no filter sees them
    textZoom={100}
    onMessage={(event) => props.onMessage?.(event)} // without one, pages would find no `window.ReactNativeWebView`
    // Of a page that doesn't come, nothing else tells that it has stopped loading.
    onError={({nativeEvent}) => props.onNavigationStateChange?.({...nativeEvent, loading: false})}
  />
)
