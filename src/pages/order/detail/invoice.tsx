/*
 * Lists the details of the invoice that was requested with an order, and shows nothing if there is
 * none. The codes for its type and its title are turned into texts first. Then all details pass
 * through one list that drops those without a value.
 */
import type {TradeOrder} from '@/api/trade/order'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {INVOICE_TYPE, TITLE_TYPE} from '@/constants/invoice'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {invoiceNameOf} from '@/utils/invoice-name'

/**
 * Object keys are strings, so a code finds its text whether it arrives as a number or as a string.
 */
const KINDS: Record<string, MessageId | undefined> = {
  [INVOICE_TYPE.electronic]: 'trade.order.OrdinaryInvoice',
  2: 'trade.order.ElectronicInvoice',
  [INVOICE_TYPE.vat]: 'trade.order.SpecialInvoice',
}

const TITLES: Record<string, MessageId | undefined> = {
  [TITLE_TYPE.person]: 'user.invoice.individual',
  [TITLE_TYPE.company]: 'trade.order.Enterprise',
  [TITLE_TYPE.enterprise]: 'trade.order.EnterpriseSpecialTicket',
}

export function Invoice({invoice}: {invoice: TradeOrder['invoice']}) {
  // An invoice object without an id counts as no invoice.
  if (!invoice?.id) return null
  // An unknown or missing code gives undefined here and for the title type below. Its row is then
  // left out, and no raw code is shown.
  const kind = KINDS[invoice.invoiceType ?? '']
  const titleType = TITLES[invoice.titleType ?? '']
  // The sequence here is the sequence on the screen. Each label also serves as the key of its row,
  // so it may appear only once.
  const facts: [label: MessageId, value: string | null | undefined][] = [
    ['trade.order.InvoiceType', kind && t(kind)],
    ['trade.order.HeaderType', titleType && t(titleType)],
    ['trade.order.HeadUp', invoiceNameOf(invoice)],
    ['trade.order.TaxpayerIdentificationNumber', invoice.taxpayerCode],
    ['trade.order.NameOfBank', invoice.regBankName],
    ['user.invoice.registeredPhone', invoice.regPhone],
    ['trade.order.BankAccount', invoice.regBankAccount],
    ['user.invoice.registeredAddress', invoice.regAddress],
    ['trade.order.InvoiceContent', invoice.invoiceContent],
  ]
  // Empty strings are dropped like null, so a personal invoice without bank details shows no blank
  // rows.
  return (
    <Section title={t('order.invoice.invoiceInfo')}>
      {facts.map(([label, value]) => !!value && <InfoRow key={label} label={t(label)} value={value} />)}
    </Section>
  )
}
