import {createContext, use} from 'react'
import type {DistributionConfig} from '@/api/distribute/distributor'
import type {BuyingGroup} from '@/api/trade/group-buying'
import type {ItemParams} from './params'
import type {ItemAddressInfo, ItemDynamicData, ItemStaticData} from './records'
import type {PurchaseSource} from './vocabulary'

type Attribution = 'groupId' | 'activityId' | 'dId' | 'duid' | 'messageId' | 'source'

/** What the page was opened with, and its sections need. */
export interface ItemVisit extends Pick<ItemParams, Attribution> {
  /** It was opened from a live stream. */
  isFromLive: boolean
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

  /**
   * Shows another SKU, or the same one at another address or moment. Calls that overlap add up. It never rejects: after
   * a failure all stays as it was, and the request has shown its message.
   */
  reload(change?: {skuId?: number; address?: ItemAddressInfo}): Promise<void>
  /** The SKU as it stands now for so many, with their gifts. It is not shown. Rejects if the request fails. */
  getDynamicData(quantity: number): Promise<ItemDynamicData>
  /** After coupons were received. Ends when the page shows what is left. */
  refreshCoupons(): Promise<void>
  /** Covers the page with its loading sign until the work has ended, and answers what it answers. */
  busyWhile<Answer>(work: Promise<Answer>): Promise<Answer>
  /** Shows all evaluations in place of the item, or the item again. */
  showComments(isShown: boolean): void
}

export const ItemDetailContext = createContext<ItemDetail | null>(null)

/** The evaluations lie over the item. It stands apart, or all of the item would be drawn anew when they open. */
export const IsCoveredContext = createContext(false)

/** Only below the page of an item that was found. */
export function useItemDetail() {
  const item = use(ItemDetailContext)
  if (!item) throw new Error('No item is shown here')
  return item
}

/** Opens the sheet in which SKU and quantity are chosen. Without a source it offers both ways to buy. */
export type OpenSkuSheet = (source?: PurchaseSource, options?: {groupInfo?: BuyingGroup}) => void
