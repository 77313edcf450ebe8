/*
 * Finds shops and shows them singly, by page or grouped by merchant. The searches share
 * `searchShops`, which settles both the choice and the order, and the handlers only narrow, group
 * or cut what it returns. Full records also need the current time and the position in the query,
 * which `positionOf` reads from the body.
 */
import {groupBy} from 'es-toolkit'
import type {merchantAndShopByGift, MerchantWithShops, searchmainShop, ShopQuery, ShopTabQuery} from '@/api/item/shop'
import {SHOP_LABELS} from '../records/shops'
import {byId, page, type Call, type CallOf, type Service} from '../service'
import {positionOf} from '../trade/delivery'
import {searchShops} from '../trade/shops'
import {weightOf} from '../views/member-card'
import {shopDetail, shopRecord} from '../views/shop'

/**
 * The search keeps its page number and size in `body.page`, so they are handed to `page` as
 * `queryParams`.
 */
const findShops = ({data, body, now}: Call<ShopQuery>) =>
  page(searchShops(data, body), {...body, queryParams: {page: body.page}}, (shop) =>
    shopRecord(data, shop, now, positionOf(body)),
  )

/**
 * The body is an array, and its first element is the query.
 */
const findShopNames = ({data, body: [query]}: Call<[ShopTabQuery]>) =>
  page(searchShops(data, query), {queryParams: query}, ({id, name}) => ({id, shopName: name}))

/**
 * Cuts the list in the order of the search: of seven stores the first five are shown, and
 * `moreShop` pages through all seven.
 */
const NEAREST = 5

function findMerchants({data, body, now}: Call<ShopQuery>) {
  // Stores keep the order of the search within their group. The merchants don't: their ids are
  // whole numbers, and an object lists such keys in ascending order.
  const found = groupBy(searchShops(data, body), ({merchantId}) => merchantId)
  // A group exists only if a store fell into it, so `stores[0]` is there. If nothing is found, the
  // result is an empty list.
  return Object.values(found).map((stores): MerchantWithShops => ({
    merchantId: stores[0].merchantId,
    weight: weightOf(stores[0].merchantId),
    merchantName: data.areaMerchants.find(({merchantId}) => merchantId === stores[0].merchantId)?.name,
    frontShopList: stores.slice(0, NEAREST).map((store) => shopRecord(data, store, now, positionOf(body))),
  }))
}

export const shops: Service = {
  'POST /api/item/search/shop': findShops,
  'POST /api/item/search/merchantAndShop': findMerchants,
  'POST /api/item/search/merchantAndShopByGift': (call: CallOf<typeof merchantAndShopByGift>) =>
    findMerchants(call).filter(({merchantId}) => merchantId === Number(call.body.merchantId)),
  'POST /api/item/search/moreShop'({data, body, now}: CallOf<typeof searchmainShop>) {
    // `Number` lets the id arrive as text; the strict comparison would otherwise find nothing.
    const found = searchShops(data, body).filter(({merchantId}) => merchantId === Number(body.merchantId))
    return page(found, body, (shop) => shopRecord(data, shop, now, positionOf(body)))
  },
  'GET /api/item/shop/shop/query': ({data, query, userIfAny}) => shopDetail(byId(data.shops, query.id), userIfAny),
  'POST /api/item/search/shop-label': () => SHOP_LABELS,
  'POST /api/pellmar/func/bbc_item_FrontShopSearchFunc': findShopNames,
}
