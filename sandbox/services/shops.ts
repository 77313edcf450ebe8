import type {ShopQuery, ShopTabQuery} from '@/api/item/shop'
import {SHOP_LABELS} from '../records/shops'
import {page, type Call, type Service} from '../service'
import {positionOf, searchShops} from '../trade/shops'
import {shopRecord} from '../views/shop'

const pageOf = <Row>(rows: Row[], query: ShopQuery) => page(rows, {...query, queryParams: {page: query.page}})

function findShops({data, body, now}: Call<ShopQuery>) {
  const found = pageOf(searchShops(data, body), body)
  return {...found, data: found.data.map((shop) => shopRecord(data, shop, now, positionOf(body)))}
}

function findShopNames({data, body: [query]}: Call<[ShopTabQuery]>) {
  const names = searchShops(data, query).map(({id, name}) => ({id, shopName: name}))
  return pageOf(names, query)
}

export const shops: Service = {
  'POST /api/item/search/shop': findShops,
  'POST /api/item/search/shop-label': () => SHOP_LABELS,
  'POST /api/pellmar/func/bbc_item_FrontShopSearchFunc': findShopNames,
}
