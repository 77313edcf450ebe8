import {useRef, useState} from 'react'
import {useNavigation} from '@react-navigation/native'
import {PageContainer} from '@/components/common/page-container'
import {AppWebView} from '@/components/web/app-web-view'
import {useRouteParams} from '@/hooks/use-route-params'
import {useBackKey} from '@/kit/overlay/use-back-key'
import type {WebViewHandle, WebViewState} from '@/platform/web-view'
import {NavigationService} from '@/services/navigation'

declare module '@/services/navigation/types' {
  interface RouteParams {
    WebPage: {
      uri: string
      title?: string
      /** Hears the address at every change that the page reports: the same one may come several times. */
      handleUrlChange?: (url: string) => void
      /** Read when the page opens. */
      options?: {
        /** The header follows the page's own title. */
        usePageTitle?: boolean
        /** For a page that has none. */
        useDefaultTitle?: string
        showLoading?: boolean
        /** Back leads through the pages that were followed here, and only then away. */
        handleBackPress?: boolean
      }
    }
  }
}

/** How the app introduces itself to the sites that it shows. */
const USER_AGENT = 'chenghe_v1.0.0'

/** A page of another site. */
export default function WebPage() {
  const params = useRouteParams<'WebPage'>({handleUrlChange: 'object', options: 'object'})
  const {uri = '', title: firstTitle = '', handleUrlChange, options} = params
  const [{usePageTitle, useDefaultTitle = '', showLoading, handleBackPress}] = useState(options ?? {})
  const view = useRef<WebViewHandle>(null)
  const [title, setTitle] = useState(firstTitle)
  const [canGoBack, setCanGoBack] = useState(false)
  const screen = useNavigation()

  const goBack = () => (canGoBack ? view.current?.goBack() : NavigationService.pop())
  useBackKey(goBack, canGoBack)

  function follow(state: WebViewState) {
    if (handleBackPress) setCanGoBack(state.canGoBack)
    if (usePageTitle) setTitle(state.title || useDefaultTitle)
    handleUrlChange?.(state.url)
  }

  return (
    // A header without a title is not drawn, and the way back with it.
    <PageContainer title={title || ' '} trackTitle={title} onLeftClick={goBack}>
      <AppWebView
        ref={view}
        namesSite
        source={{uri}}
        userAgent={USER_AGENT}
        showLoading={showLoading}
        onNavigationStateChange={follow}
        // Whatever a page has to say, it means that it is done. It may say so twice, or from below another screen.
        onMessage={() => screen.isFocused() && goBack()}
      />
    </PageContainer>
  )
}
