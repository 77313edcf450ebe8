/*
 * Answers searches for categories, for a shop's own shelves and for the after-sale policy of a
 * category. The mall's categories form a tree through `parentId`, stored as a flat table, so
 * children are found by filtering and ancestors by following the ids upwards. Lists are cut into
 * pages after they have been filtered.
 */
import type {FrontCategory, FrontCategoryQuery, ShopCategory, ShopCategoryQuery} from '@/api/item/category'
import type {Category} from '../records/goods'
import {page, type Call, type Service} from '../service'
import {salePolicyOf} from '../views/description'

const shown = ({id, name, logo}: Category): FrontCategory => ({id, name, logo, categoryIdList: [id]})

function findCategories({data, body}: Call<FrontCategoryQuery>) {
  const {level, parentId, parentIds} = body
  const all = Object.values(data.categories)
  if (parentIds) {
    // Keeps the order of the requested ids and drops unknown ones. Paging then counts the parents,
    // each with all its children.
    const parents = parentIds.flatMap((id) => data.categories[id] ?? [])
    const childrenOf = ({id}: Category) => all.filter((one) => one.parentId === id).map(shown)
    const groups = parents.map((parent) => ({...shown(parent), child: childrenOf(parent)}))
    return page(groups, body)
  }
  // A condition that is missing or 0 doesn't filter, so a query with neither finds all categories.
  const found = all.filter((one) => (!level || one.level === level) && (!parentId || one.parentId === parentId))
  return page(found.map(shown), body)
}

function findShelves({data, body}: Call<ShopCategoryQuery>) {
  const own = data.shops[Number(body.shopId)]?.categories ?? []
  // Level 1 means the shelves without a parent. For other levels the parent decides, and the level
  // itself isn't compared.
  const found = own.filter(({parentId}) => (body.level === 1 ? !parentId : parentId === body.parentId))
  return page(
    found.map(({id, name, categoryIds}): ShopCategory => ({id, name, categoryIdList: categoryIds})),
    body,
  )
}

function salePolicy({data, query}: Call<{}>) {
  let shelf: Category | undefined = data.categories[Number(query.categoryId)]
  // Climbs to the topmost category, whose policy holds for everything below it. An unknown
  // category, or a parent that doesn't exist, ends in null.
  while (shelf?.parentId) shelf = data.categories[shelf.parentId]
  return shelf ? {afterSalePolicyInfo: salePolicyOf(shelf)} : null
}

export const category: Service = {
  /** People who apply to sell in the mall choose their goods from these categories. */
  'GET /api/item/category/page': ({data, query}) => {
    // The name is matched anywhere in the text and with regard to case, after spaces around it are
    // cut off.
    const found = Object.values(data.categories).filter(({name}) => name.includes(query.name?.trim() ?? ''))
    return page(
      found.map(({id, name, level}) => ({id, name, level})),
      query,
    )
  },
  'GET /api/item/category/sale-policy/queryByCategory': salePolicy,
  'POST /api/item/category/shop/page': findShelves,
  'POST /api/item/category/front-category/page': findCategories,
}
