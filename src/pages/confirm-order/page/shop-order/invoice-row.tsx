/*
 * Shows which invoice the buyer has chosen for one shop and opens the list to change it. The
 * choice is read from the slot by shop id, while the flag and the explanatory text come from the
 * checkout context.
 */
import {InfoRow} from '@/components/common/info-row'
import {ReadMoreText} from '@/components/common/read-more-text'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {invoiceNameOf} from '@/utils/invoice-name'
import {useCheckout} from '../context'
import {useSlot} from '../slot'
import {styles} from './style'

export function InvoiceRow({shopId}: {shopId: number}) {
  const {visible} = useCheckout()
  const {selectedInvoices} = useSlot()
  if (!visible.invoiceInfoIsVisible) return null
  const title = selectedInvoices?.[shopId]
  // An entry whose id is undefined counts as no choice. The row then says that there is no
  // invoice, and the list opens without a selected id.
  const chosen = title?.id === undefined ? null : title
  return (
    <>
      <InfoRow
        label={t('trade.preorder.table.invoiceLabel')}
        value={
          chosen
            ? `${t('trade.order.ElectronicInvoice')}\u00a0${invoiceNameOf(chosen)}`
            : t('trade.preorder.table.noInvoiceLabel')
        }
        onPress={() =>
          NavigationService.navigate('InvoiceList', {shopId, from: 'preorder', selectedInvoiceId: chosen?.id})
        }
      />
      {!!visible.invoiceText && (
        <ReadMoreText numberOfLines={4} style={styles.note}>
          {t('trade.preorder.table.invoiceTipLabel')}
          <Text style={styles.warning}>*</Text>
          {visible.invoiceText}
        </ReadMoreText>
      )}
    </>
  )
}
