import {omit} from 'es-toolkit/object/omit'
import type {InvoiceTitle} from '@/api/basic/invoice'
import {postApiTradeOrderDetail, postApiTradeOrderSupplementalInvoice} from '@/api/trade/order'
import type {TradeOrder} from '@/api/trade/order'
import {useAnswer} from '@/hooks/use-answer'
import {useSafeRetry} from '@/hooks/use-safe-retry'

const isInvoiced = ({operationList, invoice}: TradeOrder) =>
  operationList ? !operationList.some(({operation}) => operation === 'buyerApplyInvoice') : !!invoice?.id

/** The order for which the sheet shows or requests an invoice. Without an id nothing is asked. */
export function useOrderInvoice(tradeOrderId: number | undefined, isArchived: boolean) {
  const query = {tradeOrderId: tradeOrderId ?? 0, isArchived}
  const order = useAnswer(tradeOrderId === undefined ? null : postApiTradeOrderDetail, query)
  const requestOnce = useSafeRetry(async () => {
    const newest = await postApiTradeOrderDetail(query)
    return newest && isInvoiced(newest)
  })
  return {
    order,
    /** Undefined until the order has loaded. */
    isInvoiced: order.data ? isInvoiced(order.data) : undefined,
    request: (invoice: InvoiceTitle) =>
      requestOnce(
        () => postApiTradeOrderSupplementalInvoice({tradeOrderId, invoice}),
        omit(invoice, ['isDefault']), // Another title may have become the default one since the last try.
      ),
  }
}
