import {useRouteParams} from '@/hooks/use-route-params'
import {useEnv} from '@/services/environment'
import {DesignerPage} from './designer-page'
import {outsideAddress} from './outside-address'
import {OutsidePage} from './outside-page'

declare module '@/services/navigation/types' {
  interface RouteParams {
    Activity: {
      path?: string
      /** `sc` and `dh` are the scope and the host of the page's design site. */
      sc?: string
      dh?: string
      /** An area's design site. Pages that are opened afterwards use it too. */
      domain?: string
      /** With "true", the goods on a page of `domain` depend on the shopper's place. */
      withLoc?: string
      /** The content of a scanned mini program code. The backend translates it into `path`, `sc` and `dh`. */
      scene?: string
      /** "1" previews the page, released or not. `_pre_` and `routeName` may also stand in the query of `path`. */
      _pre_?: string
      /** The screen on which the link was pressed. */
      routeName?: string
    }
  }
}

/** Shows every link that has no screen of its own: a page that the operator laid out, or another site's page. */
export default function Activity() {
  const params = useRouteParams<'Activity'>()
  const uri = outsideAddress(params.path ?? '', useEnv())
  return uri ? <OutsidePage uri={uri} /> : <DesignerPage params={params} />
}
