import {mapValues, sum, sumBy} from 'es-toolkit'
import type {CalculationRequest} from '@/api/trade/checkout'
import {shareOut, type Fen} from '../money'
import type {Product} from '../records/goods'
import type {Order, OrderLine, PaidOtherwise} from '../records/trade'
import {askedWith} from './asked-lines'
import {leftOf, taxOf, typeOf, type CartEntry} from './cart'
import type {Checkout} from './checkout'
import {POINTS_A_YUAN} from './deductions'
import {hasFixedPrice, takesGiftCards} from './goods'

// This file works out how each line of an order is paid, so that returned goods can be refunded in the same ways.

const NOTHING: PaidOtherwise = {beans: 0, points: 0, cards: 0, commission: 0}

type Way = 'money' | keyof PaidOtherwise

/** What a line of an order, or its freight, costs. */
interface Bill {
  entry?: CartEntry
  left: Fen
  paid: Record<Way, Fen>
}

const billFor = (left: Fen, entry?: CartEntry): Bill => ({
  entry,
  left,
  paid: {...NOTHING, money: 0, points: ((entry?.points ?? 0) * 100) / POINTS_A_YUAN},
})

/** Shares out as much of the amount as the bills can take, and returns the rest. */
function pay(bills: Bill[], way: Way, amount: Fen) {
  const lefts = bills.map(({left}) => left)
  const shares = shareOut(Math.min(amount, sum(lefts)), lefts)
  for (const [index, bill] of bills.entries()) {
    bill.left -= shares[index]
    bill.paid[way] += shares[index]
  }
  return amount - sum(shares)
}

interface Billed extends Pick<Order, 'freight' | 'fullFreight' | 'total' | 'paidOtherwise'> {
  lines: Omit<OrderLine, 'id'>[]
}

/** The lines and sums of each part's order. `money` is the sum that the buyer pays in money for all parts. */
export function billsOf(
  {parts, beans, points, cards, commission}: Checkout,
  money: Fen,
  request?: CalculationRequest,
): Billed[] {
  const bills = parts.map(({entries, freight}) => ({
    lines: entries.map((entry) => billFor(leftOf(entry) + taxOf(entry), entry)),
    freight: billFor(freight),
  }))
  const lines = bills.flatMap((bill) => bill.lines)
  const freights = bills.map(({freight}) => freight)

  // Beans and gift cards can't pay for everything, so they come first. Freight is paid in money, if there is enough.
  const payments: [Way, Fen, isExcluded?: (product: Product) => boolean][] = [
    ['beans', beans.worth, hasFixedPrice],
    ['cards', sumBy(cards, ({amount}) => amount), (product) => !takesGiftCards(product)],
    ['points', points.worth],
    ['commission', commission.used],
    ['money', money],
  ]
  for (const [way, amount, isExcluded] of payments) {
    const payable = lines.filter(({entry}) => !isExcluded?.(entry!.goods.product))
    pay(freights, way, pay(payable, way, amount))
  }

  return parts.map(({entries, freight: fullFreight}, index) => {
    const {lines, freight} = bills[index]
    const sumOf = (way: Way) => sumBy([...lines, freight], ({paid}) => paid[way])
    return {
      lines: entries.map((entry, place) => lineOf(entry, lines[place], request)),
      freight: freight.paid.money,
      fullFreight,
      total: sumOf('money'),
      paidOtherwise: mapValues(NOTHING, (_, way) => sumOf(way)),
    }
  })
}

function lineOf(entry: CartEntry, {paid}: Bill, request?: CalculationRequest): Billed['lines'][0] {
  const {goods, quantity, campaign, unitPrice, isForMembers, amount, reductions, points} = entry
  const {money, ...paidOtherwise} = paid
  return {
    shopSkuId: goods.shopSku.id,
    quantity,
    type: typeOf(entry),
    campaignId: campaign?.id,
    unitPrice,
    usualPrice: isForMembers ? goods.shopSku.price : undefined,
    amount,
    reductions,
    tax: taxOf(entry),
    points,
    paid: money,
    paidOtherwise,
    distributorId: askedWith(entry.line, request)?.distributorId,
  }
}
