import type {FrontCategory, FrontCategoryQuery, ShopCategory, ShopCategoryQuery} from '@/api/item/category'
import type {Category} from '../records/goods'
import {page, type Call, type Service} from '../service'

const shown = ({id, name, logo}: Category): FrontCategory => ({id, name, logo, categoryIdList: [id]})

function findCategories({data, body}: Call<FrontCategoryQuery>) {
  const {level, parentId, parentIds} = body
  const all = Object.values(data.categories)
  if (parentIds) {
    const parents = parentIds.flatMap((id) => data.categories[id] ?? [])
    const childrenOf = ({id}: Category) => all.filter((one) => one.parentId === id).map(shown)
    const groups = parents.map((parent) => ({...shown(parent), child: childrenOf(parent)}))
    return page(groups, body)
  }
  const found = all.filter((one) => (!level || one.level === level) && (!parentId || one.parentId === parentId))
  return page(found.map(shown), body)
}

/** The shelves of one shop. Most have none of their own. */
function findShelves({data, body}: Call<ShopCategoryQuery>) {
  const own = data.shops[Number(body.shopId)]?.categories ?? []
  const found = own.filter(({parentId}) => (body.level === 1 ? !parentId : parentId === body.parentId))
  return page(
    found.map(({id, name, categoryIds}): ShopCategory => ({id, name, categoryIdList: categoryIds})),
    body,
  )
}

/** Of its highest category. */
function salePolicy({data, query}: Call<{}>) {
  let shelf: Category | undefined = data.categories[Number(query.categoryId)]
  while (shelf?.parentId) shelf = data.categories[shelf.parentId]
  if (!shelf) return null
  return {
    afterSalePolicyInfo: `<p><b>${shelf.name}</b>类商品的售后服务：</p>
<p>一、签收时请核对商品。如有破损、错发、漏发或临近有效期，请在签收后 48 小时内联系客服，由我们承担往返运费。</p>
<p>二、药品属于特殊商品，除质量问题外，售出后不予退换；其他商品未拆封且不影响二次销售的，签收后七天内可以申请退货。</p>
<p>三、退款会在门店收到商品并确认后的一至三个工作日内，按原支付方式退回。</p>`,
  }
}

export const category: Service = {
  'GET /api/item/category/sale-policy/queryByCategory': salePolicy,
  'POST /api/item/category/shop/page': findShelves,
  'POST /api/item/category/front-category/page': findCategories,
}
