import {sortBy, uniq, uniqBy} from 'es-toolkit'
import type {FrontItemQuery} from '@/api/item/search'
import {DEFAULT_LOCATION} from '@/constants/address'
import type {Data} from '../records'
import type {Product} from '../records/goods'
import type {Mall} from '../service'
import {delivers, distanceTo} from './delivery'
import {defaultGoodsOf, isOnSale, isPrescription, type Goods} from './goods'

type Query = Partial<FrontItemQuery>

/** The shop items that a list shows, each as its default pack. What is picked by hand keeps its order. */
export function search(data: Data, query: Query, mall: Mall) {
  const {ids, itemIds, varietyIds, shopId, keyword, frontCategoryId, backCategoryIds, areaMerchantIds, inStock} = query
  const shopItems = ids?.length ? ids.flatMap((id) => data.shopItems[Number(id)] ?? []) : Object.values(data.shopItems)
  const found = shopItems
    .map((shopItem) => defaultGoodsOf(data, shopItem))
    .filter(
      (goods) =>
        isOnSale(goods) &&
        (mall !== 'points' || goods.shopSku.pointPrice) &&
        (!shopId || goods.shop.id === Number(shopId)) &&
        (!areaMerchantIds?.length || areaMerchantIds.includes(goods.shop.merchantId)) &&
        (!keyword || namesOf(data, goods.product).includes(keyword.trim().toLowerCase())) &&
        (!frontCategoryId || goods.product.categoryIds.includes(Number(frontCategoryId))) &&
        (!backCategoryIds?.length || backCategoryIds.some((id) => goods.product.categoryIds.includes(id))) &&
        (!inStock || goods.shopSku.stock > 0),
    )
  if (ids?.length) return found

  const offers = shopId ? found : nearestFirst(found, query.geoLocation)
  if (itemIds?.length) return pick(offers, itemIds, 'itemId')
  if (varietyIds?.length) return pick(offers, varietyIds, 'id')

  const listed = offers.filter(({product}) => product.itemType !== 'GIFT' && product.businessType !== 'PAYING_MEMBER')
  return mixed(uniqBy(listed, ({product, shop}) => `${product.id} ${shop.shopType}`)) // once for each type of shop
}

/** What the mall suggests by itself: a product once, and no prescription drug, which may not be advertised. */
export const recommend = (data: Data, query: Query, mall: Mall) =>
  uniqBy(search(data, query, mall), ({product}) => product.id).filter(({product}) => !isPrescription(product))

/** Each product from the first shop that has it, or sold out. */
const pick = (offers: Goods[], ids: (number | string)[], key: 'id' | 'itemId') =>
  uniq(ids.map(Number)).flatMap((id) => {
    const own = offers.filter(({product}) => product[key] === id)
    return own.find(({shopSku}) => shopSku.stock > 0) ?? own[0] ?? []
  })

const namesOf = (data: Data, {name, categoryIds}: Product) =>
  [name, ...categoryIds.map((id) => data.categories[id].name)].join('\n').toLowerCase()

/** From the shops that deliver. Stores are known by their distance; parcel shops reach everybody. */
function nearestFirst(all: Goods[], asked: FrontItemQuery['geoLocation']) {
  const position = {lat: asked?.lat ?? DEFAULT_LOCATION.latitude, lon: asked?.lon ?? DEFAULT_LOCATION.longitude}
  const inReach = all.filter(({shop}) => delivers(shop, position))
  return sortBy(inReach, [({shop}) => distanceTo(shop, position)])
}

/** Categories and types of shop take turns, and a product's other offer comes late: else a list would repeat itself. */
function mixed(all: Goods[]) {
  const place = ({product}: Goods) => product.id % 100
  const category = ({product}: Goods) => product.categoryIds[0]
  const half = (goods: Goods) => (place(goods) + category(goods) + Number(goods.shop.shopType !== 'O2O')) % 2
  return sortBy(all, [half, place, category])
}
