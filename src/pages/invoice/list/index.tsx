import {useRouteParams} from '@/hooks/use-route-params'
import {Management} from './management'
import {TitleSheet} from './title-sheet'

declare module '@/services/navigation/types' {
  interface RouteParams {
    InvoiceList: {
      /**
       * The page for which a title is chosen: "preorder" is the checkout and "order" a finished order. The list then
       * opens as a sheet over that page.
       */
      from?: 'preorder' | 'order'
      shopId?: number
      selectedInvoiceId?: number | string
      orderId?: number
      archivedTime?: number | null
    }
  }
}

export default function InvoiceList() {
  const {from, selectedInvoiceId, ...order} = useRouteParams<'InvoiceList'>({
    shopId: 'number',
    orderId: 'number',
    archivedTime: 'number',
  })
  return from ? <TitleSheet from={from} selectedId={selectedInvoiceId} {...order} /> : <Management />
}
