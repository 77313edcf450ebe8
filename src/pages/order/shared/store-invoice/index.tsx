import type {StyleProp, ViewStyle} from 'react-native'
import {Button} from '@/kit/button'
import {links} from '@/platform/links'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {invoiceAddress} from './address'
import type {InvoicedSale} from './address'
import {styles} from './style'

interface Props {
  sale: InvoicedSale
  style?: StyleProp<ViewStyle>
}

/** Opens the invoice of a store purchase in the phone's browser. Only some stores offer that. */
export function StoreInvoice({sale, style}: Props) {
  const {sites} = useEnv()
  if (sale.invoiceOnline !== '1') return null
  const open = () => links.open(invoiceAddress(sites.invoice, sale)).catch(console.error)
  return (
    <Button type="secondary" size="small" capsule style={[styles.button, style]} onPress={open}>
      {t('trade.order.ElectronicInvoice')}
    </Button>
  )
}
