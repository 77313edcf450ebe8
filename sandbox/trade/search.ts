import {sortBy, uniqBy} from 'es-toolkit'
import type {FrontItemQuery} from '@/api/item/search'
import {DEFAULT_LOCATION} from '@/constants/address'
import type {Data} from '../records'
import type {Product} from '../records/goods'
import type {Mall} from '../service'
import {delivers, distanceTo} from './delivery'
import {defaultGoodsOf, isOnSale, type Goods} from './goods'

/** The shop items that a list shows, each as its default pack. */
export function search(data: Data, query: FrontItemQuery, mall: Mall) {
  const {ids, shopId, keyword, frontCategoryId, inStock, geoLocation} = query
  const shopItems = ids?.length ? ids.flatMap((id) => data.shopItems[Number(id)] ?? []) : Object.values(data.shopItems)
  const found = shopItems
    .map((shopItem) => defaultGoodsOf(data, shopItem))
    .filter(
      (goods) =>
        isOnSale(goods) &&
        (mall !== 'points' || goods.shopSku.pointPrice) &&
        (!shopId || goods.shop.id === Number(shopId)) &&
        (!keyword || namesOf(data, goods.product).includes(keyword.trim().toLowerCase())) &&
        (!frontCategoryId || goods.product.categoryIds.includes(Number(frontCategoryId))) &&
        (!inStock || goods.shopSku.stock > 0),
    )
  if (ids?.length) return found // picked by hand, in this order

  const listed = found.filter(({product}) => product.itemType !== 'GIFT' && product.businessType !== 'PAYING_MEMBER')
  return mixed(shopId ? listed : fromNearestShops(listed, geoLocation))
}

const namesOf = (data: Data, {name, categoryIds}: Product) =>
  [name, ...categoryIds.map((id) => data.categories[id].name)].join('\n').toLowerCase()

/** A product once for each type of shop. Stores are known by their distance; parcel shops reach everybody. */
function fromNearestShops(all: Goods[], asked: FrontItemQuery['geoLocation']) {
  const position = {lat: asked?.lat ?? DEFAULT_LOCATION.latitude, lon: asked?.lon ?? DEFAULT_LOCATION.longitude}
  const inReach = all.filter(({shop}) => delivers(shop, position))
  const nearestFirst = sortBy(inReach, [({shop}) => distanceTo(shop, position)])
  return uniqBy(nearestFirst, ({product, shop}) => `${product.id} ${shop.shopType}`)
}

/** Categories and types of shop take turns, and a product's other offer comes late: else a list would repeat itself. */
function mixed(all: Goods[]) {
  const place = ({product}: Goods) => product.id % 100
  const category = ({product}: Goods) => product.categoryIds[0]
  const half = (goods: Goods) => (place(goods) + category(goods) + Number(goods.shop.shopType !== 'O2O')) % 2
  return sortBy(all, [half, place, category])
}
