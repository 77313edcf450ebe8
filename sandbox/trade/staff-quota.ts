/*
 * Works out what is left of a staff member's quota from their in-house orders, less refunds.
 */
import {sumBy} from 'es-toolkit'
import type {Data} from '../records'
import type {User} from '../records/users'
import {afterSalesOf, stageOf} from './after-sales'

/** Staff may buy for this amount in their own mall. */
const QUOTA = 3000_00

export function quotaOf(data: Data, {profile}: User) {
  const spent = sumBy(Object.values(data.orders), (order) => {
    const isDue = order.isInHouse && order.userId === profile.id && !order.exchangeFor
    // Cancelled orders and those of a closed contract use up nothing.
    if (!isDue || order.cancelledAt || data.contracts[order.contractId].closedAt) return 0
    const refunded = afterSalesOf(data, order).filter((claim) => stageOf(claim) === 'REFUND_DONE')
    // Only claims whose refund is done give quota back.
    return order.total - sumBy(refunded, ({amount}) => amount)
  })
  return {total: QUOTA, left: QUOTA - spent}
}
