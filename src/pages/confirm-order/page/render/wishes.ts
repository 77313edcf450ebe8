import {uniq} from 'es-toolkit/array/uniq'
import type {RenderedOrder} from '@/api/trade/checkout'
import type {CheckoutCommonData} from '@/services/checkout'
import {skusOf} from '../../shared/goods'

const idOf = ({shop}: RenderedOrder) => String(shop?.id)
const codesOf = (order: RenderedOrder) => skusOf([order]).flatMap(({generalCode}) => generalCode ?? [])

/**
 * Notes and invoices are stored by shop, but belong to the goods. When goods have moved to another shop, both go along.
 * A shop that takes over the goods of two shops gets the notes of both.
 */
export function wishesFor(orders: RenderedOrder[], slot: CheckoutCommonData) {
  const {renderTradeOrderTOList: before, buyerNotes, selectedInvoices} = slot
  if (!before?.length) return {}
  const wishes: Required<Pick<CheckoutCommonData, 'buyerNotes' | 'selectedInvoices'>> = {
    buyerNotes: {},
    selectedInvoices: {},
  }
  const [idsBefore, ids] = [before.map(idOf), orders.map(idOf)]
  for (const order of orders) {
    const id = idOf(order)
    const codes = codesOf(order)
    const sources = before.filter((old) => {
      const hasMoved = !idsBefore.includes(id) || !ids.includes(idOf(old))
      return idOf(old) === id || (hasMoved && codesOf(old).some((code) => codes.includes(code)))
    })
    const note = uniq(sources.flatMap((old) => buyerNotes?.[idOf(old)] || [])).join('；')
    const invoice = sources.map((old) => selectedInvoices?.[idOf(old)]).find(Boolean)
    if (note) wishes.buyerNotes[id] = note
    if (invoice) wishes.selectedInvoices[id] = invoice
  }
  return wishes
}
