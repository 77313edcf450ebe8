import {DEFAULT_LOCATION} from '@/constants/address'
import {places} from '@/platform/geocoding/places'
import type {Fen} from '../money'
import type {Product} from '../records/goods'
import type {Position, Shop} from '../records/shops'
import type {User} from '../records/users'

const STORE_REACH_KM = 3
const KM_A_DEGREE = 111.2

export const DEFAULT_POSITION: Position = {lat: DEFAULT_LOCATION.latitude, lon: DEFAULT_LOCATION.longitude}

interface Located {
  location?: {lat?: number | string | null; lon?: number | string | null} | null
}

/** If the position isn't known, the app sends nulls. */
export function positionOf(place?: Located | null): Position | undefined {
  const {lat, lon} = place?.location ?? {}
  return lat && lon ? {lat: Number(lat), lon: Number(lon)} : undefined
}

/** Finds a place by the ids of its district and city. A city without a known place is out of reach. */
export function positionIn(areaIds: (number | string | null | undefined)[]): Position {
  const isNamed = (code: string) => areaIds.some((id) => String(id) === code)
  const place =
    places.find(({adCode}) => isNamed(adCode)) ?? places.find(({adCode}) => isNamed(`${adCode.slice(0, 4)}00`))
  return {lat: place?.latitude ?? 0, lon: place?.longitude ?? 0}
}

/** An address that was typed may have no position. */
export const positionOfAddress = (address: User['addresses'][0]) =>
  positionOf(address) ?? positionIn((address.districtList ?? []).map(({id}) => id))

export function kilometresBetween({lat, lon}: Position, position: Position) {
  const east = (lon - position.lon) * Math.cos((lat * Math.PI) / 180)
  return Math.hypot(lat - position.lat, east) * KM_A_DEGREE
}

export const distanceTo = (shop: Shop, position: Position) => kilometresBetween(shop.geoLocation, position)

export const delivers = (shop: Shop, position: Position) =>
  shop.shipType.includes('EXPRESS') || (shop.shopType === 'O2O' && distanceTo(shop, position) <= STORE_REACH_KM)

/** Whatever comes from abroad is sent as a parcel, also by an "O2O" shop. */
export const isStore = ({shopType, tradeType}: Shop) =>
  tradeType === 'NORMAL' && (shopType === 'O2O' || shopType === 'POS')

const WAYS = {RAPID: 'RAPID', CITY: 'CITY', SELF: 'SITE_PICK_UP', EXPRESS: 'SITE_SHIPPING'}

/** The item's page and the cart use these names. */
export function deliveryWaysOf({shipType}: Shop, {itemType, transportMethod}: Product) {
  if (itemType === 'SERVICE' || itemType === 'VIRTUAL') return []
  return transportMethod === 'COLD_CHAIN' ? ['COLD_CHAIN_SELF_RAPID'] : shipType.map((way) => WAYS[way])
}

export function freightOf(shop: Shop, amount: Fen): Fen {
  const [fee, freeFrom] = isStore(shop) ? [5_00, 49_00] : [8_00, 69_00]
  return amount >= freeFrom ? 0 : fee
}
