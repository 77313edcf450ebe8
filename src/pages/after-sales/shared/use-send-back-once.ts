import {postApiTradeReverseBuyDetailById} from '@/api/trade/after-sales'
import {useSafeRetry} from '@/hooks/use-safe-retry'

/** For requests that tell how goods go back to the shop. Each after-sale gets only one. */
export const useSendBackOnce = (id: number) =>
  useSafeRetry(async () => {
    const {reverseTradeOrder} = (await postApiTradeReverseBuyDetailById({id, isArchived: false})) ?? {}
    const isAwaited = reverseTradeOrder?.reverseTradeOrderStatus === 'WAITING_FOR_BUYER_RETURN'
    return isAwaited ? undefined : (reverseTradeOrder?.returnMode ?? undefined)
  })
