import {orderBy} from 'es-toolkit'
import type {CommentStatistics} from '@/api/item/user-operations'
import type {Data} from '../records'
import {page, type Call, type Service} from '../service'
import {goodsOf} from '../trade/goods'
import {idsOf} from '../trade/ids'
import {commentRecord} from '../views/evaluation'

/** Of these packs in whatever shop, the latest first. */
function evaluationsOf(data: Data, shopSkuIds: string) {
  const skuIds = idsOf(shopSkuIds).map((id) => goodsOf(data, id).sku.id)
  const found = data.evaluations.filter(({skuId}) => skuIds.includes(skuId))
  return orderBy(found, ['createdAt'], ['desc'])
}

function findEvaluations({data, query}: Call<{}>) {
  const found = evaluationsOf(data, query.assistTargetId).filter(
    ({pictures, addition, isFeature}) =>
      (!query.hasImage || pictures.length) && (!query.hasReview || addition) && (!query.isFeature || isFeature),
  )
  const {total, data: rows} = page(found, query)
  return {total, data: rows.map(commentRecord)}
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
