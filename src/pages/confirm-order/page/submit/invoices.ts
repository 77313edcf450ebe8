import {getApiBasicInvoiceList} from '@/api/basic/invoice'
import {askNewest} from '@/api/changes'
import {Toast} from '@/kit/toast'
import {withNewestTitles} from '@/services/checkout'
import type {CheckoutCommonData} from '@/services/checkout'
import {t} from '@/services/intl'
import {createStillShown} from '@/services/navigation'
import {invoicesOf} from '../calculation/request'
import {writeSlot} from '../slot'

/**
 * Calls `place` with the buyer's choices, in which the invoice titles are as they are now. If a title was deleted, the
 * buyer is told, and only the next press places the order without that invoice.
 */
export async function withNewestInvoices(
  slot: CheckoutCommonData,
  place: (choices: CheckoutCommonData) => Promise<void>,
) {
  const wanted = invoicesOf(slot)
  if (!wanted.length) return place(slot)
  const isStillShown = createStillShown()
  const titles = await askNewest('invoiceTitles', getApiBasicInvoiceList)
  if (!(await isStillShown())) return void Toast.info(t('trade.preorder.late.refused'))
  const selectedInvoices = withNewestTitles(slot.selectedInvoices, titles ?? [])
  void writeSlot({selectedInvoices})
  const newest = {...slot, selectedInvoices}
  if (invoicesOf(newest).length === wanted.length) return place(newest)
  Toast.info(t('order.invoice.gone'))
}
