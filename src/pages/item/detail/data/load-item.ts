import {getApiItemContentCommentPageCommentWithChildren} from '@/api/item/comment'
import {postApiItemShopItemStatic} from '@/api/item/product'
import type {StaticQuery} from '@/api/item/product'
import {postApiPromotionWebCouponQueryCampaignCoupon} from '@/api/promotion'
import {askUntilAnswered} from '@/api/request'
import type {RequestOptions} from '@/api/types'
import {flattenOffers, runningOf} from '@/components/coupon/offers'
import {getItemDynamicInfo} from '@/components/product/dynamic-info'
import {isOnSale} from '@/utils/sku'
import {formatDynamic} from './format-dynamic'
import {formatStatic} from './format-static'
import type {ItemAddressInfo, ItemDynamicData, ItemStaticData} from './records'

/** The number of evaluations and the latest of them. Undefined if they can't be loaded. */
export function findEvaluations({shopSkuList}: ItemStaticData, signal: AbortSignal) {
  const assistTargetId = shopSkuList.map(({id}) => id).join(',')
  const query = {pageNo: 1, pageSize: 1, targetType: 'ORDER_LINE', assistTargetId}
  return askUntilAnswered(() => getApiItemContentCommentPageCommentWithChildren(query), {signal}).catch(() => undefined)
}

/** The coupons that are offered for a SKU. Undefined if they can't be loaded. */
export function findCoupons({itemInfo, site}: ItemStaticData, skuId: number, signal: AbortSignal) {
  const {shopId: shopID, varietyId} = itemInfo
  const query = {skuId, shopID, varietyId, entityId: site.merchantId, shopType: site.shopBusinessType}
  return askUntilAnswered(() => postApiPromotionWebCouponQueryCampaignCoupon(query), {signal}).then(
    (campaigns) => runningOf(flattenOffers(campaigns)),
    () => undefined,
  )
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

/** Finds the item and the chosen SKU, or else its cheapest one on sale. Undefined if no SKU is on sale. */
export async function findItem(query: StaticQuery, {latitude: lat, longitude: lon}: ItemAddressInfo, skuId?: number) {
  const answer = await postApiItemShopItemStatic({...query, geoLocation: {lat, lon}}, {failsOnPage: true})
  if (!answer) return undefined
  const staticData = formatStatic(answer)
  const onSale = staticData.shopSkuList.filter(isOnSale)
  const sku = onSale.find(({id}) => id === skuId) ?? onSale.at(0)
  return sku && {staticData, skuId: sku.id}
}
