/*
 * Lists, counts and saves reviews of bought goods. The item's page looks reviews up by product,
 * whereas the user's own lists start from their orders and the lines in them. linesToEvaluate
 * decides both what is offered for review and what is accepted, so the two can't drift apart.
 * Requests about articles arrive at the same two public routes and are passed on by their
 * targetType.
 */
import {orderBy, uniqBy} from 'es-toolkit'
import type {ArticleStatistics, CommentStatistics} from '@/api/item/user-operations'
import type {
  CommentCreateRequest,
  EvaluatedLine,
  postApiTradeOrderComment,
  postApiTradeOrderDetailForComment,
} from '@/api/trade/evaluation'
import {maskEvaluator} from '@/utils/mask'
import type {Data} from '../records'
import type {Evaluation} from '../records/content'
import {byId, fail, newId, page, type Call, type CallOf, type Service} from '../service'
import {goodsOf} from '../trade/goods'
import {idsOf} from '../trade/ids'
import {linesToEvaluate, waitsForEvaluation} from '../trade/order-offers'
import {postedPicture} from '../uploads'
import {commentRecord} from '../views/evaluation'
import {orderView, sellerOf} from '../views/order'
import {boughtSku} from '../views/order-line'
import {findComments} from './article-comments'
import {countReactions} from './articles'
import {ownOrder, ownOrders, searchTextOf} from './orders'

/** All shops share the reviews of a pack. */
function evaluationsOf(data: Data, shopSkuIds: string) {
  // Turns the ids of a shop's offers into ids of packs, the key under which newEvaluation stores a
  // review.
  const skuIds = idsOf(shopSkuIds).map((id) => goodsOf(data, id).sku.id)
  const found = data.evaluations.filter(({skuId}) => skuIds.includes(skuId))
  return orderBy(found, ['createdAt'], ['desc'])
}

/** The app asks for the comments on articles at the same address. */
function findEvaluations(call: Call<{}>) {
  const {data, query} = call
  if (query.targetType === 'UGC_ARTICLE') return findComments(call)
  // The filters add up: with hasImage and hasReview, a review needs both pictures and an addition.
  // One that isn't set keeps everything.
  const found = evaluationsOf(data, query.assistTargetId).filter(
    ({pictures, addition, isFeature}) =>
      (!query.hasImage || pictures.length) && (!query.hasReview || addition) && (!query.isFeature || isFeature),
  )
  // Masks the name in a copy. The stored review keeps it in full for the author's own lists.
  return page(found, query, ({author, ...said}) =>
    commentRecord({...said, author: {...author, name: maskEvaluator(author.name)}}),
  )
}

function countEvaluations(call: Call<{}>): CommentStatistics[] | ArticleStatistics[] {
  const {data, query} = call
  if (query.targetType === 'UGC_ARTICLE') return countReactions(call)
  // One entry per requested id, in the order of the request. An id without reviews gets zeros.
  return idsOf(query.targetId).map((id) => {
    const found = evaluationsOf(data, String(id))
    return {
      featureCount: found.filter(({isFeature}) => isFeature).length,
      hasImagesCount: found.filter(({pictures}) => pictures.length).length,
      hasReviewCount: found.filter(({addition}) => addition).length,
    }
  })
}

function findWaitingOrders(call: Call<unknown>) {
  const {data, query, now} = call
  // The search text is only built for orders that still wait for a review, as the cheaper way out
  // comes first.
  const found = ownOrders(call).filter(
    (order) => waitsForEvaluation(data, order) && searchTextOf(data, order).includes(query.fuzzyValue ?? ''),
  )
  return page(found, query, (order) => orderView(data, order, now))
}

/**
 * Searches the orders of all users and gives undefined if none has the line. Callers here pass
 * only reviews from ownEvaluations, which have an orderLineId.
 */
const lineOf = ({orders}: Data, {orderLineId}: Evaluation) =>
  Object.values(orders)
    .flatMap(({lines}) => lines)
    .find(({id}) => id === orderLineId)

/**
 * Reviews that belong to no order line are left out, because the callers go on to look that line
 * up.
 */
const ownEvaluations = ({data, user}: Call<unknown>) =>
  data.evaluations.filter(({userId, orderLineId}) => orderLineId && userId === user.profile.id)

function findEvaluatedLines(call: Call<unknown>) {
  const view = (evaluation: Evaluation): EvaluatedLine => {
    const {id, shopSkuId, quantity} = lineOf(call.data, evaluation)!
    return {id, sku: boughtSku(call.data, shopSkuId), tradeQty: quantity, comment: commentRecord(evaluation)}
  }
  return page(orderBy(ownEvaluations(call), ['createdAt'], ['desc']), call.query, view)
}

function findLinesToEvaluate(call: CallOf<typeof postApiTradeOrderDetailForComment>) {
  const {data, body} = call
  const order = ownOrder(call, body.tradeOrderId)
  const lines = linesToEvaluate(data, order)
  // Looked up once, since an order has a single shop that all its lines share.
  const shop = sellerOf(data, order.shopId)
  return {tradeOrderLineList: lines.map(({id, shopSkuId}) => ({id, shopSku: boughtSku(data, shopSkuId), shop}))}
}

function findEvaluation(call: Call<unknown>) {
  // Searching only the user's own reviews makes somebody else's id as unknown as one that doesn't
  // exist.
  const evaluation = byId(ownEvaluations(call), call.query.commentId)
  const line = lineOf(call.data, evaluation)!
  return {comment: {...commentRecord(evaluation), targetId: line.id}, sku: boughtSku(call.data, line.shopSkuId)}
}

const MAX_CHARACTERS = 500
const MAX_PICTURES = 6

/** Either all reviews are saved or none. */
function evaluate(call: CallOf<typeof postApiTradeOrderComment>) {
  const given = call.body.commentCreateRequestList
  if (!given?.length) return {success: false, msg: '没有可以评价的商品'}
  if (uniqBy(given, ({targetId}) => targetId).length < given.length) {
    fail('trade.comment.invalid', '每件商品只能评价一次')
  }
  for (const {content, images} of given) {
    const count = images?.files?.length ?? 0
    // The limits themselves are allowed: 500 characters pass, 501 don't.
    if (!content || content.length > MAX_CHARACTERS || count > MAX_PICTURES) {
      fail('trade.comment.invalid', '请填写 500 字以内的评价，图片不超过 6 张')
    }
  }
  // Each call checks its review and returns a function that saves it. A failed check throws out of
  // this map, before the loop below has saved anything. So new checks belong in front of the
  // returned functions, not inside them.
  const writings = given.map((one) => (one.topId === -1 ? newEvaluation(call, one) : addition(call, one)))
  for (const write of writings) write()
  return {success: true, msg: '评价成功'}
}

/**
 * The part that a review and its addition have in common. The time is that of the call, so it
 * follows the sandbox clock.
 */
const saidIn = (call: Call<unknown>, {content, images}: CommentCreateRequest) => ({
  text: content,
  pictures: images.files.map(({url}) => postedPicture(call, url)),
  createdAt: call.now,
})

function newEvaluation(call: Call<unknown>, given: CommentCreateRequest) {
  const {data, user} = call
  // One search covers three refusals: the line of another user, one that was already reviewed, and
  // one that can't be reviewed yet.
  const line = ownOrders(call)
    .flatMap((order) => linesToEvaluate(data, order))
    .find(({id}) => id === given.targetId)
  if (!line) fail('trade.comment.closed', '这件商品已经评价过，或还不能评价')
  // Accepts a number or its text. 0, 6 and 4.5 are refused, and so is anything that isn't a
  // number.
  const stars = Number(given.rateDict)
  if (!Number.isInteger(stars) || stars < 1 || stars > 5) fail('trade.comment.invalid', '请选择一至五颗星')
  const {product, sku} = goodsOf(data, line.shopSkuId)
  // The name and picture are stored with the review, so it keeps them if the profile changes
  // later.
  const {id: userId, nickname = '', avatar = ''} = user.profile
  const evaluation: Evaluation = {
    id: newId(),
    productId: product.id,
    skuId: sku.id,
    userId,
    orderLineId: given.targetId,
    author: {name: nickname, avatar},
    stars,
    ...saidIn(call, given),
  }
  // Nothing has changed up to here; evaluate calls this once the other reviews have passed too.
  return () => data.evaluations.push(evaluation)
}

/**
 * Finds the review by topId and not by the line. It has to be the user's own, and it takes one
 * addition.
 */
function addition(call: Call<unknown>, given: CommentCreateRequest) {
  const evaluation = byId(ownEvaluations(call), given.topId)
  if (evaluation.addition) fail('trade.comment.added', '这条评价已经追加过了')
  const said = saidIn(call, given)
  return () => (evaluation.addition = said)
}

export const evaluations: Service = {
  'GET /api/item/content/comment/page-comment-with-children': findEvaluations,
  'GET /api/item/content/up/query-statistics': countEvaluations,
  'POST /api/trade/order/comment/query/page': findWaitingOrders,
  'POST /api/trade/order/comment/line/page': findEvaluatedLines,
  'POST /api/trade/order/detail/for-comment': findLinesToEvaluate,
  'POST /api/trade/order/comment/query': findEvaluation,
  'POST /api/trade/order/comment': evaluate,
}
