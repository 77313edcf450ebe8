import {postApiTradeReverseBuyDetailById} from '@/api/trade/after-sales'
import {useSafeRetry} from '@/hooks/use-safe-retry'

/** For the request that tells how the goods of an after-sale go back to the shop. */
export const useSendBackOnce = (id: number) =>
  useSafeRetry(async () => {
    const {reverseTradeOrder} = (await postApiTradeReverseBuyDetailById({id, isArchived: false})) ?? {}
    const isAwaited = reverseTradeOrder?.reverseTradeOrderStatus === 'WAITING_FOR_BUYER_RETURN'
    return isAwaited ? undefined : (reverseTradeOrder?.returnMode ?? undefined)
  })
