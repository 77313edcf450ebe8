/*
 * Turns sale campaigns and goods on offer into the shapes of the promotion and product APIs. One
 * view starts from a campaign and picks an offer for its products; the other starts from an offer
 * and looks for the campaign that sets its price. Both work out a campaign's status from the time
 * they are given, so callers must pass the same clock throughout a response.
 */
import {minBy} from 'es-toolkit'
import type {CampaignGoods} from '@/api/item/product'
import type {CampaignInfo, PromotionCampaign} from '@/api/promotion'
import {needsPrescription} from '@/utils/medicine'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Campaign} from '../records/campaigns'
import type {Mall} from '../service'
import {statusOf} from '../trade/campaigns'
import {defaultGoodsOf, isOnSale, type Goods} from '../trade/goods'
import {price} from '../trade/price'
import {pictureOf} from './front-item'

export const campaignInfo = (campaign: Campaign, now: number): CampaignInfo => ({
  promotionCampaignStatusDict: statusOf(campaign, now),
  promotionCampaignStartTime: campaign.startAt,
  promotionCampaignEndTime: campaign.endAt,
})

export function campaignRecord(data: Data, campaign: Campaign, now: number, merchantId?: number): PromotionCampaign {
  // A product that no shop has on sale yields an empty array, so flatMap drops it from the list.
  const productList = campaign.productIds.flatMap((id) => {
    const shopItems = Object.values(data.shopItems).filter(({productId}) => productId === id)
    const offers = shopItems.map((shopItem) => defaultGoodsOf(data, shopItem)).filter(isOnSale)
    // The offer of the given merchant wins. If that merchant has none on sale, or no merchant is
    // given, the first offer stands in.
    const offer = offers.find(({shop}) => shop.merchantId === merchantId) ?? offers.at(0)
    return offer ? {shopSku: offer.shopSku.id} : []
  })
  return {
    id: campaign.id,
    ...campaignInfo(campaign, now),
    platformChannelType: 'SERVLET',
    campaignDiscountVO: {productScope: {productList}},
  }
}

/** A sale shows its prices before it starts. */
export function campaignGoods(goods: Goods, mall: Mall, now: number): CampaignGoods {
  const {shop, product, sku, shopItem, shopSku, campaigns} = goods
  const open = campaigns.filter((campaign) => campaign.groupType === 'SKU' && statusOf(campaign, now) !== 'ENDED')
  // With no open campaign this is undefined, and the discount below becomes null.
  const next = minBy(open, ({startAt}) => startAt)
  // Campaigns don't apply in the points mall, so it shows the price of the public one.
  const choices = {mall: mall === 'points' ? 'public' : mall} as const
  // The price is asked for the moment the campaign counts. With now at 100 and a start at 150 it
  // is the price at 150; with a start at 50 it is the price at 100.
  const payAmount = next && price([{goods, quantity: 1}], choices, Math.max(now, next.startAt)).amount
  return {
    shopSkuTO: {
      shopItemId: shopItem.id,
      shopId: shop.id,
      skuName: `${product.name} ${sku.specification}`,
      image: pictureOf(goods),
      salePrc: toYuan(shopSku.price),
      originalPrc: toYuan(shopSku.originalPrice ?? shopSku.price),
      availabilityQty: shopSku.stock,
    },
    promotionDiscountTO: payAmount === undefined ? null : {payAmount: toYuan(payAmount)},
    medicineType: needsPrescription(product.medicineType) ? product.medicineType : undefined,
  }
}
