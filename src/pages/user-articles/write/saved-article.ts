import {differenceBy} from 'es-toolkit/array/differenceBy'
import {getApiItemContentArticleQuery} from '@/api/item/article'
import type {ArticleToSave} from '@/api/item/article'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {FrontItem} from '@/api/item/search'
import {askAgainIfLost, withOptionsOfNow} from '@/api/request'
import type {RequestOptions} from '@/api/types'
import {byId} from '@/hooks/use-send-once'
import type {WrittenArticle} from '../shared/written-article'

export function toRecord(article: WrittenArticle, status: ArticleToSave['status']): ArticleToSave {
  const {title, content, images = [], products} = article
  return {
    title,
    content,
    products,
    images: {files: [...images]},
    articleType: 'UGC',
    status,
    ...(products?.length && {relationalIds: products.map(({id}) => id), relationalType: 'SHOP_ITEM'}),
  }
}

/** Finds the newest version of the article that is in the editor. */
export async function findSaved({id, products: known = []}: WrittenArticle, options?: RequestOptions) {
  const addHidden = withOptionsOfNow(withHidden, {quiet: true})
  const {article, items} = (await getApiItemContentArticleQuery({id: id!}, options)) ?? {}
  if (!article) return null
  const {title, content, images} = article
  const products = await addHidden(items ?? [], known)
  const written: WrittenArticle = {
    id,
    title: title ?? '',
    content: content ?? '',
    images: images?.files ?? [],
    products,
  }
  return {article, written}
}

/**
 * The backend leaves out linked goods that are off the shelf. They stay in the article, so those that the editor knows
 * are added. What is missing although it is on sale was removed from the article.
 */
async function withHidden(items: FrontItem[], known: FrontItem[]) {
  const missing = differenceBy(known, items, byId)
  if (!missing.length) return items
  const query = {ids: missing.map(byId), pageNo: 1, pageSize: missing.length}
  const ask = withOptionsOfNow(() => postApiItemSearchFrontItem(query))
  const onSale = await askAgainIfLost(ask, () => true).catch(() => null)
  return [...items, ...differenceBy(missing, onSale?.data ?? [], byId)]
}
