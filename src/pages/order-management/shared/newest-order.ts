import {isEqual} from 'es-toolkit/predicate/isEqual'
import {sendWith, START_TIMEOUT} from '@/api/request'
import {findOrder, wantedAt} from './find-order'
import type {DeskPlace} from './find-order'
import {linesOf} from './lines'
import {shortNameOf} from './record-name'
import type {DeskRecord} from './search-desk'
import {sendAbout, tellChanged, tellStaff} from './tell-staff'

/** Asks for an order as it is now. The staff wait for the answer, so they soon learn if none comes. */
export const findNewest = (order: DeskRecord, place: DeskPlace) =>
  sendWith({timeout: START_TIMEOUT}, () => sendAbout(order, () => findOrder(wantedAt(order.id, place)!)))

const goodsOf = (record: DeskRecord) => linesOf(record).map(({name, quantity}) => [name, quantity])

const receiverOf = (record: DeskRecord) => [
  shortNameOf(record),
  ...(record.kind === 'order' || record.kind === 'parcel' ? [record.buyerDistrictList, record.buyerDetailAddress] : []),
]

/**
 * A colleague may refund some of the goods at any time, and the buyer may change the address. If the order is no longer
 * as the staff have seen it, this tells them so and returns true.
 */
export function tellDifference(seen: DeskRecord, newest: DeskRecord) {
  if (!isEqual(goodsOf(seen), goodsOf(newest))) tellStaff('orderManagement.review.changed', newest)
  else if (!isEqual(receiverOf(seen), receiverOf(newest))) tellChanged(newest)
  else return false
  return true
}
