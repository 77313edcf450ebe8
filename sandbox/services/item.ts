import {byId, page, type Service} from '../service'

export const item: Service = {
  'POST /api/item/search/hot-word': ({data, body}) => page(data.hotWords, body),
  'GET /api/item/content/article/query': ({data, query}) => ({article: byId(data.articles, query.id)}),
}
