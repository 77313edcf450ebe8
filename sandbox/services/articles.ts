import {orderBy} from 'es-toolkit'
import {page, type Call, type Service} from '../service'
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

export const articles: Service = {
  'GET /api/item/content/article/page': findArticles,
}
