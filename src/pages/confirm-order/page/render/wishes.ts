import {uniq} from 'es-toolkit/array/uniq'
import type {RenderedOrder} from '@/api/trade/checkout'
import type {CheckoutCommonData} from '@/services/checkout'
import {skusOf} from '../../shared/goods'

const idOf = ({shop}: RenderedOrder) => String(shop?.id)
const codesOf = (order: RenderedOrder) => skusOf([order]).flatMap(({generalCode}) => generalCode ?? [])

/**
 * The buyer's notes and invoices stand there by shop, but are meant for the goods. When other shops have taken these over,
 * both go along. A shop that now sells what two have sold gets the notes of both.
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
