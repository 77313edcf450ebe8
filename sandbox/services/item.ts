import type {FrontItemQuery} from '@/api/item/search'
import {byId, page, type Call, type Service} from '../service'

function findProducts({data, body}: Call<FrontItemQuery>) {
  const {ids, keyword, shopId, inStock} = body
  const found = data.products.filter(
    (product) =>
      (!ids?.length || ids.map(Number).includes(product.id)) &&
      (!keyword || product.name.includes(keyword)) &&
      (!shopId || product.shopId === Number(shopId)) &&
      (!inStock || product.availableQuantity > 0),
  )
  return page(found, body)
}

export const item: Service = {
  'POST /api/item/search/hot-word': ({data, body}) => page(data.hotWords, body),
  'POST /api/item/search/front-item': findProducts,
  'GET /api/item/content/article/query': ({data, query}) => ({article: byId(data.articles, query.id)}),
}
