import {getApiItemContentArticleList} from '@/api/item/article'

/** How a merchant's points are earned and spent; nothing if that is withdrawn, or no merchant known. */
export async function getPointsRules(ownerId: number | string | undefined) {
  if (!ownerId) return undefined
  const articles = await getApiItemContentArticleList({ownerId, ownerType: 'MERCHANT', articleType: 'POINT_RULE'})
  const rules = articles?.[0]
  return rules?.status === 'DISABLED' ? undefined : rules
}
