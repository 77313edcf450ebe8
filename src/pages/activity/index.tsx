import {useRouteParams} from '@/hooks/use-route-params'
import {useEnv} from '@/services/environment'
import {DesignerPage} from './designer-page'
import {outsideAddress} from './outside-address'
import {OutsidePage} from './outside-page'

declare module '@/services/navigation/types' {
  interface RouteParams {
    Activity: {
      /** A path with its query, or a full address. */
      path?: string
      /** The scope and the host of the design site. */
      sc?: string
      dh?: string
      /** An area's design site, which later pages stand on too. */
      domain?: string
      /** A scanned code of the mini program, which stands for `path`, `sc` and `dh`. */
      scene?: string
      /** "1": as the operator has it, released or not. Like `routeName`, it may also come in the query of `path`. */
      _pre_?: string
      /** The screen that the link was on. */
      routeName?: string
    }
  }
}

/** Shows whatever no other screen claims: a page that the operator laid out, or one of another site. */
export default function Activity() {
  const params = useRouteParams<'Activity'>()
  const uri = outsideAddress(params.path ?? '', useEnv())
  return uri ? <OutsidePage uri={uri} /> : <DesignerPage params={params} />
}
