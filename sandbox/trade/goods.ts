import {round} from 'es-toolkit'
import {isUnderEighteen} from '@/utils/identity-card'
import {needsPrescription} from '@/utils/medicine'
import type {Data} from '../records'
import type {Campaign} from '../records/campaigns'
import type {Product, ShopItem, ShopSku, Sku} from '../records/goods'
import type {Shop} from '../records/shops'
import type {OrderLine} from '../records/trade'
import type {User} from '../records/users'
import {byId, fail} from '../service'

/** These are the stored records, so a change to them stays. */
export interface Goods {
  shop: Shop
  product: Product
  sku: Sku
  shopItem: ShopItem
  shopSku: ShopSku
  /** Campaigns that are over or still to come are included. */
  campaigns: Campaign[]
}

export function goodsOf(data: Data, shopSkuId: number | string): Goods {
  const shopSku = byId(data.shopSkus, shopSkuId)
  const shopItem = data.shopItems[shopSku.shopItemId]
  const product = data.products[shopItem.productId]
  return {
    shop: data.shops[shopItem.shopId],
    product,
    sku: byId(product.skus, shopSku.skuId),
    shopItem,
    shopSku,
    // Most callers never read this, so it is worked out only for those that do.
    get campaigns() {
      if (hasFixedPrice(product)) return []
      return Object.values(data.campaigns).filter(({productIds}) => productIds.includes(product.id))
    },
  }
}

/** Lists show this pack for a shop's item. */
export function defaultGoodsOf(data: Data, {shopSkuIds}: ShopItem) {
  const enabled = shopSkuIds.filter((id) => data.shopSkus[id].skuStatusDict === 'ENABLED')
  return goodsOf(data, enabled.find((id) => data.shopSkus[id].stock > 0) ?? enabled[0] ?? shopSkuIds[0])
}

export const isGiftCard = ({businessType}: Product) => businessType === 'ELECTRONIC_GIFT_CARD'

/**
 * Prescription drugs may be neither advertised nor reduced. A gift card that costs less than its value would be free
 * money. Neither counts towards the threshold of a campaign or coupon.
 */
export const hasFixedPrice = (product: Product) => needsPrescription(product.medicineType) || isGiftCard(product)

export const isMembership = ({businessType}: Product) => businessType === 'PAYING_MEMBER'

export const takesGiftCards = (product: Product) => !isGiftCard(product) && !isMembership(product)

export const isService = ({businessType}: Product) => businessType === 'SERVICE'

/** Other products are used in a store, or arrive in the app. */
export const isDelivered = ({itemType}: Product) => itemType === 'COMMON' || itemType === 'GIFT'

export const isToDeliver = (data: Data, {shopSkuId}: OrderLine) => isDelivered(goodsOf(data, shopSkuId).product)

/** A pack that is sold out can still be on sale. */
export const isOnSale = ({shop, shopItem, shopSku}: Goods) =>
  shop.status === 'OPEN' && shopItem.statusDict === 'ON_SHELF' && shopSku.skuStatusDict === 'ENABLED'

export function quantityOf(asked: number | string, {adjustStep, unitName}: Product) {
  const quantity = round(Number(asked), 3)
  if (!(quantity > 0)) fail('trade.quantity.invalid', '请选择购买数量')
  if (round(quantity / adjustStep, 6) % 1)
    fail('trade.quantity.invalid', `购买数量须为${adjustStep}${unitName}的整数倍`)
  return quantity
}

export function qualityLimitOf(product: Product, quantity: number, buyer: User | undefined, now: number) {
  const {quota = Infinity, qualityLimitFlag = 'GREEN'} = product
  if (quantity > quota) return `LIMIT_REACHED:该药品每人每天限购${quota}件。`
  const person = buyer?.certifiedPeople.find(({isDefault}) => isDefault)
  const isAdult = person?.realVerified !== '0' && isUnderEighteen(person?.certificateNumber, now) === false
  return qualityLimitFlag === 'NO_ADULT' && isAdult ? 'GREEN' : qualityLimitFlag
}
