import {getApiItemContentCommentPageCommentWithChildren} from '@/api/item/comment'
import {postApiItemShopItemStatic} from '@/api/item/product'
import type {ShopSku, StaticQuery} from '@/api/item/product'
import {postApiPromotionWebCouponQueryCampaignCoupon} from '@/api/promotion'
import {withOptionsOfNow} from '@/api/request'
import type {RequestOptions} from '@/api/types'
import {flattenOffers, runningOf} from '@/components/coupon/offers'
import {getItemDynamicInfo} from '@/components/product/dynamic-info'
import {isOnSale} from '@/utils/sku'
import {formatDynamic} from './format-dynamic'
import {formatStatic} from './format-static'
import type {ItemAddressInfo, ItemDynamicData, ItemStaticData} from './records'

/** An item can be bought without its evaluations and coupons, so the page doesn't wait for them for long. */
const dispensable = {quiet: true, timeout: 5000}

function findFirstEvaluation(skus: readonly ShopSku[]) {
  const assistTargetId = skus.map(({id}) => id).join(',')
  const query = {pageNo: 1, pageSize: 1, targetType: 'ORDER_LINE', assistTargetId}
  return getApiItemContentCommentPageCommentWithChildren(query, dispensable).catch(() => null)
}

export async function findCoupons({itemInfo, site}: ItemStaticData, skuId: number) {
  const {shopId: shopID, varietyId} = itemInfo
  const query = {skuId, shopID, varietyId, entityId: site.merchantId, shopType: site.shopBusinessType}
  const campaigns = await postApiPromotionWebCouponQueryCampaignCoupon(query, dispensable).catch(() => null)
  return campaigns && runningOf(flattenOffers(campaigns))
}

/** The current price and stock of one SKU. With a quantity, the gifts for that many too. */
export async function loadSku(
  {shopSkuList}: ItemStaticData,
  skuId: number,
  address: ItemAddressInfo,
  itemQuantity?: number,
  options?: RequestOptions,
): Promise<ItemDynamicData> {
  const answer = await getItemDynamicInfo({skuId, ...address, ...(itemQuantity && {itemQuantity})}, options)
  return formatDynamic(skuId, answer, shopSkuList)
}

/** Loads a SKU together with its coupons, so that the page doesn't jump when the coupons come. */
export async function loadSkuAndCoupons(item: ItemStaticData, skuId: number, address: ItemAddressInfo) {
  const [sku, coupons] = await Promise.all([
    loadSku(item, skuId, address, undefined, {failsOnPage: true}),
    findCoupons(item, skuId),
  ])
  return {...sku, coupons: coupons ?? sku.coupons}
}

/**
 * Loads the item with the chosen SKU, or else with the cheapest one on sale. Undefined if no SKU is on sale. It rejects
 * if the item or its SKU can't be loaded.
 */
export async function loadItem(query: StaticQuery, address: ItemAddressInfo, chosenSkuId?: number) {
  const loadChosen = withOptionsOfNow(loadSkuAndCoupons)
  const {latitude: lat, longitude: lon} = address
  const answer = await postApiItemShopItemStatic({...query, geoLocation: {lat, lon}}, {failsOnPage: true})
  if (!answer) return undefined
  const item = formatStatic(answer)
  const onSale = item.shopSkuList.filter(isOnSale)
  const sku = onSale.find(({id}) => id === chosenSkuId) ?? onSale.at(0)
  if (!sku) return undefined
  const [dynamicData, commentData] = await Promise.all([
    loadChosen(item, sku.id, address),
    findFirstEvaluation(item.shopSkuList),
  ])
  return {staticData: {...item, commentData: commentData ?? item.commentData}, dynamicData}
}
