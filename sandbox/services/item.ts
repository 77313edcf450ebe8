import type {FrontItemQuery, RecommendQuery} from '@/api/item/search'
import {byId, page, type Call, type Service} from '../service'
import {goodsOf} from '../trade/goods'
import {recommend, search} from '../trade/search'
import {frontItem} from '../views/front-item'
import {dynamicItem, staticItem} from '../views/item'

function findProducts({data, body, mall, now}: Call<FrontItemQuery>) {
  const found = page(search(data, body, mall), body)
  return {...found, data: found.data.map((goods) => frontItem(data, goods, mall, now))}
}

function recommendProducts({data, body, mall, now}: Call<RecommendQuery>) {
  const found = page(recommend(data, body, mall), {pageSize: body.count, ...body})
  return found.data.map((goods) => frontItem(data, goods, mall, now))
}

export const item: Service = {
  'POST /api/item/shopItem/static': ({data, body}) => staticItem(data, byId(data.shopItems, body.shopItemId)),
  'POST /api/item/shopItem/dynamic': ({data, body, mall, now}) => dynamicItem(goodsOf(data, body.shopSkuId), mall, now),
  'POST /api/item/search/front-item': findProducts,
  'POST /api/item/search/recommend-item': recommendProducts,
  'GET /api/item/content/article/query': ({data, query}) => ({article: byId(data.articles, query.id)}),
}
