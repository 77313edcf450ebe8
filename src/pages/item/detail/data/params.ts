import type {StaticQuery} from '@/api/item/product'
import {useRouteParams} from '@/hooks/use-route-params'
import {parseUrl} from '@/utils/url'

export interface ItemParams {
  shopId?: number
  shopItemId?: number
  /** A scanned address, which may name them in their place. */
  q?: string
  /** Anything: it comes from a live room, which knows the merchant's item (`itemId`), not the shop's. */
  dataFrom?: string
  itemId?: number
  /** A product, whoever sells it; or whichever of this merchant's shops does. */
  varietyId?: number | string
  merchantId?: number | string
  /** How it was shared, and by whose merchant. */
  shareSource?: string
  shareMerchantId?: number | string
  /** `shareSource` holds for a merchant's product too. */
  customShareSource?: boolean
  promotionCode?: string
  /** The distributor whose link has led here, and their user. */
  dId?: number | undefined
  duid?: number | undefined
  /** One of the buyer's, chosen on the page of another item of the series. */
  addressId?: number | undefined
  /** The group that a link invites to join, and its campaign. */
  groupId?: number
  activityId?: number
  /** It was opened from a live stream. A JSON text, with a text in it. */
  custom_params?: string
  /** Where in the app the shopper came from. */
  from?: string
  /** The order, or what was sent back, that has led here. */
  orderCode?: string
  reverseTradeOrderCode?: string
  /** The message that has led here. */
  messageId?: string
  source?: string
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    ItemDetail: ItemParams
    /** The address names the item in its query, or in `q`. */
    ItemDetailWithoutId: ItemParams
  }
}

export const useItemParams = (): ItemParams =>
  useRouteParams<'ItemDetail' | 'ItemDetailWithoutId'>({
    shopId: 'number',
    shopItemId: 'number',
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

/** How the backend is asked for the item. Nothing, if the link names none, such as a mini program's code. */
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
