/*
 * Serves articles to readers and lets people write their own. Lists for readers give short
 * records, while a single article also brings its goods and pictures. A draft and a published
 * article are the same record with another status: `create` and the update both go through
 * `write`, which checks everything, stores it as a draft and then publishes it if asked. Changes
 * and deletions first pass `ownArticle`. Likes are kept on the article, but comments in a list of
 * their own, so reactions are counted from both.
 */
import {orderBy, sumBy} from 'es-toolkit'
import type {ArticleToSave, getApiItemContentArticleQuery, postApiItemContentArticleUpdateUGC} from '@/api/item/article'
import type {ArticleStatistics} from '@/api/item/user-operations'
import type {Article} from '../records/content'
import {byId, fail, newId, page, type Call, type Service} from '../service'
import {isPublished, publish} from '../trade/articles'
import {idsOf} from '../trade/ids'
import {goodsOf, isOnSale} from '../trade/goods'
import {search} from '../trade/search'
import {postedPicture} from '../uploads'
import {articleRecord, pageOf, pickedArticles, userArticle} from '../views/article'
import {frontItem} from '../views/front-item'
import {pointRules} from '../sample/articles'

function findArticles({data, query}: Call<{}>) {
  const {id, categoryId, title = ''} = query
  // The test is for undefined, because an empty `id` is a pick of no articles and must not fall
  // through to the full list. A pick ignores the category and the title.
  if (id !== undefined) return page(pickedArticles(data, id), query)
  // Articles without a category never appear in this list. Several categories arrive as one text
  // such as "2,3", and an article needs to be in one of them.
  const found = data.articles.filter(
    (article) =>
      article.categoryId &&
      (!categoryId || idsOf(categoryId).includes(article.categoryId)) &&
      article.title.includes(title.trim()),
  )
  return page(orderBy(found, ['createdAt'], ['desc']).map(articleRecord), query)
}

/**
 * The page names a shop item, but articles are matched by its product. An article that mentions
 * another shop item of the same product is found too. Ids of shop items that no longer exist match
 * nothing.
 */
function findArticlesOnProduct({data, query}: Call<{}>) {
  const {productId} = byId(data.shopItems, query.relationalId)
  const found = data.articles.filter(
    ({productIds, shopItemIds = [], ...article}) =>
      isPublished(article) &&
      (productIds?.includes(productId) || shopItemIds.some((id) => data.shopItems[id]?.productId === productId)),
  )
  return page(found.map(articleRecord), query)
}

/**
 * Guests may read too, hence `userIfAny`. An author can open their own article before it is
 * published. An unknown id gives null and not a failure.
 */
function findArticle({
  data,
  query,
  userIfAny,
  mall,
  now,
}: Call<{}>): Awaited<ReturnType<typeof getApiItemContentArticleQuery>> {
  const userId = userIfAny?.profile.id
  const article = data.articles.find(({id}) => id === Number(query.id))
  if (!article || (!isPublished(article) && article.authorId !== userId)) return null
  // Ids without a shop item disappear here, because `flatMap` flattens the empty array. Each item
  // is represented by its first pack, and goods that are not on sale are left out.
  const items = (article.shopItemIds ?? [])
    .flatMap((id) => data.shopItems[id] ?? [])
    .map(({shopSkuIds}) => goodsOf(data, shopSkuIds[0]))
    .filter(isOnSale)
  // A writer's form gets the text as it was typed. Readers' pages get HTML, and are recognised by `inStock`.
  const isReader = 'inStock' in query
  const view = userArticle(data, article, userId)
  return {
    article: isReader ? {...view, content: pageOf(article)} : view,
    items: items.map((goods) => frontItem(data, goods, mall, now)),
    images: view.images,
  }
}

/**
 * An unknown id fails in `byId`, a foreign article with a failure of its own.
 */
const ownArticle = ({data, user}: Call<unknown>, id: number | string) => {
  const article = byId(data.articles, id)
  return article.authorId === user.profile.id ? article : fail('article.foreign', '只能修改自己的文章')
}

function findOwn({data, user, query}: Call<{}>) {
  // The app sends the statuses as one text with commas. An article without a status counts as
  // published.
  const wanted = query.status.split(',')
  const found = data.articles.filter(
    ({authorId, status = 'PUBLISHED'}) => authorId === user.profile.id && wanted.includes(status),
  )
  // An edited article moves up by the time of its last change. One that was never edited is placed
  // by its creation.
  return page(orderBy(found, [({updatedAt, createdAt}) => updatedAt ?? createdAt], ['desc']), query, (article) =>
    userArticle(data, article, user.profile.id),
  )
}

/**
 * The limit of the title applies only to publishing, the other three to drafts as well.
 */
const MAX = {title: 20, content: 1000, pictures: 9, products: 9}

/**
 * Shared by new and existing articles. All checks come before the first change, so a refused
 * request leaves the article as it was.
 */
function write(call: Call<unknown>, article: Article, given: ArticleToSave) {
  const {data, now} = call
  const pictures = given.images?.files.map(({url}) => postedPicture(call, url, article.pictures)) ?? []
  const shopItemIds = given.relationalIds ?? []
  const {title = '', content = ''} = given
  if (!title || !content || !pictures.length) fail('article.incomplete', '请填写标题和正文，并上传图片')
  // A title of 25 characters can be kept in a draft, but is refused as soon as the article is to
  // be published.
  const isTooLong = given.status === 'PUBLISHED' && title.length > MAX.title
  if (
    isTooLong ||
    content.length > MAX.content ||
    pictures.length > MAX.pictures ||
    shopItemIds.length > MAX.products
  ) {
    fail('article.too.long', '标题、正文、图片或商品超出了上限')
  }
  // Every save makes the article a draft first. A published article that is saved without
  // publishing therefore goes back to editing.
  Object.assign(article, {title, content, pictures, shopItemIds, updatedAt: now, status: 'EDITING'})
  if (given.status === 'PUBLISHED') publish(data, article, now)
  return true
}

function create(call: Call<ArticleToSave>) {
  const {data, user, body, now} = call
  const article: Article = {id: newId(), authorId: user.profile.id, title: '', content: '', createdAt: now}
  // The article joins the list only after `write` has succeeded, so a refused one leaves no trace.
  // This also means that `publish` runs while the article isn't in `data.articles` yet.
  write(call, article, body)
  data.articles.push(article)
  return true
}

/**
 * Gives one entry for each requested id, in the same order, so the app can match them by position.
 * An unknown article gets zeros.
 */
export const countReactions = ({data, query}: Call<{}>): ArticleStatistics[] =>
  idsOf(query.targetId).map((id) => {
    const said = data.articleComments.filter(({articleId, isDeleted}) => articleId === id && !isDeleted)
    const replyCommentCount = said.filter(({parentId}) => parentId).length
    // The two counts don't overlap: of five comments that aren't deleted, two with a parent give 3
    // for `commentCount` and 2 for `replyCommentCount`.
    return {
      likeCount: data.articles.find((article) => article.id === id)?.likedBy?.length ?? 0,
      commentCount: said.length - replyCommentCount,
      replyCommentCount,
    }
  })

export const articles: Service = {
  'GET /api/item/content/article/query-by-shop-item': findArticlesOnProduct,
  'GET /api/item/content/article/page': findArticles,
  'GET /api/item/content/article/query': findArticle,
  'GET /api/item/content/article/list': ({query, now}) => pointRules(Number(query.ownerId), now),
  'GET /api/item/content/article/page-personal-article': findOwn,
  'POST /api/item/content/article/create-UGC': create,
  'POST /api/item/content/article/update-UGC': (call: Call<Parameters<typeof postApiItemContentArticleUpdateUGC>[0]>) =>
    write(call, ownArticle(call, call.body.id), call.body),
  'POST /api/item/content/article/delete'(call: Call<{id: number | string}>) {
    // The id is taken from the stored article, where it is a number. The one in the body may be a
    // text, which the strict comparison below would never match.
    const {id} = ownArticle(call, call.body.id)
    call.data.articles = call.data.articles.filter((article) => article.id !== id)
    return true
  },
  'GET /api/mirb/ugc/articleNum'({data, user}) {
    const own = data.articles.filter(({authorId}) => authorId === user.profile.id)
    const editing = own.filter(({status}) => status === 'EDITING').length
    // Whatever isn't being edited counts as published, including articles without a status. This
    // agrees with `findOwn`.
    return {published: own.length - editing, editing}
  },
  'GET /api/item/content/up/personal-statistics': ({data, user}) => ({
    articleLikedCount: sumBy(data.articles, ({authorId, likedBy = []}) =>
      authorId === user.profile.id ? likedBy.length : 0,
    ),
  }),

  'GET /api/item/content/article-category/list': ({data}) =>
    data.articleCategories.map(({id, name, subCategories}) => ({id, name, subCategories})),
  'GET /api/item/content/article-category/getItems'({data, query, mall, now}) {
    const {productIds} = byId(data.articleCategories, query.id)
    // Without a longitude the search gets no position at all. With one, the latitude is expected
    // to come along.
    const geoLocation = query.lon ? {lon: Number(query.lon), lat: Number(query.lat)} : undefined
    // A category without products gives an empty list, and no search is made.
    const found = productIds.length ? search(data, {varietyIds: productIds, geoLocation}, mall) : []
    return found.map((goods) => frontItem(data, goods, mall, now))
  },
}
