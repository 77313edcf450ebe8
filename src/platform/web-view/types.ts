import type {ReactElement, Ref} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export interface WebViewHandle {
  goBack(): void
}

export interface WebViewState {
  url: string
  title: string
  loading: boolean
  canGoBack: boolean
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>
  source?: {html: string} | {uri: string; headers?: Record<string, string>}
  style?: StyleProp<ViewStyle>
  /** Makes the view as high as its page. Each height also comes as the message {"topic": "rnaw", "height": …}. */
  autoHeight?: boolean
  scrollEnabled?: boolean
  showsVerticalScrollIndicator?: boolean
  userAgent?: string
  /** False stops the scripts that the page brings along; those of the app run all the same. */
  javaScriptEnabled?: boolean
  /** Runs in every page, once it has loaded. */
  injectedJavaScript?: string
  /** A page reaches the app through `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?(event: {nativeEvent: {data: string}}): void
  onNavigationStateChange?(state: WebViewState): void
  /** Covers a page that doesn't come. The browser has its own words for that. */
  renderError?(): ReactElement
  /** False keeps the address from loading. */
  onShouldStartLoadWithRequest?(request: {url: string}): boolean
}
