/*
 * Lets sellers find goods to share, keep a shop of their own and get material to advertise with.
 * Searches and shop pages gather goods first and turn them into answers with `soldItem`, which
 * also gets the visitor's own `distributor` if there is one. A seller's shop is stored on the
 * account, as `distributor.shop` for its facts and `distributor.shopItemIds` for its goods.
 * Handlers that change it, and the one that makes sharing material, call `checkSeller` before
 * anything else.
 */
import type {ShareMaterial} from '@/api/distribute/sharing'
import type {postApiDistributeItemPage, putApiDistributeShopUpdate} from '@/api/distribute/shop'
import type {ItemSearchQuery} from '@/api/item/search'
import {picture} from '../pictures'
import {byId, fail, page} from '../service'
import type {Call, CallOf, Service} from '../service'
import {defaultGoodsOf} from '../trade/goods'
import {search, searchAndSort} from '../trade/search'
import {checkSeller, ownerOfShop, rewardsOf, sellerOf} from '../trade/selling'
import {postedPicture} from '../uploads'
import {filters} from '../views/filters'
import {pictureOf} from '../views/front-item'
import {sellersShop, soldItem} from '../views/selling'

function findToSell({data, body, mall, now, userIfAny}: Call<ItemSearchQuery>) {
  const found = searchAndSort(data, body, mall, now).filter(({product}) => product.commissionPercent)
  // `DISTRIBUTION_REWARD_DESC` gives the direction `DESC`. With another sort type, or none,
  // `direction` is undefined and the order of `searchAndSort` stays.
  const [, direction] = /^DISTRIBUTION_REWARD_(ASC|DESC)$/.exec(body.sortType ?? '') ?? []
  const sign = direction === 'DESC' ? -1 : 1
  const rewardOf = (goods: (typeof found)[0]) => rewardsOf(goods, goods.shopSku.price).reward
  // Compares the rewards worked out from the prices, not the percentages. This has to happen
  // before `page` cuts the list, or just the goods within one page would be in order.
  const sorted = direction ? found.toSorted((one, other) => sign * (rewardOf(one) - rewardOf(other))) : found
  return {
    ...(body.fetchAggregation && filters(data, found)),
    ...page(sorted, body, (goods) => soldItem(data, goods, userIfAny?.distributor, mall, now)),
  }
}

function findByIds({data, body, mall, now, userIfAny}: CallOf<typeof postApiDistributeItemPage>) {
  const {shopItemIds, itemIds, varietyIds, inStock} = body
  const found = search(data, {ids: shopItemIds, itemIds, varietyIds, inStock}, mall)
  // Paging fields of the body are not passed on: the page size is fixed at 50. Unlike
  // `findToSell`, this search doesn't drop goods without a commission.
  return page(
    found.map((goods) => soldItem(data, goods, userIfAny?.distributor, mall, now)),
    {pageSize: 50},
  )
}

function pageOfShop({data, query, mall, now, userIfAny}: Call<unknown>) {
  const {distributor} = ownerOfShop(data, query.distributeShopId)
  // An owner without a `distributor` gets an empty list here and no `shop` below.
  const items = (distributor?.shopItemIds ?? []).map((id) => defaultGoodsOf(data, byId(data.shopItems, id)))
  return {
    shop: distributor && sellersShop(distributor),
    shopItemPaging: page(items, query, (goods) => soldItem(data, goods, userIfAny?.distributor, mall, now)),
  }
}

/**
 * Makes the handlers for both adding and removing, which differ in the check of the commission and
 * in whether the id goes back into the list.
 */
const changeShop =
  (isAdded: boolean) =>
  ({data, account, params}: Call<unknown>) => {
    checkSeller(account)
    // Takes the id from the record, not the text from the path, because the filter below compares
    // with `!==`.
    const {id} = byId(data.shopItems, params.id)
    // Just adding needs a commission, so goods that have lost theirs can still be removed.
    if (isAdded && !defaultGoodsOf(data, data.shopItems[id]).product.commissionPercent) {
      fail('distribute.item.closed', '该商品暂未参加分销')
    }
    // The id is taken out in either case, so the list holds no duplicates. Adding 3 to [1, 2, 3]
    // gives [3, 1, 2]: goods that are added again move to the front.
    const others = (account.distributor?.shopItemIds ?? []).filter((one) => one !== id)
    if (account.distributor) account.distributor.shopItemIds = isAdded ? [id, ...others] : others
    return true
  }

function changeShopFacts(call: CallOf<typeof putApiDistributeShopUpdate>) {
  const {account, body} = call
  checkSeller(account)
  const {name, desc} = body
  if (!name) fail('distribute.shop.name', '请设置店铺名称')
  const {shop} = account.distributor ?? {}
  const logo = body.logo && postedPicture(call, body.logo)
  // Starts from the stored facts, so a missing logo or description keeps the old one. An empty
  // `desc` does replace it, since the test is for undefined, while an empty `logo` counts as
  // missing.
  if (account.distributor)
    account.distributor.shop = {...shop, name, ...(logo && {logo}), ...(desc !== undefined && {desc})}
  return true
}

function materialOf({data, body, account, origin}: Call<{shopItemId: number}>): ShareMaterial {
  const {id} = checkSeller(account)
  const shopItem = byId(data.shopItems, body.shopItemId)
  const goods = defaultGoodsOf(data, shopItem)
  const {product, shop} = goods
  // Gives one picture for each variety of the item: `pictureOf` gets the default goods with their
  // `sku` swapped for the one in turn.
  const pictures = shopItem.shopSkuIds.map((shopSkuId) => {
    const sku = byId(product.skus, data.shopSkus[shopSkuId].skuId)
    return pictureOf({...goods, sku})
  })
  // Pictures and texts are numbered from 1, separately, so an image and a text can share an id.
  // The code opens the item's page with the seller's id as `dId` and the id of their profile as
  // `duid`.
  return {
    images: pictures.map((imageUrl, index) => ({id: index + 1, imageUrl})),
    texts: [
      `${product.name}｜${product.advertise}`,
      `家里常备的${product.name}，${shop.name}就有，下单最快半小时送到。`,
      `${product.brand.name}${product.name}，自己一直在用，推荐给你。`,
    ].map((text, index) => ({id: index + 1, text})),
    sunCodeUrl: picture.qrCode(`${origin}/items/${shop.id}/${shopItem.id}?dId=${id}&duid=${account.profile.id}`),
  }
}

export const sellersGoods: Service = {
  'GET /api/distribute/shop/detail': ({account}) => account.distributor?.id && sellersShop(account.distributor),
  'GET /api/distribute/shop/detail/:id': ({data, params}) => {
    // A shop that isn't found leaves `distributor` undefined, and the answer is then empty instead
    // of an error.
    const {distributor} = sellerOf(data, params.id) ?? {}
    return distributor && sellersShop(distributor)
  },
  'PUT /api/distribute/shop/update': changeShopFacts,
  'GET /api/distribute/shopItem/page': pageOfShop,
  'POST /api/distribute/shopItem/add/:id': changeShop(true),
  'POST /api/distribute/shopItem/remove/:id': changeShop(false),
  'POST /api/distribute/item/page': findByIds,
  'POST /api/distribute/item/search': findToSell,

  'POST /api/distribute/shop/sun-code': ({data, body, origin}: Call<{id: number}>) => {
    ownerOfShop(data, body.id)
    return {sunCodeUrl: picture.qrCode(`${origin}/distribution/shop/index?shopId=${body.id}`)}
  },
  'POST /api/distribute/item/material': materialOf,
  'POST /api/distribute/item/param': ({data, body}: Call<{code: string}>) =>
    Object.hasOwn(data.shareCodes, body.code) ? data.shareCodes[body.code] : fail('share.code.invalid', '分享码已失效'),
  /** WeChat reads from this link which page to open: see `apps/weixin`. */
  'GET /api/distribute/shop/scheme': ({query}) => `weixin://dl/business/?${new URLSearchParams(query)}`,
}
