/*
 * Decides how the goods of a checkout can reach the buyer. The ways to ship or fetch depend on all
 * its parts together, while the kind of rider is worked out for one part at a time. Nothing is
 * stored: the buyer's choice is read from the request and holds only while it is still on offer.
 */
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Position, Shop} from '../records/shops'
import type {Draft} from '../records/trade'
import {packIn} from './asked-lines'
import {hasDelivery} from './cart'
import type {Checkout, Part} from './checkout'
import {delivers} from './delivery'

export const minimumNotice = ({minimumFee}: Shop) => `未满${toYuan(minimumFee)}元，仅支持到店自提`

export function openWaysOf(data: Data, {parts, position}: Checkout) {
  const [first] = parts
  if (!first || !hasDelivery(first.entries)) return ['SITE_SHIPPING']
  // One part below its minimum stops shipping for the whole checkout. With two parts, pick-up is
  // closed too, so the result is then empty.
  const canShip = !parts.some(({isBelowMinimum}) => isBelowMinimum)
  const canFetch = parts.length === 1 && (first.shop.shipType.includes('SELF') || hasStoreFor(data, first, position))
  return [...(canShip ? ['SITE_SHIPPING'] : []), ...(canFetch ? ['SITE_PICK_UP'] : [])]
}

/** A store nearby may have the goods that a warehouse sends. */
function hasStoreFor(data: Data, {shop, entries}: Part, position: Position) {
  if (shop.shopType !== 'B2C') return false
  return Object.values(data.shops).some(
    (store) =>
      store.shopType === 'O2O' &&
      store.status === 'OPEN' &&
      delivers(store, position) &&
      entries.every(({goods}) => packIn(data, store, goods.sku.generalCode)),
  )
}

export function ridersOf({shop, entries}: Part, {request}: Pick<Draft, 'request'>) {
  const offered = riderTypesOf({shop, entries})
  // A choice that isn't offered falls back to the first type: with 'CITY' chosen, ['RAPID',
  // 'CITY'] gives 'CITY', but cold-chain goods still give 'COLD_CHAIN_SELF_RAPID'.
  const chosen = request.deliveryTypeChangeInfo?.shopIdAndTypeMap?.[shop.id]
  return offered.find((type) => type === chosen) ?? offered.at(0)
}

/** A shop that delivers within half an hour ("RAPID") also offers the slower delivery ("CITY"). */
export function riderTypesOf({shop, entries}: Pick<Part, 'shop' | 'entries'>) {
  if (entries.some(({goods}) => goods.product.transportMethod === 'COLD_CHAIN')) return ['COLD_CHAIN_SELF_RAPID']
  return shop.shipType.includes('RAPID') ? ['RAPID', 'CITY'] : ['CITY']
}
