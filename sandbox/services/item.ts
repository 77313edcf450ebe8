import type {ItemSearchQuery, ItemSearchResult, RecommendQuery} from '@/api/item/search'
import {byId, page, type Call, type Service} from '../service'
import {goodsOf} from '../trade/goods'
import {recommend, searchAndSort, suggest} from '../trade/search'
import {filters} from '../views/filters'
import {frontItem} from '../views/front-item'
import {dynamicItem, staticItem} from '../views/item'

function findProducts(
  {data, body, mall, now}: Call<ItemSearchQuery>,
  withFilters = body.fetchAggregation,
): ItemSearchResult {
  const all = searchAndSort(data, body, mall, now)
  const {total, data: found} = page(all, body)
  return {
    ...(withFilters && filters(data, all)),
    total,
    data: found.map((goods) => frontItem(data, goods, mall, now)),
  }
}

/** The mall's own search says with its first page what the filters can offer, asked or not. */
const findSmartly = (call: Call<ItemSearchQuery>) =>
  findProducts(call, call.body.fetchAggregation || call.body.pageNo === 1)

const findSuggestions = ({data, body, mall}: Call<{keyword: string; pageSize: number}>) =>
  suggest(data, body.keyword, mall)
    .slice(0, body.pageSize)
    .map((keyword) => ({keyword}))

function recommendProducts({data, body, mall, now}: Call<RecommendQuery>) {
  const found = page(recommend(data, body, mall), {pageSize: body.count, ...body})
  return found.data.map((goods) => frontItem(data, goods, mall, now))
}

export const item: Service = {
  'POST /api/item/shopItem/static': ({data, body}) => staticItem(data, byId(data.shopItems, body.shopItemId)),
  'POST /api/item/shopItem/dynamic': ({data, body, mall, now}) => dynamicItem(goodsOf(data, body.shopSkuId), mall, now),
  'POST /api/item/search/front-item': findProducts,
  'POST /api/item/search/smart/front-item': findSmartly,
  'POST /api/item/search/suggest': findSuggestions,
  'POST /api/item/search/recommend-item': recommendProducts,
  'GET /api/item/content/article/query': ({data, query}) => ({article: byId(data.articles, query.id)}),
}
