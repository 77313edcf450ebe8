/*
 * Answers the requests about goods: searches, suggestions, recommendations, the product page and
 * the code that links to it. For lists, the trade modules choose and order the goods, page cuts
 * out what was asked for, and frontItem makes the cards for the mall and time of the call. A
 * product page comes in two parts: findItem settles which shop's item is meant for the static
 * part, and the dynamic part starts from a SKU id and adds the buyer's circumstances. drawCode
 * also stores shared links in the data, so that their codes need only carry a short key.
 */
import type {DynamicQuery, PageCodeQuery, postApiItemShopItemStatic, SunCodeQuery} from '@/api/item/product'
import type {ItemSearchQuery, ItemSearchResult, RecommendQuery} from '@/api/item/search'
import {picture} from '../pictures'
import {byId, fail, page, type Call, type CallOf, type Service} from '../service'
import {DEFAULT_POSITION, positionIn} from '../trade/delivery'
import {goodsOf} from '../trade/goods'
import {recommend, search, searchAndSort, suggest} from '../trade/search'
import {filters} from '../views/filters'
import {frontItem} from '../views/front-item'
import {dynamicItem, staticItem} from '../views/item'

/**
 * The filters are worked out from everything found, before paging, so their counts don't depend on
 * the page. This is also registered directly as a handler, which needs it to be called with the
 * call alone: a second argument would replace the default of withFilters.
 */
function findProducts(
  {data, body, mall, now}: Call<ItemSearchQuery>,
  withFilters = body.fetchAggregation,
): ItemSearchResult {
  const found = searchAndSort(data, body, mall, now)
  return {
    ...(withFilters && filters(data, found)),
    ...page(found, body, (goods) => frontItem(data, goods, mall, now)),
  }
}

/**
 * The first page brings the filters even if nobody asked for them, later pages only on request. A
 * missing pageNo doesn't count as the first page here.
 */
const findSmartly = (call: Call<ItemSearchQuery>) =>
  findProducts(call, call.body.fetchAggregation || call.body.pageNo === 1)

const findSuggestions = ({data, body, mall}: Call<{keyword: string; pageSize: number}>) =>
  suggest(data, body.keyword, mall)
    .slice(0, body.pageSize)
    .map((keyword) => ({keyword}))

function recommendProducts({data, body, mall, now}: Call<RecommendQuery>) {
  // The count serves as the page size, but a pageSize in the body would win, as the body is spread
  // last.
  const asked = {pageSize: body.count, ...body}
  return page(recommend(data, body, mall), asked, (goods) => frontItem(data, goods, mall, now)).data
}

/**
 * Live rooms name an item of a merchant, and some links only a product. Then the nearest shop that sells it is used.
 * The paying membership is named by its item and shop.
 */
function findItem({data, body, mall}: CallOf<typeof postApiItemShopItemStatic>) {
  const {shopItemId, shopId, itemId, varietyId, merchantId, geoLocation} = body
  // An item named by its own id is looked up directly, so neither the position nor the shop
  // matters.
  if (!varietyId && shopItemId) return byId(data.shopItems, shopItemId)
  const wanted = varietyId ? {varietyIds: [varietyId]} : {itemIds: [itemId ?? 0]}
  // Links to a product of any shop have 1 in the place of the shop's id.
  const hasShop = shopId && !(varietyId && shopId === 1)
  // A known shop outranks the merchant. For {varietyId: 101, merchantId: '32', shopId: 1} there is
  // no shop, so product 101 is sought among merchant 32.
  const seller = hasShop ? {shopId} : {areaMerchantIds: merchantId ? [Number(merchantId)] : undefined}
  const position = {lat: geoLocation?.lat, lon: geoLocation?.lon}
  // Only the first result is used, so the choice of shop rests on the order in which search
  // returns them.
  const [found] = search(data, {...wanted, ...seller, geoLocation: position}, mall)
  return found?.shopItem ?? fail('data.not.found', '该商品暂时没有门店在售')
}

function findDynamicItem({data, body, mall, userIfAny, now}: Call<DynamicQuery>) {
  const {regionId, cityId} = body
  const area = cityId ? positionIn([regionId, cityId]) : DEFAULT_POSITION
  // A position in the request wins over the chosen city, and the city over the default. Each
  // coordinate falls back separately, and only if it is undefined.
  const {lat = area.lat, lon = area.lon} = body.geoLocation ?? {}
  const buyer = {mall, isPayingMember: userIfAny?.member.isPaid, position: {lat, lon}, quantity: body.itemQuantity ?? 1}
  return dynamicItem(data, goodsOf(data, body.shopSkuId), buyer, now)
}

function drawCode({query, origin, data: {shareCodes}}: Call<SunCodeQuery | PageCodeQuery>) {
  const {sharePath, activityParam} = query
  if (sharePath) {
    // The number of codes so far makes the key: the first is shared-0, the next shared-1. Keys
    // stay unique only as long as no entry is removed.
    const scene = `shared-${Object.keys(shareCodes).length}`
    shareCodes[scene] = {sharePath, activityParam}
    return {sunCodeUrl: picture.qrCode(`${origin}/activity?scene=${scene}`)}
  }
  const {shopId, shopItemId, ...more} = query
  // The shop and item are already in the path, and merchantId and empty values are left out, so
  // the link carries just the remaining parameters that are set.
  const named = Object.entries(more).filter(([key, value]) => value && key !== 'merchantId')
  return {sunCodeUrl: picture.qrCode(`${origin}/items/${shopId}/${shopItemId}?${new URLSearchParams(named)}`)}
}

export const item: Service = {
  'POST /api/item/shopItem/static': (call) => staticItem(call.data, findItem(call)),
  'POST /api/item/shopItem/dynamic': findDynamicItem,
  'GET /api/item/shopItem/sun-code': drawCode,
  'POST /api/item/search/front-item': findProducts,
  'POST /api/item/search/smart/front-item': findSmartly,
  'POST /api/item/search/suggest': findSuggestions,
  'POST /api/item/search/recommend-item': recommendProducts,
}
