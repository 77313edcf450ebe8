import {postApiItemCategoryFrontCategoryPage} from '@/api/item/category'
import type {FrontCategory, FrontCategoryQuery} from '@/api/item/category'
import {withOptionsOfNow} from '@/api/request'

const MAX_CATEGORIES = 20

const ask = async (query: Partial<FrontCategoryQuery>) =>
  (await postApiItemCategoryFrontCategoryPage({pageNo: 1, pageSize: MAX_CATEGORIES, ...query}))?.data ?? []

export const getTopLevel = () => ask({level: 1})

/**
 * The two levels below a first-level category. They come as one answer, so that they never belong to different choices.
 */
export async function getBranch(parentId: number): Promise<FrontCategory[]> {
  const askNext = withOptionsOfNow(ask)
  const seconds = await ask({parentId})
  if (!seconds.length) return []
  const groups = await askNext({pageSize: seconds.length, parentIds: seconds.map(({id}) => id)})
  return seconds.map((second) => ({...second, child: groups.find(({id}) => id === second.id)?.child}))
}
