import {useRef, useState} from 'react'
import {PageContainer} from '@/components/common/page-container'
import {AppWebView} from '@/components/web/app-web-view'
import type {WebViewHandle} from '@/platform/web-view'
import {NavigationService} from '@/services/navigation'
import {readJson} from '@/utils/json'

const TITLE_SCRIPT = `
(function () {
  var last
  function report() {
    if (document.title === last) return
    last = document.title
    window.ReactNativeWebView.postMessage(JSON.stringify({method: 'setTitle', title: last}))
  }
  new MutationObserver(report).observe(document.head, {childList: true, characterData: true, subtree: true})
  report()
})();
`

/** Any website can send messages here, so no field can be trusted. */
type Message = {method?: unknown; title?: unknown; canGoBack?: unknown}

export function OutsidePage({uri}: {uri: string}) {
  const view = useRef<WebViewHandle>(null)
  const canGoBack = useRef(false)
  const [title, setTitle] = useState('')

  function receive(text: string) {
    const message = readJson<Message | null>(text, null)
    if (message === null) setTitle('')
    else if (message.method === 'setTitle') setTitle(typeof message.title === 'string' ? message.title : '')
    else if (message.method === 'navigationStateChange') canGoBack.current = !!message.canGoBack
  }

  function goBack() {
    if (!canGoBack.current) return NavigationService.goBack()
    // The previous page has to report anew that it can go back. Otherwise a silent page would keep the shopper here.
    canGoBack.current = false
    view.current?.goBack()
  }

  return (
    <PageContainer title={title} onLeftClick={goBack}>
      <AppWebView
        ref={view}
        namesSite
        source={{uri}}
        injectedJavaScript={TITLE_SCRIPT}
        onMessage={({nativeEvent}) => receive(nativeEvent.data)}
        // If the phone has ended the site's process, the new view has no way back.
        onNavigationStateChange={(state) => (canGoBack.current &&= state.canGoBack)}
      />
    </PageContainer>
  )
}
