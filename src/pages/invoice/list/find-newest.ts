import {getApiBasicInvoiceList} from '@/api/basic/invoice'
import {askNewest} from '@/api/changes'
import {Toast} from '@/kit/toast'
import {findInvoiceTitle} from '@/services/checkout'
import {t} from '@/services/intl'

/** For a press that sends a title on. If the title was deleted, this tells the buyer. */
export async function findNewest(id: number | string) {
  const title = findInvoiceTitle((await askNewest('invoiceTitles', getApiBasicInvoiceList)) ?? [], id)
  if (!title) Toast.info(t('order.invoice.gone'))
  return title
}
