/*
 * Turns stored shops into the two shapes that the API returns, a short record and a full detail.
 * Both spread the same shared facts first and then add fields of their own, so the order matters
 * where both name a key. The record needs the caller's clock and position to tell promotions and
 * distance, while the detail needs at most the user. Everything is computed on each call, and
 * nothing is kept between calls.
 */
import {pick, round} from 'es-toolkit'
import type {ShopDetail, ShopRecord, StoreContact} from '@/api/item/shop'
import {toYuan} from '../money'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {Position, Shop} from '../records/shops'
import type {User} from '../records/users'
import {isRunning} from '../trade/campaigns'
import {wayTo} from '../sample/regions'
import {distanceTo, isStore} from '../trade/delivery'

// oxfmt-ignore
const PLAIN_FACTS = [
  'id', 'merchantId', 'name', 'status', 'shopType', 'tradeType', 'shipType', 'shopLabel', 'selfManagement',
  'openTime', 'closeTime', 'adcode', 'address', 'detailAddress',
] as const

export const logoOf = (shop: Shop) => (isStore(shop) ? picture.storefront(shop.id) : picture.shop(shop.id))

/**
 * Copies just the listed keys, so a new field of a shop stays out of both shapes until it is added
 * to the list or written out here. The code for calling the pharmacist appears only when the label
 * contains "PHARMACIST".
 */
function factsOf(shop: Shop) {
  const {mobile, shopLabel} = shop
  return {
    ...pick(shop, PLAIN_FACTS),
    logo: logoOf(shop),
    shopContractMobile: mobile,
    pharmacistDimensionalBarcode: shopLabel.includes('PHARMACIST') ? picture.qrCode(`tel:${mobile}`) : undefined,
  }
}

/** Only stores tell their distance, since nobody walks to a warehouse. */
export const shopRecord = (data: Data, shop: Shop, now: number, position?: Position): ShopRecord => ({
  ...factsOf(shop),
  geoLocation: shop.geoLocation,
  distance: position && isStore(shop) ? round(distanceTo(shop, position), 3) : undefined,
  event: promotionsOf(data, shop, now),
})

/**
 * `address` must come after the spread, because it replaces the plain text from the shared facts
 * with an object. Without a user `isFollowed` is undefined rather than false, and a shop without
 * pharmacists or customer service leaves those lists undefined too.
 */
export const shopDetail = (shop: Shop, user?: User): ShopDetail => ({
  ...factsOf(shop),
  siteName: shop.name,
  businessType: shop.selfManagement ? 'SELF_SUPPORT' : 'POP',
  minimumFee: toYuan(shop.minimumFee),
  mobile: shop.mobile,
  address: {fullAddress: `${shop.address}${shop.detailAddress}`},
  rapidStartTime: shop.rapidStartTime,
  rapidEndTime: shop.rapidEndTime,
  desc: shop.desc,
  isFollowed: user?.followedShopIds.includes(shop.id),
  doctors: shop.pharmacists?.map(({licence, ...person}) => ({
    ...contactOf(shop, person),
    pharmacistNo: licence,
    registrationCertificate: picture.articleCover('certificate', 'teal'),
    pharmacistCertificate: picture.articleCover('identification-card', 'blue'),
  })),
  pharmacist: shop.pharmacists?.map(({licence}) => ({
    pharmacistNo: licence,
    registrationCertificate: picture.articleCover('certificate', 'teal'),
  })),
  shopLicenceTOS: licencesOf(shop),
  customers: shop.customerService?.map((person) => contactOf(shop, person)),
  districtList: wayTo(Number(shop.adcode)).map(({id, code, name, level}) => ({id, code, name, level})),
  siteAddress: shop.detailAddress,
  siteLatitude: shop.geoLocation.lat,
  siteLongitude: shop.geoLocation.lon,
})

/** Shops of the type "BBC" may not sell medicines. */
const licencesOf = ({id, shopType}: Shop) =>
  [
    {name: '营业执照', code: `91310000MA1K${id}X`, picture: 'identification-card'},
    ...(shopType === 'BBC' ? [] : [{name: '药品经营许可证', code: `沪DA021${id}0`, picture: 'first-aid-kit'}]),
    {name: '医疗器械经营许可证', code: `沪械经营许${id}026号`, picture: 'heartbeat'},
  ].map(({picture: mark, ...licence}) => ({...licence, picture: [picture.articleCover(mark, 'blue')]}))

/**
 * The code dials the shop's own number, so everyone who works at one shop gets the same picture.
 */
const contactOf = ({mobile}: Shop, {name, profile}: {name: string; profile?: string}): StoreContact => ({
  pharmacistName: name,
  pharmacistProfile: profile,
  pharmacistDimensionalBarcode: picture.qrCode(`tel:${mobile}`),
})

function promotionsOf(data: Data, shop: Shop, now: number) {
  // The empty array makes `flatMap` drop the items of other shops, which filters and maps in one
  // pass.
  const sold = new Set(Object.values(data.shopItems).flatMap((item) => (item.shopId === shop.id ? item.productId : [])))
  // The cut to two comes last, so a campaign without `playTags` takes up no place: if the first of
  // three matching campaigns has none, the second and third are shown.
  return Object.values(data.campaigns)
    .filter((campaign) => isRunning(campaign, now) && campaign.productIds.some((id) => sold.has(id)))
    .flatMap((campaign) => ('playTags' in campaign ? {id: campaign.id, tag: campaign.playTags} : []))
    .slice(0, 2)
}
