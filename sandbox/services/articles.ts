import {orderBy} from 'es-toolkit'
import {byId, page, type Call, type Service} from '../service'
import {idsOf} from '../trade/ids'
import {articleRecord, pickedArticles} from '../views/article'

function findArticles({data, query}: Call<{}>) {
  const {id, categoryId, title = ''} = query
  if (id !== undefined) return page(pickedArticles(data, id), query)
  const found = data.articles.filter(
    (article) =>
      article.categoryId &&
      (!categoryId || idsOf(categoryId).includes(article.categoryId)) &&
      article.title.includes(title.trim()),
  )
  return page(orderBy(found, ['createdAt'], ['desc']).map(articleRecord), query)
}

/** What was written about the product. */
function findNotes({data, query}: Call<{}>) {
  const {productId} = byId(data.shopItems, query.relationalId)
  const found = data.articles.filter(({productIds}) => productIds?.includes(productId))
  return page(found.map(articleRecord), query)
}

export const articles: Service = {
  'GET /api/item/content/article/query-by-shop-item': findNotes,
  'GET /api/item/content/article/page': findArticles,
}
