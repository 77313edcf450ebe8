import {uniq} from 'es-toolkit/array/uniq'
import type {CalculatedOrder} from '@/api/trade/checkout'
import type {CheckoutCommonData} from '@/services/checkout'
import {skusOf} from '../../shared/goods'

const idOf = ({shop}: CalculatedOrder) => String(shop?.id)
const codesOf = (order: CalculatedOrder) => skusOf([order]).flatMap(({generalCode}) => generalCode ?? [])

/**
 * Moves the buyer's notes and invoices along with the goods when other shops take these over. The slot holds notes and
 * invoices by shop, but they are meant for the goods. If one shop takes over the goods of two, it gets both notes.
 */
export function moveNotesAndInvoices(orders: CalculatedOrder[], slot: CheckoutCommonData) {
  const {renderTradeOrderTOList: before, buyerNotes, selectedInvoices} = slot
  if (!before?.length) return {}
  const moved: Required<Pick<CheckoutCommonData, 'buyerNotes' | 'selectedInvoices'>> = {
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
    if (note) moved.buyerNotes[id] = note
    if (invoice) moved.selectedInvoices[id] = invoice
  }
  return moved
}
