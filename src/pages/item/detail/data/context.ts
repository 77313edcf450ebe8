import {createContext, use} from 'react'
import type {ReceiveAddress} from '@/api/basic/address'
import type {DistributionConfig} from '@/api/distribute/distributor'
import type {BuyingGroup} from '@/api/trade/group-buying'
import type {ItemAddressInfo, ItemDynamicData, ItemStaticData} from './records'
import type {PurchaseSource} from './vocabulary'

/** What the page was opened with, and its sections need. */
export interface ItemVisit {
  from?: string | undefined
  /** The group that a link invites to join, and its campaign. */
  groupId?: number | undefined
  activityId?: number | undefined
  /** The distributor whose link has led here, and their user. */
  dId?: number | undefined
  duid?: number | undefined
  /** It was opened from a live stream. */
  isFromLive: boolean
  /** The message that has led here. */
  messageId?: string | undefined
  source?: string | undefined
}

/** All that the parts of an item's page share. */
export interface ItemDetail {
  visit: ItemVisit
  staticData: ItemStaticData
  /** One SKU at the current address: what the page shows, and what is bought. */
  dynamicData: ItemDynamicData
  /** Of a distribution item. */
  distributeConfig: DistributionConfig
  /** It was opened from an order that is paid: nothing is sold here, and all may be shown. */
  hasPaid: boolean
  /** The staff's own mall, and the points mall, have no promotions, coupons or recommendations. */
  isInternal: boolean
  isIntegralMall: boolean
  /** Where it is delivered to. */
  addressInfo: ItemAddressInfo
  /** The buyer's own, the default one first, if the page has asked for them. */
  addressList: ReceiveAddress[]

  /**
   * Shows another SKU, or the same one at another address or moment. Only the newest call counts. It never rejects:
   * after a failure all stays as it was, and the request has shown its message.
   */
  reload(change?: {skuId?: number; address?: ItemAddressInfo}): Promise<void>
  /** The SKU as it stands now for so many, with their gifts. It is not shown. Rejects if the request fails. */
  getDynamicData(quantity: number): Promise<ItemDynamicData>
  /** After coupons were received. */
  refreshCoupons(): void
  /** Covers the page with its loading sign until the work has ended, and answers what it answers. */
  busyWhile<Answer>(work: Promise<Answer>): Promise<Answer>
  /** Shows all evaluations in place of the item, or the item again. */
  showComments(isShown: boolean): void
}

export const ItemDetailContext = createContext<ItemDetail | null>(null)

/** Only below the page of an item that was found. */
export function useItemDetail() {
  const item = use(ItemDetailContext)
  if (!item) throw new Error('No item is shown here')
  return item
}

/** Puts the chosen SKU into the cart. It ends once the cart has answered, or the buyer has changed their mind. */
export type AddCart = (purchase: {quantity: number; endCallBack?: () => void}) => Promise<void>

export interface BuyNowOptions {
  quantity: number
  /** Closes what the purchase was chosen in. */
  endCallBack?: () => void
  source?: PurchaseSource | undefined
  groupInfo?: BuyingGroup | undefined
  /** The buyer knows that the presale hasn't started. */
  pass?: boolean
  /** Only prepares the checkout, for a page that leads on to it. */
  onlyRefreshPreOrderCommonData?: boolean
}

/** Hands the chosen SKU to the checkout. */
export type BuyNow = (purchase: BuyNowOptions) => Promise<void>

/** Opens the sheet in which SKU and quantity are chosen. Without a source it offers both ways to buy. */
export type OpenSkuSheet = (source?: PurchaseSource, options?: {groupInfo?: BuyingGroup}) => void
