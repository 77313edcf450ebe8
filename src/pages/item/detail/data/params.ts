import type {StaticQuery} from '@/api/item/product'
import {useRouteParams} from '@/hooks/use-route-params'
import {parseUrl} from '@/utils/url'

export interface ItemParams {
  shopId?: number
  shopItemId?: number
  /** The pack with which the page opens. If it isn't on sale, or without it, the cheapest one shows. */
  skuId?: number
  /** A scanned web address, which can name shop and item in place of the two ids. */
  q?: string
  /** Any value means that a live room has led here. Live rooms name the merchant's item (`itemId`), not the shop's. */
  dataFrom?: string
  itemId?: number
  /** Opens a product of any shop, or with `merchantId` of any of that merchant's shops. */
  varietyId?: number | string
  merchantId?: number | string
  /** How the item was shared, and the merchant whose staff shared it. */
  shareSource?: string
  shareMerchantId?: number | string
  /** Keeps `shareSource` for a merchant's product, which otherwise counts as shared by a live room. */
  customShareSource?: boolean
  promotionCode?: string
  /** The distributor whose link has led here, and the distributor's user id (`duid`). */
  dId?: number | undefined
  duid?: number | undefined
  /** The delivery address that the buyer chose on the page of another item of the series. */
  addressId?: number | undefined
  /** The group that the link invites to join, and the group's campaign. */
  groupId?: number
  activityId?: number
  /** A JSON text with a non-empty text in it. It means that a live stream has led here. */
  custom_params?: string
  from?: string
  /** The order or after-sale request from which the page was opened. */
  orderCode?: string
  reverseTradeOrderCode?: string
  messageId?: string
  source?: string
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    ItemDetail: ItemParams
    /** The same page under a path without ids. The query names the item, or `q` does. */
    ItemDetailWithoutId: ItemParams
  }
}

export const useItemParams = (): ItemParams =>
  useRouteParams<'ItemDetail' | 'ItemDetailWithoutId'>({
    shopId: 'number',
    shopItemId: 'number',
    skuId: 'number',
    itemId: 'number',
    customShareSource: 'flag',
    dId: 'number',
    duid: 'number',
    addressId: 'number',
    groupId: 'number',
    activityId: 'number',
  })

const LIVE = 'LIVE_MERCHANT_ITEM'

const ITEM_PATH = /^\/items\/(\d{1,15})\/(\d{1,15})\/?$/

/** The query with which the backend finds the item. Null if the link names no item, as with a mini program's code. */
export function staticQueryOf(params: ItemParams): StaticQuery | null {
  const {itemId, varietyId, merchantId, shareSource, shareMerchantId = '', dId, duid, promotionCode} = params
  const [, ...scanned] = ITEM_PATH.exec(parseUrl(params.q).pathname) ?? []
  const shopId = params.shopId ?? scanned.map(Number).at(0)
  const shopItemId = params.shopItemId ?? scanned.map(Number).at(1)
  if (!varietyId && !itemId && !(shopId && shopItemId)) return null
  return {
    shopId,
    itemId,
    varietyId,
    dId,
    duid,
    promotionCode,
    ...(params.dataFrom ? {shareSource: LIVE} : {shopItemId, shareSource, shareMerchantId}),
    ...(merchantId && {merchantId, shareSource: (params.customShareSource && shareSource) || LIVE}),
  }
}
