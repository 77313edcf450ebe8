/*
 * Two demos of the web view: a page of the current environment, and a `javascript:` address, which
 * isn't a web address and so gets a message in place of the view.
 */
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {useEnv} from '@/services/environment'
import {AppWebView} from '.'

export default {
  网页: () => (
    <DemoPage height={420}>
      <AppWebView source={{uri: `${useEnv().url}/sandbox/web/health-guide`}} />
    </DemoPage>
  ),
  不安全的地址: () => <AppWebView source={{uri: 'javascript:alert("https://")'}} />,
} satisfies Demos
