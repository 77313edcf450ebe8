import {getOrderId} from '@/api/item/purchase'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import {NavigationService} from '@/services/navigation'

/** Opens the order that a demand has become. */
export function useOrderOpener(demandId: number) {
  const isStillShown = useStillShown()
  return useSendOnce(async () => {
    const {orderId} = (await getOrderId({purchaseOrderId: demandId})) ?? {}
    if (orderId && (await isStillShown())) NavigationService.push('OrderDetail', {orderId})
  })
}
