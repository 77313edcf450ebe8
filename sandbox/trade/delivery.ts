import type {Position, Shop} from '../records/shops'

const STORE_REACH_KM = 3
const KM_A_DEGREE = 111.2

/** As the crow flies. */
export function kilometresBetween({lat, lon}: Position, position: Position) {
  const east = (lon - position.lon) * Math.cos((lat * Math.PI) / 180)
  return Math.hypot(lat - position.lat, east) * KM_A_DEGREE
}

export const distanceTo = (shop: Shop, position: Position) => kilometresBetween(shop.geoLocation, position)

/** Parcels go anywhere, a store's riders only to its neighbourhood. */
export const delivers = (shop: Shop, position: Position) =>
  shop.shipType.includes('EXPRESS') || (shop.shopType === 'O2O' && distanceTo(shop, position) <= STORE_REACH_KM)

/** One can walk into it. The others are warehouses. */
export const isStore = ({shopType}: Shop) => shopType === 'O2O' || shopType === 'POS'
