import {useState} from 'react'
import {findOrder, wantedAt} from '@/pages/order-management/shared/find-order'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import type {DeskRecord} from '@/pages/order-management/shared/search-desk'
import {sendAbout, tellChanged} from '@/pages/order-management/shared/tell-staff'

/**
 * A colleague may have refunded some of the goods since the desk has loaded. So a question about an order first asks for
 * the order as it is now, and doesn't open if the order has left its tab.
 */
export function useNewest(order: DeskRecord, place: DeskPlace, refreshData: () => void) {
  const [isAsking, setAsking] = useState(false)
  const findNewest = async () => {
    if (order.kind === 'after-sale') return order // Its goods stay the same.
    setAsking(true)
    const search = sendAbout(order, () => findOrder(wantedAt(order.id, place)!))
    const newest = await search.finally(() => setAsking(false))
    if (!newest) {
      tellChanged(order)
      refreshData()
    }
    return newest
  }
  return [findNewest, isAsking] as const
}
