import {useRouteParams} from '@/hooks/use-route-params'
import {Management} from './management'
import {TitleSheet} from './title-sheet'

declare module '@/services/navigation/types' {
  interface RouteParams {
    InvoiceList: {
      /** Who wants a title chosen: the checkout for a shop, or a finished order. The page is then a sheet over it. */
      from?: 'preorder' | 'order'
      shopId?: number
      /** The title chosen so far. */
      selectedInvoiceId?: number | string
      orderId?: number
    }
  }
}

/** To whom the buyer's invoices can be made out. */
export default function InvoiceList() {
  const {from, selectedInvoiceId, ...ids} = useRouteParams<'InvoiceList'>({shopId: 'number', orderId: 'number'})
  return from ? <TitleSheet from={from} selectedId={selectedInvoiceId} {...ids} /> : <Management />
}
