import {isEqual} from 'es-toolkit/predicate/isEqual'
import {sendWith, START_TIMEOUT} from '@/api/request'
import {destinationOf} from './facts'
import {findOrder, wantedAt} from './find-order'
import type {DeskPlace} from './find-order'
import {linesOf} from './lines'
import type {DeskRecord} from './search-desk'
import {sendAbout, tellChanged, tellStaff} from './tell-staff'

/** Backends may list the same goods in another order each time, and encrypt names anew. So only the quantities count. */
const goodsOf = (record: DeskRecord) => Object.fromEntries(linesOf(record).map(({id, quantity}) => [id, quantity ?? 1]))

/**
 * Asks for an order as it is now, because a colleague may have refunded some of the goods. If they aren't as the staff have
 * `seen` them, or the order isn't found any more, this tells them so and returns undefined. `code` is the operation that
 * they have pressed. With `withAddress`, the address counts, too.
 */
export async function findUnchanged(seen: DeskRecord, place: DeskPlace, code?: string, withAddress = false) {
  const find = () => sendAbout(seen, () => findOrder(wantedAt(seen.id, place, code)!))
  const newest = await sendWith({timeout: START_TIMEOUT}, find) // The staff wait, so they soon learn if no answer comes.
  // After a lost answer, the staff themselves may have done it.
  const isOver = code && newest?.operationList?.includes(code) === false
  if (!newest || isOver) tellChanged(seen, code)
  else if (withAddress && !isEqual(destinationOf(seen), destinationOf(newest)))
    tellStaff('orderManagement.order.newAddress', newest)
  else if (!isEqual(goodsOf(seen), goodsOf(newest))) tellStaff('orderManagement.review.changed', newest)
  else return newest
  return undefined
}
