/*
 * Finds the offers that fit a query and puts them in the order for a page. search turns shop items
 * into packs, keeps those that are on sale and pass the test from filterOf, and then either
 * follows the order that was asked for or puts near shops first and mixes the rest. searchAndSort,
 * suggest and recommend build on search, so a change to its rules reaches them too.
 */
import {groupBy, orderBy, sortBy, uniq, uniqBy} from 'es-toolkit'
import type {FrontItemQuery, ItemSearchQuery} from '@/api/item/search'
import {needsPrescription} from '@/utils/medicine'
import {inEnglish} from '../english'
import {toFen} from '../money'
import type {Data} from '../records'
import type {Product, ShopItem} from '../records/goods'
import type {Mall} from '../service'
import {countsFor} from './coupons'
import {DEFAULT_POSITION, delivers, distanceTo} from './delivery'
import {defaultGoodsOf, goodsOf, isOnSale, type Goods} from './goods'
import {price} from './price'
import {traitsOf} from './traits'
import {includesAll, wordsOf} from './words'

type Query = Partial<ItemSearchQuery>

/** Items that were picked by hand keep their order. */
export function search(data: Data, query: Query, mall: Mall) {
  const {ids, itemIds, varietyIds, shopId} = query
  // Ids that no shop item has are dropped without an error.
  const shopItems = ids?.length ? ids.flatMap((id) => data.shopItems[Number(id)] ?? []) : Object.values(data.shopItems)
  const fits = filterOf(data, query)
  const found = shopItems
    .flatMap((shopItem) => packOf(data, shopItem, query.barcode))
    .filter((goods) => isOnSale(goods) && (mall !== 'points' || goods.shopSku.pointPrice) && fits(goods))
  // Items picked by id leave before the checks on distance, gifts and memberships and before
  // duplicates are removed, but they have passed the filter above.
  if (ids?.length) return found

  // Within one shop the distance doesn't matter. Otherwise this order decides which offer wins,
  // because pick and uniqBy both keep the first one they meet.
  const offers = shopId ? found : nearestFirst(found, query.geoLocation)
  if (itemIds?.length) return pick(offers, itemIds, 'itemId')
  if (varietyIds?.length) return pick(offers, varietyIds, 'id')

  const listed = offers.filter(({product}) => product.itemType !== 'GIFT' && product.businessType !== 'PAYING_MEMBER')
  // A product appears once for each type of shop.
  return mixed(uniqBy(listed, ({product, shop}) => `${product.id} ${shop.shopType}`))
}

/** Sorts and filters by the price that the product's card shows. */
export function searchAndSort(data: Data, query: Query, mall: Mall, now: number) {
  const {lowPrc = 0, highPrc = Infinity, sortType = ''} = query
  const found = search(data, query, mall).map((goods) => ({
    goods,
    unit: price([{goods, quantity: 1}], {mall}, now).lines[0].unit,
  }))
  // Both ends belong to the range. In the points mall only the cash part is compared, not the
  // points.
  const inRange = found.filter(({unit}) => toFen(lowPrc) <= unit.price && unit.price <= toFen(highPrc))
  type Found = (typeof found)[number]
  // Prices compare points first and then cash. Outside the points mall the points are 0, so the
  // cash decides.
  const orders: Record<string, ((one: Found) => number)[]> = {
    PRICE: [({unit}) => unit.points, ({unit}) => unit.price],
    SALE_QUANTITY: [({goods}) => soldOf(goods)],
    NEW_ITEM: [({goods}) => goods.product.id % 100], // In each category, newer products have higher numbers.
  }
  // SALE_QUANTITY_DESC splits into SALE_QUANTITY and DESC, since the first group takes as much as
  // it can. Anything that doesn't match leaves order undefined, and then the list stays as search
  // returned it.
  const [, order, direction] = /^(.+)_(ASC|DESC)$/.exec(sortType) ?? []
  const sorted = orderBy(inRange, orders[order] ?? [], direction === 'DESC' ? ['desc', 'desc'] : ['asc', 'asc'])
  return sorted.map(({goods}) => goods)
}

/** An invented number of sold pieces. */
const soldOf = ({product, shop}: Goods) => ((product.id * 7919) % 4999) + shop.id / 1000

export function suggest(data: Data, keyword: string, mall: Mall) {
  const products = search(data, {inStock: true}, mall).map(({product}) => product)
  // Categories come before brands and brands before products, and uniq keeps this order.
  const names = [
    ...Object.values(data.categories).map(({name}) => name),
    ...products.map(({brand}) => brand.name),
    ...products.map(({name}) => name),
  ]
  const words = wordsOf(keyword)
  // A keyword without words gets no suggestions, rather than every name.
  return words.length ? uniq(names).filter((name) => includesAll(name, words)) : []
}

/** Prescription drugs may not be advertised. */
export const recommend = (data: Data, query: Query, mall: Mall) =>
  uniqBy(search(data, query, mall), ({product}) => product.id).filter(
    ({product}) => !needsPrescription(product.medicineType),
  )

/**
 * Returns at most one offer for each id, in the order of the ids. Repeated ids count once, and
 * those without an offer are left out.
 */
const pick = (offers: Goods[], ids: (number | string)[], key: 'id' | 'itemId') =>
  uniq(ids.map(Number)).flatMap((id) => {
    const own = offers.filter(({product}) => product[key] === id)
    // The first offer in stock wins, even over a nearer one that is sold out. If all are sold out,
    // the first still appears.
    return own.find(({shopSku}) => shopSku.stock > 0) ?? own[0] ?? []
  })

function packOf(data: Data, shopItem: ShopItem, barcode?: string) {
  if (!barcode) return defaultGoodsOf(data, shopItem)
  // With a barcode, exactly that pack is wanted instead of the default one. If the product doesn't
  // have it, sku is undefined, no shopSku matches, and the shop item drops out.
  const sku = data.products[shopItem.productId].skus.find((one) => one.barcode === barcode)
  const id = shopItem.shopSkuIds.find((one) => data.shopSkus[one].skuId === sku?.id)
  return id ? goodsOf(data, id) : []
}

function filterOf(data: Data, query: Query) {
  const {shopId, areaMerchantIds, frontCategoryId, backCategoryIds = [], shopCategoryId, shopCategoryIds = []} = query
  const {campaignId, couponId, attributes = []} = query
  const words = wordsOf(query.keyword)
  // An unknown coupon is undefined here, and the test below then lets nothing through, instead of
  // ignoring the coupon.
  const coupon = data.coupons[Number(couponId)]
  const shelves = shopCategoryId ? [shopCategoryId, ...shopCategoryIds] : shopCategoryIds
  const ownShelves = data.shops[Number(shopId)]?.categories ?? []
  // A shop without categories of its own has those of the mall.
  const ofShop = shelves.flatMap((id) => ownShelves.find((shelf) => shelf.id === id)?.categoryIds ?? id)
  // Attributes that share the part before the colon are alternatives, but each group must be met:
  // a:1, a:2 and b:3 ask for goods with b:3 and either a:1 or a:2.
  const groups = Object.values(groupBy(attributes, (attribute) => attribute.split(':')[0]))
  // A missing or empty list sets no limit. The ids may come as strings, hence Number.
  const isAmong = (value: number, asked: readonly (number | string)[] | undefined) =>
    !asked?.length || asked.some((one) => Number(one) === value)

  // What depends only on the query is worked out once above, and this test then runs for each
  // pack.
  return (goods: Goods) => {
    const {shop, product, shopSku, campaigns} = goods
    return (
      (!shopId || shop.id === Number(shopId)) &&
      isAmong(shop.id, query.shopIds) &&
      isAmong(shop.merchantId, areaMerchantIds) &&
      includesAll(namesOf(data, product), words) &&
      (!frontCategoryId || product.categoryIds.includes(Number(frontCategoryId))) &&
      [backCategoryIds, ofShop].every((ids) => !ids.length || ids.some((id) => product.categoryIds.includes(id))) &&
      isAmong(product.brand.id, query.brandIds) &&
      groups.every((group) => traitsOf(product).some((trait) => group.some((one) => isTrait(one, trait)))) &&
      (!campaignId || campaigns.some(({id}) => id === Number(campaignId))) &&
      (!couponId || (!!coupon && countsFor(coupon, goods))) &&
      (!query.shopBusinessType || (query.shopBusinessType === 'SELF_SUPPORT') === shop.selfManagement) &&
      (!query.shopType || shop.shopType === query.shopType) &&
      (!query.commerceType || product.commerceType === query.commerceType) &&
      (!query.inStock || shopSku.stock > 0)
    )
  }
}

/** Whoever reads English has got the traits in English, and asks for them so. */
const isTrait = (asked: string, trait: string) => asked === trait || asked === trait.split(':').map(inEnglish).join(':')

/**
 * The line breaks keep the end of one name and the start of the next from reading as one word.
 */
const namesOf = (data: Data, {name, brand, categoryIds, skus}: Product) =>
  [
    name,
    brand.name,
    ...categoryIds.map((id) => data.categories[id].name),
    ...skus.map((sku) => sku.specification),
  ].join('\n')

function nearestFirst(all: Goods[], asked: FrontItemQuery['geoLocation']) {
  // Each coordinate falls back on its own, so a query without a location searches around the
  // default position.
  const position = {lat: asked?.lat ?? DEFAULT_POSITION.lat, lon: asked?.lon ?? DEFAULT_POSITION.lon}
  const inReach = all.filter(({shop}) => delivers(shop, position))
  return sortBy(inReach, [({shop}) => distanceTo(shop, position)])
}

/**
 * Mixes categories and types of shop, and keeps two offers of one product apart. Otherwise a list would repeat itself.
 */
function mixed(all: Goods[]) {
  const place = ({product}: Goods) => product.id % 100
  const category = ({product}: Goods) => product.categoryIds[0]
  // The type of shop shifts the sum by one, so two offers of one product land in different halves.
  // With place 5 and category 2, the O2O offer gives 7 % 2 = 1 and the other 8 % 2 = 0, so the
  // other comes in the first half.
  const half = (goods: Goods) => (place(goods) + category(goods) + Number(goods.shop.shopType !== 'O2O')) % 2
  // Sorting by place before category puts goods of different categories side by side. The distance
  // now only decides between equals.
  return sortBy(all, [half, place, category])
}
