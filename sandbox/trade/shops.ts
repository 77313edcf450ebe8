import {sortBy} from 'es-toolkit'
import type {ShopQuery} from '@/api/item/shop'
import type {Data} from '../records'
import type {Position, Shop} from '../records/shops'
import {delivers, distanceTo, isStore} from './delivery'
import {idsOf} from './ids'
import {includesAll, wordsOf} from './words'

const TOWN_KM = 50

/** A search that doesn't know where the shopper is sends nulls. */
export const positionOf = ({location}: ShopQuery): Position | undefined =>
  location?.lat && location.lon ? {lat: location.lat, lon: location.lon} : undefined

/**
 * The shops in which one can order, the nearest first, then those that send parcels. Who asks for one type, or for a
 * name, gets all of the shopper's town: one can also walk there.
 */
export function searchShops(data: Data, query: ShopQuery) {
  const {ids, type, shopLabel = []} = query
  const position = positionOf(query)
  const words = wordsOf(query.name)
  const fits = (shop: Shop) =>
    shop.status === 'OPEN' &&
    (type ? shop.shopType === type : shop.shopType !== 'POS') &&
    includesAll(shop.name, words) &&
    shopLabel.every((asked) => shop.shopLabel.some((label) => label === asked))
  if (ids !== undefined)
    return idsOf(ids)
      .flatMap((id) => data.shops[id] ?? [])
      .filter(fits) // picked by hand, in this order

  const distance = (shop: Shop) => (position && isStore(shop) ? distanceTo(shop, position) : 0)
  const isInReach = (shop: Shop) =>
    type || words.length || !position ? distance(shop) <= TOWN_KM : delivers(shop, position)
  const found = Object.values(data.shops).filter((shop) => fits(shop) && isInReach(shop))
  return sortBy(found, [(shop) => Number(!isStore(shop)), distance])
}
