import {orderBy} from 'es-toolkit'
import type {CommentRecord} from '@/api/item/comment'
import type {CommentStatistics} from '@/api/item/user-operations'
import type {Data} from '../records'
import type {Evaluation} from '../records/content'
import {page, type Call, type Service} from '../service'
import {goodsOf} from '../trade/goods'
import {idsOf} from '../trade/ids'

/** Of these packs in whatever shop, the latest first. */
function evaluationsOf(data: Data, shopSkuIds: string) {
  const skuIds = idsOf(shopSkuIds).map((id) => goodsOf(data, id).sku.id)
  const found = data.evaluations.filter(({skuId}) => skuIds.includes(skuId))
  return orderBy(found, ['createdAt'], ['desc'])
}

function comment({id, author, pictures, addition, answer, ...said}: Evaluation): CommentRecord {
  const commentator = {nickname: author.name, avatar: author.avatar}
  return {
    id,
    content: said.text,
    rateDict: said.stars,
    images: {files: pictures.map((url) => ({url}))},
    createdAt: said.createdAt,
    updatedAt: said.createdAt,
    isFeature: said.isFeature,
    commentator,
    commentatorTypeDict: 'BUYER',
    reviewComments: addition && [
      {
        id: id * 10 + 1,
        commentatorTypeDict: 'BUYER',
        commentator,
        content: addition.text,
        createdAt: addition.createdAt,
      },
    ],
    replyComments: answer && [
      {id: id * 10 + 2, parentId: id, commentatorTypeDict: 'SELLER', content: answer.text, createdAt: answer.createdAt},
    ],
  }
}

function findEvaluations({data, query}: Call<{}>) {
  const found = evaluationsOf(data, query.assistTargetId).filter(
    ({pictures, addition, isFeature}) =>
      (!query.hasImage || pictures.length) && (!query.hasReview || addition) && (!query.isFeature || isFeature),
  )
  const {total, data: rows} = page(found, query)
  return {total, data: rows.map(comment)}
}

function countEvaluations({data, query}: Call<{}>): CommentStatistics[] {
  return idsOf(query.targetId).map((id) => {
    const found = evaluationsOf(data, String(id))
    return {
      featureCount: found.filter(({isFeature}) => isFeature).length,
      hasImagesCount: found.filter(({pictures}) => pictures.length).length,
      hasReviewCount: found.filter(({addition}) => addition).length,
    }
  })
}

export const evaluations: Service = {
  'GET /api/item/content/comment/page-comment-with-children': findEvaluations,
  'GET /api/item/content/up/query-statistics': countEvaluations,
}
