import {round} from 'es-toolkit'
import type {ShopDetail, ShopRecord} from '@/api/item/shop'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {Position, Shop} from '../records/shops'
import {isRunning} from '../trade/campaigns'
import {wayTo} from '../sample/regions'
import {distanceTo, isStore} from '../trade/delivery'

/** What a search finds and the shop's own page say alike. */
function factsOf(shop: Shop) {
  const {mobile, minimumFee: _, geoLocation: __, ...facts} = shop
  return {
    ...facts,
    logo: isStore(shop) ? picture.storefront(shop.id) : picture.shop(shop.id),
    shopContractMobile: mobile,
    pharmacistDimensionalBarcode: shop.shopLabel.includes('PHARMACIST') ? picture.qrCode(`tel:${mobile}`) : undefined,
  }
}

/** Nobody walks to a warehouse: only a store tells how far it is. */
export const shopRecord = (data: Data, shop: Shop, now: number, position?: Position): ShopRecord => ({
  ...factsOf(shop),
  geoLocation: shop.geoLocation,
  distance: position && isStore(shop) ? round(distanceTo(shop, position), 3) : undefined,
  event: promotionsOf(data, shop, now),
})

export const shopDetail = (shop: Shop): ShopDetail => ({
  ...factsOf(shop),
  siteName: shop.name,
  districtList: wayTo(Number(shop.adcode)).map(({id, code, name, level}) => ({id, code, name, level})),
  siteAddress: shop.detailAddress,
  siteLatitude: shop.geoLocation.lat,
  siteLongitude: shop.geoLocation.lon,
})

/** The first two that reward a larger purchase there. */
function promotionsOf(data: Data, shop: Shop, now: number) {
  const sold = new Set(Object.values(data.shopItems).flatMap((item) => (item.shopId === shop.id ? item.productId : [])))
  return Object.values(data.campaigns)
    .filter((campaign) => isRunning(campaign, now) && campaign.productIds.some((id) => sold.has(id)))
    .flatMap((campaign) => ('playTags' in campaign ? {id: campaign.id, tag: campaign.playTags} : []))
    .slice(0, 2)
}
