import {
  postApiTradeOrderCommentQuery as getEvaluation,
  postApiTradeOrderDetailForComment as getOrder,
} from '@/api/trade/evaluation'
import type {CommentCreateRequest} from '@/api/trade/evaluation'
import type {BoughtSku} from '@/api/trade/order'
import type {Description} from '@/components/evaluation/text-and-pictures'
import {USER_TYPE_DICT} from '@/constants/content'

/** Something bought, by the id of its order line. */
export interface Line {
  id: number
  sku: BoughtSku
}

/** What the buyer says of a line. */
export interface Writing extends Description {
  /** 1 to 5. */
  stars: number
  /** Some pictures are not stored yet. */
  isPending: boolean
}

interface Wanted {
  orderId: number | undefined
  /** An evaluation to which more is added: its line alone. */
  commentId: number | undefined
}

/** What the buyer can still speak of: each line is evaluated once, and each evaluation is added to once. */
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
