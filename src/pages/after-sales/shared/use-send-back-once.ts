import {useFinalRequest} from '@/hooks/use-final-request'
import {findAfterSale} from './find-after-sale'

/**
 * For requests that tell how goods go back to the shop. Each after-sale gets only one. The result says which parcel or
 * visit the shop knows of.
 */
export const useSendBackOnce = (id: number, mode: 'SELF_DELIVERY' | 'SF_PICK_UP') =>
  useFinalRequest(async (_: string) => {
    const {reverseTradeOrderStatus: status, returnMode} = (await findAfterSale(id)) ?? {}
    return status !== 'WAITING_FOR_BUYER_RETURN' && returnMode === mode
  })
