import type {postApiPromotionWebCouponBatchReceiveCampaignCoupon} from '@/api/promotion'

type Answer = Awaited<ReturnType<typeof postApiPromotionWebCouponBatchReceiveCampaignCoupon>>

/**
 * How many of the coupons the buyer has received. A failure that names no refused coupons means that all were refused.
 */
export function countReceived(answer: Answer, asked: number) {
  const refused = answer?.couponIds?.length ?? (answer?.isSuccess === false ? asked : 0)
  return Math.max(0, asked - refused)
}
