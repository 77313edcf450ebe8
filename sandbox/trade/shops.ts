import {sortBy} from 'es-toolkit'
import type {ShopQuery} from '@/api/item/shop'
import type {Data} from '../records'
import type {Position, Shop} from '../records/shops'
import {distanceTo, isStore} from './delivery'
import {idsOf} from './ids'

const TOWN_KM = 50

/** A search that doesn't know where the shopper is sends nulls. */
export const positionOf = ({location}: ShopQuery): Position | undefined =>
  location?.lat && location.lon ? {lat: location.lat, lon: location.lon} : undefined

/** The shops in which one can order: stores of the shopper's town, the nearest first, then those that send parcels. */
export function searchShops(data: Data, query: ShopQuery) {
  const {ids, name = '', type, shopLabel = []} = query
  const position = positionOf(query)
  const fits = (shop: Shop) =>
    shop.status === 'OPEN' &&
    (type ? shop.shopType === type : shop.shopType !== 'POS') &&
    shop.name.includes(name.trim()) &&
    shopLabel.every((asked) => shop.shopLabel.some((label) => label === asked))
  if (ids !== undefined)
    return idsOf(ids)
      .flatMap((id) => data.shops[id] ?? [])
      .filter(fits) // picked by hand, in this order

  const distance = (shop: Shop) => (position && isStore(shop) ? distanceTo(shop, position) : 0)
  const found = Object.values(data.shops).filter((shop) => fits(shop) && distance(shop) <= TOWN_KM)
  return sortBy(found, [(shop) => Number(!isStore(shop)), distance])
}
