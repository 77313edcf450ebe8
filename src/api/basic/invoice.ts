import {get, path, post, remove} from '../endpoint'

/** The person or company to whom an invoice is made out. */
export interface InvoiceTitle {
  id: number | string
  /** A `TITLE_TYPE`. */
  titleType?: string
  /** A person's name. A company's name stands in `company`. */
  title?: string
  company?: string
  taxpayerCode?: string
  regAddress?: string
  regPhone?: string
  regBankName?: string
  regBankAccount?: string
  /** An `INVOICE_TYPE`. */
  invoiceType?: string
  isDefault?: boolean
}

export const getApiBasicInvoiceList = get<InvoiceTitle[] | null>('/api/basic/invoice/list', {reads: 'invoiceTitles'})
export const postApiBasicInvoiceSave = post<unknown, Partial<InvoiceTitle>>('/api/basic/invoice/save', {
  changes: 'invoiceTitles',
})
export const deleteApiBasicInvoiceDeleteById = ({id}: {id: number | string}) =>
  remove(path`/api/basic/invoice/delete/${id}`, {changes: 'invoiceTitles'})
