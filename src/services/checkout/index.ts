import type {ReceiveAddress} from '@/api/basic/address'
import type {InvoiceTitle} from '@/api/basic/invoice'
import {refresh} from '@/services/common-data'
import type {PreOrderRedirectParams} from './redirect'

/**
 * What the buyer has chosen for the order that they are about to confirm. Whoever opens the checkout replaces it whole;
 * the pages that it leads to write their own field and keep the others.
 */
export interface CheckoutCommonData {
  redirectParams?: PreOrderRedirectParams
  selectedAddress?: ReceiveAddress | null
  /** By shop. An empty record: no invoice is wanted. */
  selectedInvoices?: SelectedInvoices
}

type SelectedInvoices = Partial<Record<string, InvoiceTitle | {id?: undefined}>>

declare module '@/services/common-data/types' {
  interface CommonData {
    preOrderCommonData?: CheckoutCommonData | null
    /** Where a courier fetches what goes back to a shop. */
    doorToDoorSelectedAd?: ReceiveAddress | null
  }
}

/** Who asks for an address. */
export type AddressReceiver = 'PreOrder' | 'SFDoorToDoor'

/** Hands the address to the page that asked for it. */
export async function chooseAddress(address: ReceiveAddress, receiver: AddressReceiver) {
  if (receiver === 'SFDoorToDoor') await refresh('doorToDoorSelectedAd', address)
  if (receiver === 'PreOrder') await refresh('preOrderCommonData', (now) => ({...now, selectedAddress: address}))
}

/** Without a title, the shop's goods come without an invoice. */
export const chooseInvoice = (shopId: number, title: InvoiceTitle | {}) =>
  refresh('preOrderCommonData', (now) => ({...now, selectedInvoices: {...now?.selectedInvoices, [shopId]: title}}))

/**
 * Brings the choices up to date with the buyer's titles, since the order carries them as they stand here: a corrected
 * title replaces what was chosen, and one that is gone goes here too. A shop without a choice gets `preferredId` or the
 * default.
 */
export const updateInvoices = (titles: InvoiceTitle[], shopId: number, preferredId?: number | string) =>
  refresh('preOrderCommonData', (now) => {
    const chosen = Object.entries(now?.selectedInvoices ?? {}).flatMap(([shop, choice]) => {
      const title = choice?.id === undefined ? choice : findTitle(titles, choice.id)
      return title ? [[shop, title] as const] : []
    })
    const usual = findTitle(titles, preferredId) ?? titles.find(({isDefault}) => isDefault)
    return {...now, selectedInvoices: {...(usual && {[shopId]: usual}), ...Object.fromEntries(chosen)}}
  })

/** An id from a link is a text. */
export const findTitle = (titles: InvoiceTitle[], id?: number | string) =>
  titles.find((title) => String(title.id) === String(id))
