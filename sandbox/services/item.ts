import type {FrontItemQuery} from '@/api/item/search'
import {byId, page, type Call, type Service} from '../service'
import {search} from '../trade/search'
import {frontItem} from '../views/front-item'

function findProducts({data, body, mall, now}: Call<FrontItemQuery>) {
  const found = page(search(data, body, mall), body)
  return {...found, data: found.data.map((goods) => frontItem(data, goods, mall, now))}
}

export const item: Service = {
  'POST /api/item/search/hot-word': ({data, body}) => page(data.hotWords, body),
  'POST /api/item/search/front-item': findProducts,
  'GET /api/item/content/article/query': ({data, query}) => ({article: byId(data.articles, query.id)}),
}
