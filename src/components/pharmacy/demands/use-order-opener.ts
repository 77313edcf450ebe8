/*
 * Opens the order that a demand has become; without an order id, nothing opens.
 */
import {getOrderId} from '@/api/item/purchase'
import {useSendOnce} from '@/hooks/use-send-once'
import {NavigationService, createStillWanted} from '@/services/navigation'

export const useOrderOpener = (demandId: number) =>
  useSendOnce(async () => {
    // Made before the request, so that a late answer doesn't open a page over another one.
    const isStillShown = createStillWanted()
    const {orderId} = (await getOrderId({purchaseOrderId: demandId})) ?? {}
    if (orderId && (await isStillShown())) NavigationService.push('OrderDetail', {orderId})
  })
