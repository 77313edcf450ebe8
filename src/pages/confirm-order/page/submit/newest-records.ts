import {getApiBasicInvoiceList} from '@/api/basic/invoice'
import {askNewest, forSamePerson} from '@/api/changes'
import {sendWith, START_TIMEOUT} from '@/api/request'
import {Toast} from '@/kit/toast'
import {withNewestTitles} from '@/services/checkout'
import type {CheckoutCommonData} from '@/services/checkout'
import {t} from '@/services/intl'
import {createStillShown} from '@/services/navigation'
import {invoicesOf} from '../calculation/request'
import type {CheckoutParams} from '../params'
import {getMember, pointsCardIn, sellerOf} from '../points-member'
import {getSlot, writeSlot} from '../slot'
import {lateTextsOf} from './texts'

/**
 * Calls `place` with the buyer's choices, in which the invoice titles are as they are now. If a title was deleted, the
 * buyer is told, and only the next press places the order without that invoice. An order for points also needs the member
 * card, which the page may not know yet.
 */
export async function withNewestRecords(
  slot: CheckoutCommonData,
  params: CheckoutParams,
  place: (choices: CheckoutCommonData) => Promise<void>,
) {
  const wanted = invoicesOf(slot)
  const lacksCard = params.isPointsMall && !pointsCardIn(slot)
  if (!wanted.length && !lacksCard) return place(slot)
  const isStillShown = createStillShown()
  const soon = {timeout: START_TIMEOUT} // Nothing is ordered yet, so nobody has to wait long.
  const getTitles = () => getApiBasicInvoiceList(undefined, soon)
  const titles = wanted.length ? await askNewest('invoiceTitles', getTitles) : []
  if (lacksCard) await forSamePerson(sendWith(soon, () => getMember(sellerOf(slot))))
  if (!(await isStillShown())) return void Toast.info(t(lateTextsOf(params).unsent))
  const selectedInvoices = withNewestTitles(slot.selectedInvoices, titles ?? [])
  void writeSlot({selectedInvoices})
  const newest = {...slot, selectedInvoices, pointsCards: getSlot().pointsCards}
  if (invoicesOf(newest).length === wanted.length) return place(newest)
  Toast.info(t('order.invoice.gone'))
}
