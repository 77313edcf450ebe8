import type {ReactElement, Ref} from 'react'

export interface WebViewHandle {
  goBack(): void
}

export interface WebViewState {
  url: string
  title: string
  loading: boolean
  canGoBack: boolean
}

/** Of a site. What the backend gives as HTML is shown by `HtmlView`. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>
  source: {uri: string}
  userAgent?: string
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
