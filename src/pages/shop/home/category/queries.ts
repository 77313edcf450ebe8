import {postApiItemCategoryFrontCategoryPage, postApiItemCategoryShopPage} from '@/api/item/category'
import type {ShopCategory} from '@/api/item/category'
import {withOptionsOfNow} from '@/api/request'
import {decode} from '@/utils/url'

const ALL = {pageSize: 1000}

export interface TopLevel {
  categories: ShopCategory[]
  /** The store has no categories of its own, so it uses the mall's. */
  isPlatform: boolean
}

export async function getTopLevel(shopId: number): Promise<TopLevel> {
  const askMall = withOptionsOfNow(postApiItemCategoryFrontCategoryPage)
  const query = {shopId, level: 1, ...ALL} as const
  const own = (await postApiItemCategoryShopPage(query))?.data
  if (own?.length) return {categories: own, isPlatform: false}
  return {categories: (await askMall(query))?.data ?? [], isPlatform: true}
}

interface Parent {
  shopId: number
  parentId: number
  isPlatform: boolean
}

export async function getSecondLevel({isPlatform, ...parent}: Parent): Promise<ShopCategory[]> {
  const query = {...parent, level: 2, ...ALL} as const
  const ask = isPlatform ? postApiItemCategoryFrontCategoryPage : postApiItemCategoryShopPage
  return (await ask(query))?.data ?? []
}

/** Finds the category of a link by its name, which may be encoded, or by its id. */
export function findNamed<Category extends ShopCategory>(categories: readonly Category[], wanted?: string) {
  if (!wanted) return undefined
  const name = decode(wanted)
  return categories.find((one) => one.name === name) ?? categories.find(({id}) => String(id) === name)
}
