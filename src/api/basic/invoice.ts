import {get, path, post, remove} from '../endpoint'

/** To whom an invoice is made out. */
export interface InvoiceTitle {
  id: number | string
  /** An `INVOICE_TYPE`. */
  titleType?: string
  /** Of a person; a company has its name in `company`. */
  title?: string
  company?: string
  taxpayerCode?: string
  regAddress?: string
  regPhone?: string
  regBankName?: string
  regBankAccount?: string
  /** An `INVOICE_KIND`. */
  invoiceType?: string
  isDefault?: boolean
}

export const getApiBasicInvoiceList = get<InvoiceTitle[] | null>('/api/basic/invoice/list')
/** With an `id` it changes that title, else it is a new one. */
export const postApiBasicInvoiceSave = post<unknown, Partial<InvoiceTitle>>('/api/basic/invoice/save')
export const deleteApiBasicInvoiceDeleteById = ({id}: {id: number | string}) =>
  remove(path`/api/basic/invoice/delete/${id}`)
