import {getApiItemContentCommentPageCommentWithChildren} from '@/api/item/comment'
import type {CommentRecord} from '@/api/item/comment'
import {postApiItemShopItemStatic} from '@/api/item/product'
import type {ShopSku, StaticQuery} from '@/api/item/product'
import {getItemDynamicInfo} from '@/components/product/dynamic-info'
import {formatDynamic} from './format-dynamic'
import {cheapestFirst, firstEnabled, formatStatic} from './format-static'
import type {ItemAddressInfo, ItemDynamicData, ItemStaticData} from './records'
import {ITEM_STATUS_DICT} from './vocabulary'

const LIVE = 'LIVE_MERCHANT_ITEM'

/** How links and other pages name an item. */
export interface ItemQuery extends Omit<StaticQuery, 'geoLocation'> {
  /** Anything: it comes from a live room, which knows the merchant's item, not the shop's. */
  dataFrom?: string | undefined
  /** `shareSource` holds for a merchant's variety too. */
  customShareSource?: boolean | undefined
}

function staticQueryOf({dataFrom, customShareSource, ...query}: ItemQuery): StaticQuery {
  const {shopItemId, shareSource, shareMerchantId = '', merchantId, ...others} = query
  return {
    ...others,
    ...(dataFrom ? {shareSource: LIVE} : {shopItemId, shareSource, shareMerchantId}),
    ...(merchantId && {merchantId, shareSource: (customShareSource && shareSource) || LIVE}),
  }
}

const noComments = {total: 0, data: []}

/** An item can be bought without its evaluations. */
async function findFirstComment(skus: readonly ShopSku[]) {
  const assistTargetId = skus.map(({id}) => id).join(',')
  const query = {pageNo: 1, pageSize: 1, targetType: 'ORDER_LINE', assistTargetId}
  const found = await getApiItemContentCommentPageCommentWithChildren(query, {quiet: true}).catch(() => null)
  return found ?? noComments
}

export interface LoadedItem {
  staticData: ItemStaticData
  dynamicData: ItemDynamicData
}

/** The item with its cheapest SKU, or nothing if it has none that can be chosen. Rejects if a request fails. */
export async function loadItem(query: ItemQuery, address: ItemAddressInfo): Promise<LoadedItem | null> {
  const {latitude: lat, longitude: lon} = address
  const answer = await postApiItemShopItemStatic({...staticQueryOf(query), geoLocation: {lat, lon}})
  const skus = cheapestFirst(answer?.shopSkuList ?? [])
  const sku = firstEnabled(skus)
  if (!answer || !sku) return null

  const [dynamic, comments] = await Promise.all([
    getItemDynamicInfo({skuId: sku.id, ...address}),
    findFirstComment(skus),
  ])
  const staticData = formatStatic(answer, skus, comments)
  return {staticData, dynamicData: stockOf(staticData, formatDynamic(sku.id, dynamic, skus))}
}

/** One SKU at this moment. With a quantity, it tells what so many come with. */
export async function loadSku(
  staticData: ItemStaticData,
  skuId: number,
  address: ItemAddressInfo,
  itemQuantity?: number,
) {
  const answer = await getItemDynamicInfo({skuId, ...address, ...(itemQuantity && {itemQuantity})})
  return stockOf(staticData, formatDynamic(skuId, answer, staticData.shopSkuList))
}

/** Nobody can buy a frozen item. */
const stockOf = ({itemInfo}: ItemStaticData, dynamicData: ItemDynamicData) =>
  itemInfo.itemStatus === ITEM_STATUS_DICT.frozen ? {...dynamicData, selectedSkuStock: 0} : dynamicData
