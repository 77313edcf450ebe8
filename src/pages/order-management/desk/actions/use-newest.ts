import {useState} from 'react'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {findUnchanged} from '@/pages/order-management/shared/newest-order'
import type {DeskRecord} from '@/pages/order-management/shared/search-desk'
import type {Job} from './types'

/**
 * The order may have changed since the desk has loaded, and again while the staff answer a question about it. So the desk
 * asks for the order as it is now before the question opens, and before the answer is sent. After a change it loads again.
 */
export function useNewest(order: DeskRecord, place: DeskPlace, refreshData: () => void) {
  const [isAsking, setAsking] = useState(false)
  const find: Job['findNewest'] = async (code, named) => {
    if (order.kind === 'after-sale') return order // Its goods stay the same.
    setAsking(!named) // The spinner would hide the goods that a question names.
    const newest = await findUnchanged(named ?? order, place, code).finally(() => setAsking(false))
    if (!newest) refreshData()
    return newest
  }
  return [find, isAsking] as const
}
