import type {ConsumptionRecord} from '@/api/trade/consumption'
import {INVOICE_CODES} from '@/constants/environments'

export type InvoicedSale = Pick<ConsumptionRecord, 'orderSn' | 'invoiceOnline' | 'region'>

/** Stores outside of the known regions have no code. */
export const invoiceAddress = (site: string, {orderSn, region}: InvoicedSale) =>
  `${site}/invoice/#/invoice?order=${orderSn ?? ''}&identify=${INVOICE_CODES[Number(region) - 1] ?? ''}`
