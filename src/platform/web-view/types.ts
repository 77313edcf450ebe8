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

/** For web sites. HTML from the backend is shown by `HtmlView`. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>
  source: {uri: string}
  userAgent?: string
  injectedJavaScript?: string
  onMessage?(event: {nativeEvent: {data: string}}): void
  onNavigationStateChange?(state: WebViewState): void
  /** Covers a page that fails to load. The browser shows its own message instead. */
  renderError?(): ReactElement
  onShouldStartLoadWithRequest?(request: {url: string}): boolean
}
