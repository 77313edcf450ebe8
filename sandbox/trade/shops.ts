import {sortBy} from 'es-toolkit'
import type {ShopQuery} from '@/api/item/shop'
import type {Data} from '../records'
import type {Position, Shop} from '../records/shops'
import {delivers, distanceTo, isStore, positionOf} from './delivery'
import {idsOf} from './ids'
import {includesAll, wordsOf} from './words'

const TOWN_KM = 50

/** With this type, the points mall asks for the stores that hand over its goods. */
const POINTS_MALL = 'REDEEM'

/** A shop that delivers within half an hour ("RAPID") also offers the slower delivery ("CITY"). */
function canDeliver(shop: Shop, way: string, position: Position | undefined) {
  const isByRider = way === 'RAPID' || way === 'CITY'
  if (isByRider && position && !delivers(shop, position)) return false
  return shop.shipType.some((own) => own === way || (way === 'CITY' && own === 'RAPID'))
}

/** Whoever asks for one type of shop, or for a name, gets all stores in town, since one can also walk there. */
export function searchShops(data: Data, query: ShopQuery) {
  const {ids, shipType = [], shopLabel = []} = query
  const type = query.type === POINTS_MALL ? 'O2O' : query.type
  const position = positionOf(query)
  const words = wordsOf(query.name)
  const fits = (shop: Shop) =>
    shop.status === 'OPEN' &&
    (type ? shop.shopType === type : shop.shopType !== 'POS') &&
    includesAll(shop.name, words) &&
    shipType.every((way) => canDeliver(shop, way, position)) &&
    shopLabel.every((asked) => shop.shopLabel.some((label) => label === asked))
  if (ids !== undefined)
    return idsOf(ids)
      .flatMap((id) => data.shops[id] ?? [])
      .filter(fits) // These shops were picked by hand, and keep their order.

  const distance = (shop: Shop) => (position && isStore(shop) ? distanceTo(shop, position) : 0)
  const isInReach = (shop: Shop) =>
    type || words.length || !position ? distance(shop) <= TOWN_KM : delivers(shop, position)
  const found = Object.values(data.shops).filter((shop) => fits(shop) && isInReach(shop))
  return sortBy(found, [(shop) => Number(!isStore(shop)), distance])
}
