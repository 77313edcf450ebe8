import {nameGoods} from '@/components/order/order-name'
import {shortName} from '@/utils/short-name'
import {keyFactsOf} from './facts'
import {linesOf} from './lines'
import type {GoodsLine} from './lines'
import type {DeskRecord} from './search-desk'

/** Buyers choose their names themselves. A longer one would leave no room for the goods. */
const LONGEST_BUYER = 20

/** The number and the buyer, as in "FO20260720740300 林小满". */
export function shortNameOf(record: DeskRecord) {
  const [number, buyer] = keyFactsOf(record).map(([, value]) => String(value ?? ''))
  return `${number} ${shortName(buyer, LONGEST_BUYER)}`.trim()
}

type Meant = Pick<GoodsLine, 'name' | 'quantity'>

/** The first product and the count. `lines` are all goods of the record, unless only some of them are meant. */
export const goodsNameOf = (record: DeskRecord, lines: Meant[] = linesOf(record)) =>
  nameGoods(lines.map(({name, quantity}) => ({shopSku: {skuName: name}, tradeQty: quantity})))

/**
 * Names a record to the staff: its number and buyer, and below them the goods. Whatever cancels, refunds or hands over
 * shows this name, so that nobody takes one order for another.
 */
export const recordNameOf = (record: DeskRecord, lines?: Meant[]) =>
  [shortNameOf(record), goodsNameOf(record, lines)].filter(Boolean).join('\n')
