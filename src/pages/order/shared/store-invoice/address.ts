import type {ConsumptionRecord} from '@/api/trade/consumption'
import {INVOICE_CODES} from '@/constants/environments'

export type InvoicedSale = Pick<ConsumptionRecord, 'orderSn' | 'invoiceOnline' | 'region'>

/** The invoice site knows each region by a code. Stores in other regions have none. */
export const invoiceAddress = (site: string, {orderSn, region}: InvoicedSale) =>
  `${site}/invoice/#/invoice?order=${orderSn ?? ''}&identify=${INVOICE_CODES[Number(region) - 1] ?? ''}`
