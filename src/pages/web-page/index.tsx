import {useRef, useState} from 'react'
import {View} from 'react-native'
import {useNavigation} from '@react-navigation/native'
import {PageContainer} from '@/components/common/page-container'
import {AppWebView, foreignSiteOf} from '@/components/web/app-web-view'
import type {AppWebViewProps} from '@/components/web/app-web-view'
import {useRouteParams} from '@/hooks/use-route-params'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {useSettled} from '@/kit/use-settled'
import type {WebViewHandle, WebViewState} from '@/platform/web-view'
import {useEnv} from '@/services/environment'
import {NavigationService} from '@/services/navigation'
import {createStyle} from '@/utils/style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    WebPage: {
      uri: string
      /** Above the mall's own pages this counts only beside `options`. */
      title?: string
      /** Called with the address whenever the page reports a change, sometimes several times with the same address. */
      handleUrlChange?: (url: string) => void
      /** The options are read only when the page opens. No link can set them, because links carry no records. */
      options?: Pick<AppWebViewProps, 'showLoading' | 'isPartner' | 'isPayment'> & {
        /** The header shows the page's own title. */
        usePageTitle?: boolean
        /** The title for pages that have none of their own. */
        useDefaultTitle?: string
        /** The back button returns through the visited web pages before it closes this screen. */
        handleBackPress?: boolean
      }
    }
  }
}

/** Identifies the app to the sites that it shows. */
const USER_AGENT = 'chenghe_v1.0.0'

export default function WebPage() {
  const params = useRouteParams<'WebPage'>({handleUrlChange: 'object', options: 'object'})
  const {uri = '', title: givenTitle = '', handleUrlChange, options} = params
  const [{usePageTitle, useDefaultTitle = '', handleBackPress, ...site}] = useState(options ?? {})
  const env = useEnv()
  const view = useRef<WebViewHandle>(null)
  const [title, setTitle] = useState(() => titleOf({url: uri, title: givenTitle, loading: true}))
  const [canGoBack, setCanGoBack] = useState(false)
  const screen = useNavigation()
  const hasSettled = useSettled(true) // The second tap of a double tap on 提交问诊 would answer the doctor.

  const goBack = () => (canGoBack ? view.current?.goBack() : NavigationService.goBack())
  useBackKey(goBack, canGoBack)

  function titleOf({url, title, loading}: Omit<WebViewState, 'canGoBack'>) {
    const isForeign = !!foreignSiteOf(url, env)
    if (!usePageTitle && (isForeign || options)) return givenTitle
    // While a page of the mall loads, the title may still be that of the site before.
    return (isForeign || !loading ? title : '') || useDefaultTitle
  }

  function follow(state: WebViewState) {
    if (handleBackPress) setCanGoBack(state.canGoBack)
    setTitle(titleOf(state))
    handleUrlChange?.(state.url)
  }

  return (
    <PageContainer title={title}>
      {/* Without `collapsable`, phones would load the web page anew. */}
      <View collapsable={false} style={styles.site} pointerEvents={hasSettled ? 'auto' : 'none'}>
        <AppWebView
          {...site}
          ref={view}
          namesSite
          source={{uri}}
          userAgent={USER_AGENT}
          onNavigationStateChange={follow}
          // Any message means that the user is done with the page, so it acts like the back button. Messages that come
          // while another screen covers this one are ignored.
          onMessage={() => screen.isFocused() && goBack()}
        />
      </View>
    </PageContainer>
  )
}

const styles = createStyle({site: {flex: 1}})
