import {useState} from 'react'
import {sendWith, START_TIMEOUT} from '@/api/request'
import {findOrder, wantedAt} from '@/pages/order-management/shared/find-order'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {recordNameOf} from '@/pages/order-management/shared/record-name'
import type {DeskRecord} from '@/pages/order-management/shared/search-desk'
import {sendAbout, tellChanged, tellStaff} from '@/pages/order-management/shared/tell-staff'

/**
 * A colleague may have refunded some of the goods since the desk has loaded. So a question about an order first asks for
 * the order as it is now. If its goods have changed, or it has left its tab, the staff are told, and the desk loads again
 * in place of the question. `code` is the operation that they have pressed.
 */
export function useNewest(order: DeskRecord, place: DeskPlace, refreshData: () => void) {
  const [isAsking, setAsking] = useState(false)
  const findNewest = async (code?: string) => {
    if (order.kind === 'after-sale') return order // Its goods stay the same.
    setAsking(true)
    const find = () => sendAbout(order, () => findOrder(wantedAt(order.id, place)!))
    // The staff wait for the question, so they soon learn if no answer comes.
    const newest = await sendWith({timeout: START_TIMEOUT}, find).finally(() => setAsking(false))
    if (newest && recordNameOf(newest) === recordNameOf(order)) return newest
    if (newest) tellStaff('orderManagement.review.changed', newest)
    else tellChanged(order, code)
    refreshData()
    return undefined
  }
  return [findNewest, isAsking] as const
}
