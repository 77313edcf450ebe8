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
  /** The phone has ended the page's process. The view stays white and must be removed. */
  onProcessGone?(): void
  onShouldStartLoadWithRequest?(request: {url: string}): boolean
}
