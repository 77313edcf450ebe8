import {createContext, use} from 'react'
import type {DistributionConfig} from '@/api/distribute/distributor'
import type {CommentRecord} from '@/api/item/comment'
import type {PagedResult} from '@/api/types'
import type {ItemParams} from './params'
import type {ItemAddressInfo, ItemDynamicData, ItemStaticData} from './records'
import type {PurchaseSource} from './vocabulary'

type Attribution = 'groupId' | 'activityId' | 'dId' | 'duid' | 'messageId' | 'source'

/** The page's parameters that its sections need. */
export interface ItemVisit extends Pick<ItemParams, Attribution> {
  isFromLive: boolean
}

export interface ItemChange {
  skuId?: number
  address?: ItemAddressInfo
}

/** The data and functions that the sections of an item's page share. They read them with `useItemDetail`. */
export interface ItemDetail {
  visit: ItemVisit
  staticData: ItemStaticData
  /** The SKU that the page shows and sells, with its price and stock at the current address. */
  dynamicData: ItemDynamicData
  /** The latest evaluation, and how many there are. Undefined until the answer has come. */
  evaluations: PagedResult<CommentRecord> | null | undefined
  /** How distributors are rewarded. Empty for an item without a reward. */
  distributeConfig: DistributionConfig
  /** The page was opened from a paid order. It then sells nothing, and shows the packages of prescription medicines. */
  hasPaid: boolean
  /**
   * Promotions, coupons and recommendations are missing in the staff's own mall (`isInternal`) and in the points mall.
   */
  isInternal: boolean
  isPointsMall: boolean
  /** The chosen address, also if it is `unanswered`. */
  addressInfo: ItemAddressInfo
  /** What was chosen and has no answer yet. Price and stock are still those from before. */
  unanswered: ItemChange | undefined

  /**
   * Loads the SKU again, or another SKU or address. A call that overtakes an earlier one asks for the changes of both.
   * It never rejects, but tells whether the item was loaded. If not, people have read why.
   */
  reload(change?: ItemChange): Promise<boolean>
  /**
   * Call this in a press that sends on what was chosen. It asks again if no answer has come yet, because a phone that
   * changes its network loses requests without noticing. The first answer counts. After false the press must do nothing.
   */
  loadChosen(): Promise<boolean>
  /** The item as it is now, for a press that goes on after an answer. */
  getNow(): Pick<ItemDetail, 'staticData' | 'dynamicData' | 'addressInfo'>
  /** Call this after the buyer has received coupons. It ends when the page shows those that are left. */
  refreshCoupons(): Promise<void>
  /** Shows the page's loading sign until the work has ended, and returns the work's result. */
  busyWhile<Answer>(work: Promise<Answer>): Promise<Answer>
  showEvaluations(isShown: boolean): void
}

export const ItemDetailContext = createContext<ItemDetail | null>(null)

/**
 * Whether the evaluations cover the item. This context stands apart, because opening them would otherwise redraw the
 * whole item.
 */
export const IsCoveredContext = createContext(false)

/** Throws outside of the page of an item that was found. */
export function useItemDetail() {
  const item = use(ItemDetailContext)
  if (!item) throw new Error('No item is shown here')
  return item
}

/** A stranger's group that the buyer has chosen, and its campaign. */
export interface GroupToJoin {
  id: number
  promotionId: number
}

/** Opens the sheet in which SKU and quantity are chosen. Without a source the sheet offers both ways to buy. */
export type OpenSkuSheet = (source?: PurchaseSource, options?: {groupInfo?: GroupToJoin}) => void
