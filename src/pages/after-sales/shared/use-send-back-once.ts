import {useSafeRetry} from '@/hooks/use-safe-retry'
import {findAfterSale} from './find-after-sale'

/** For requests that tell how goods go back to the shop. Each after-sale gets only one. */
export const useSendBackOnce = (id: number) =>
  useSafeRetry(async () => {
    const {reverseTradeOrderStatus: status, returnMode} = (await findAfterSale(id)) ?? {}
    return status === 'WAITING_FOR_BUYER_RETURN' ? undefined : (returnMode ?? undefined)
  })
