import {
  postApiTradeOrderCommentQuery as getEvaluation,
  postApiTradeOrderDetailForComment as getOrder,
} from '@/api/trade/evaluation'
import type {CommentCreateRequest} from '@/api/trade/evaluation'
import type {BoughtSku} from '@/api/trade/order'
import type {Description} from '@/components/evaluation/text-and-pictures'
import {USER_TYPE_DICT} from '@/constants/content'

export interface Line {
  id: number
  sku: BoughtSku
}

export interface Writing extends Description {
  /** From 1 to 5. */
  stars: number
  /** Whether some pictures are still being stored. */
  isPending: boolean
}

interface Wanted {
  orderId: number | undefined
  /** The evaluation to which the buyer adds something. Only its line is loaded. */
  commentId: number | undefined
}

/** The lines that can still be evaluated. Each line is evaluated once, and each evaluation can be extended once. */
export async function getLines({orderId, commentId}: Wanted): Promise<Line[]> {
  if (commentId) {
    const {comment, sku} = (await getEvaluation({commentId})) ?? {}
    return comment && !comment.reviewComments?.length ? [{id: comment.targetId, sku: sku ?? {}}] : []
  }
  if (!orderId) return []
  const {tradeOrderLineList: lines} = (await getOrder({tradeOrderId: orderId})) ?? {}
  return (lines ?? []).map(({id, shopSku, shop}) => ({id, sku: {shopId: shop?.id, ...shopSku}}))
}

interface About {
  commentId: number | undefined
  userId: number | undefined
}

export const requestFor = (
  {id: targetId, sku}: Line,
  {text: content, images, stars}: Writing,
  {commentId, userId}: About,
): CommentCreateRequest => ({
  ...(commentId ? {topId: commentId, parentId: -1} : {topId: -1, rateDict: stars}),
  content,
  images: {files: images.map((url) => ({url}))},
  targetId,
  targetType: 'ORDER_LINE',
  assistTargetId: sku.id,
  commentator: {id: userId},
  commentatorTypeDict: USER_TYPE_DICT.BUYER,
})
