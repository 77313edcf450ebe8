import {getApiItemContentArticleList} from '@/api/item/article'

/**
 * The article in which a merchant explains how points are earned and spent. Undefined if the merchant has withdrawn it.
 */
export async function getPointsRules(ownerId: number | string | undefined) {
  if (!ownerId) return undefined
  const articles = await getApiItemContentArticleList({ownerId, ownerType: 'MERCHANT', articleType: 'POINT_RULE'})
  const rules = articles?.[0]
  return rules?.status === 'DISABLED' ? undefined : rules
}
