import type {FrontItem} from '@/api/item/search'

export interface ItemListOptions {
  /** "oneInLine", "twoInLine", "threeInLine", "itemDetail", "horizontalScroll" or "hybridLine". */
  itemListType?: string
  /** "1" turns "twoInLine" into a waterfall, whose two columns have cards of different heights. */
  showItemStyle?: string
  hideSoldOut?: boolean
  /** The maximum of items. An empty text or the number 0 means all. */
  itemNum?: number | string
  /** "HOT", "NEW", or "CUSTOM" for the picture `markImage`. */
  cornerMark?: string
  markImage?: string
  showName?: boolean
  showInventory?: boolean
  showLowPrice?: boolean
  showHighPrice?: boolean
}

/** A product, or a record that contains a product and its shop. */
export type ListEntry = FrontItem & {item?: FrontItem; site?: {id: number}}

/** Settings that all cards of a list share. */
export interface TileLook extends ItemListOptions {
  isPointsMall: boolean
  /** True in the staff's mall. */
  isInHouse: boolean
  hasButton: boolean
  hasTagRow: boolean
  /** Analytics fields for a press. Without them, presses aren't reported. */
  clickArgs?: Record<string, string>
  dataFrom?: string
}
