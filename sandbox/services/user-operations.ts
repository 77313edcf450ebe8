/*
 * Keeps what a shopper does to shops, goods and articles: following, favourites, looks and likes.
 * Creating and cancelling change state in two places: lists on the user, with the latest entry
 * first, and likes and look counts on the articles themselves. `listFor` picks the user's list
 * from the target and the operation, and fails for pairs that it doesn't know. The page queries
 * read the same lists back, filtered by words, and rely on the stored order, since they don't
 * sort.
 */
import type {
  FollowedShop,
  getApiItemContentUpListIsOp,
  ItemOfUser,
  postApiItemContentUpBatchCancel,
  postApiItemContentUpCancel,
  postApiItemContentUpCreate,
  UserOperation,
} from '@/api/item/user-operations'
import {byId, fail, newId, page, type Call, type CallOf, type Service} from '../service'
import {like} from '../trade/articles'
import {goodsOf, isOnSale} from '../trade/goods'
import {includesAll, wordsOf} from '../trade/words'
import {frontItem} from '../views/front-item'
import {shopRecord} from '../views/shop'

const lists = {'SHOP CONCERN': 'followedShopIds', 'ITEM FAVORITES': 'favouriteItemIds'} as const

const listFor = (targetType: string, opType: string) =>
  lists[`${targetType} ${opType}` as keyof typeof lists] ??
  fail('content.up.type.unknown', `暂不支持的操作：${targetType} ${opType}`)

function look({user, data, body, now}: CallOf<typeof postApiItemContentUpCreate>) {
  const shopItemId = byId(data.shopItems, body.targetId).id
  // An item stands in the history once: looking again moves it to the front, with a new record id
  // and time.
  const others = user.viewedItems.filter((one) => one.shopItemId !== shopItemId)
  user.viewedItems = [{id: newId(), shopItemId, at: now}, ...others]
}

function reactToArticle({user, data, body, now}: CallOf<typeof postApiItemContentUpCreate>) {
  const article = byId(data.articles, body.targetId)
  // Each operation other than LIKE counts as a look, and repeated looks of one user add up.
  if (body.opType === 'LIKE') like(data, article, user.profile.id, now)
  else article.lookCount = (article.lookCount ?? 0) + 1
}

function create(call: CallOf<typeof postApiItemContentUpCreate>) {
  const {user, data, body} = call
  if (body.targetType === 'UGC_ARTICLE') reactToArticle(call)
  else if (body.targetType === 'ITEM' && body.opType === 'LOOK') look(call)
  else {
    const list = listFor(body.targetType, body.opType)
    // The target is looked up before the list is changed, so that an unknown id isn't stored.
    const {id} = body.targetType === 'SHOP' ? byId(data.shops, body.targetId) : byId(data.shopItems, body.targetId)
    // Taking the id out before putting it in front keeps it unique: following 301 with [303, 301]
    // stored gives [301, 303].
    user[list] = [id, ...user[list].filter((one) => one !== id)]
  }
  return true
}

function cancelAll({user, body}: CallOf<typeof postApiItemContentUpBatchCancel>) {
  // Callers send either record ids or target ids. `Number` is needed because `includes` compares
  // strictly, so '301' wouldn't match 301.
  const ids = ('id' in body ? body.id : body.targetId).map(Number)
  if (body.targetType === 'ITEM' && body.opType === 'LOOK') {
    // The history is cancelled by the ids of its records, which `look` hands out, not by those of
    // the goods.
    user.viewedItems = user.viewedItems.filter(({id}) => !ids.includes(id))
  } else {
    const list = listFor(body.targetType, body.opType)
    user[list] = user[list].filter((id) => !ids.includes(id))
  }
  return true
}

function dislike({user, data, body}: CallOf<typeof postApiItemContentUpCancel>) {
  if (body.targetType !== 'UGC_ARTICLE') fail('content.up.type.unknown', `暂不支持的操作：${body.targetType}`)
  for (const id of body.targetId) {
    const article = byId(data.articles, id)
    article.likedBy = article.likedBy?.filter((one) => one !== user.profile.id)
  }
  return true
}

function findOperations({user, data, query}: Call<{}>): Awaited<ReturnType<typeof getApiItemContentUpListIsOp>> {
  const doneWith = (id: number): UserOperation[] => {
    if (query.targetType === 'SHOP') return user.followedShopIds.includes(id) ? ['CONCERN'] : []
    if (query.targetType === 'ITEM') return user.favouriteItemIds.includes(id) ? ['FAVORITES'] : []
    const isLiked = data.articles.find((article) => article.id === id)?.likedBy?.includes(user.profile.id)
    return isLiked ? ['LOOK', 'LIKE'] : ['LOOK']
  }
  return query.targetId.split(',').map((id) => ({targetId: Number(id), operated: doneWith(Number(id))}))
}

function findItems({user, data, query, mall, now}: Call<{}>) {
  // Favourites store no time, so they get made-up ones a millisecond apart: `now` for the first,
  // `now - 1` for the second. Their record id is the item's id, which `cancelAll` accepts.
  const records =
    query.opType === 'LOOK'
      ? user.viewedItems
      : user.favouriteItemIds.map((shopItemId, index) => ({id: shopItemId, shopItemId, at: now - index}))
  const words = wordsOf(query.itemName)
  // An item is shown by its first SKU, which also supplies the name that is searched.
  const found = records
    .map((record) => ({record, goods: goodsOf(data, data.shopItems[record.shopItemId].shopSkuIds[0])}))
    .filter(({goods}) => includesAll(goods.product.name, words))
  return page(found, query, ({record, goods}): ItemOfUser => ({
    ...frontItem(data, goods, mall, now),
    id: record.id,
    shopItemId: record.shopItemId,
    updatedAt: record.at,
    isItemDelete: !isOnSale(goods),
  }))
}

function findShops({user, data, query, now}: Call<{}>) {
  const words = wordsOf(query.shopName)
  const found = user.followedShopIds.map((id) => data.shops[id]).filter(({name}) => includesAll(name, words))
  return page(found, query, (shop): FollowedShop => ({...shopRecord(data, shop, now), shopId: shop.id}))
}

export const userOperations: Service = {
  'POST /api/item/content/up/create': create,
  'POST /api/item/content/up/cancel': dislike,
  'POST /api/item/content/up/batch-cancel': cancelAll,
  'GET /api/item/content/up/list-is-op': findOperations,
  'GET /api/item/content/up/page-UP-item': findItems,
  'GET /api/item/content/up/page-UP-shop': findShops,
}
