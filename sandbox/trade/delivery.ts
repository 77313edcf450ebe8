import type {Position, Shop} from '../records/shops'

const STORE_REACH_KM = 3
const KM_A_DEGREE = 111.2

/** In kilometres, as the crow flies. */
export function distanceTo({geoLocation: {lat, lon}}: Shop, position: Position) {
  const east = (lon - position.lon) * Math.cos((lat * Math.PI) / 180)
  return Math.hypot(lat - position.lat, east) * KM_A_DEGREE
}

/** Parcels go anywhere, a store's riders only to its neighbourhood. */
export const delivers = (shop: Shop, position: Position) =>
  shop.shipType.includes('EXPRESS') || (shop.shopType === 'O2O' && distanceTo(shop, position) <= STORE_REACH_KM)
