import type {FrontItem} from '@/api/item/search'

export interface ItemListOptions {
  /** "oneInLine", "twoInLine", "threeInLine", "itemDetail", "horizontalScroll" or "hybridLine". */
  itemListType?: string
  /** "1": "twoInLine" in two columns that each go their own way. */
  showItemStyle?: string
  hideSoldOut?: boolean
  /** At most so many. Empty or the number 0: all. */
  itemNum?: number | string
  /** "HOT", "NEW", or "CUSTOM" for the picture `markImage`. */
  cornerMark?: string
  markImage?: string
  showName?: boolean
  showInventory?: boolean
  showLowPrice?: boolean
  showHighPrice?: boolean
}

/** A product, or a record that holds one and its shop. */
export type ListEntry = FrontItem & {item?: FrontItem; site?: {id: number}}

/** What all cards of a list have in common. The list finds it out once. */
export interface TileLook extends ItemListOptions {
  isInPoints: boolean
  /** The staff's own mall. */
  isInHouse: boolean
  hasButton: boolean
  hasTagRow: boolean
  /** With them a press is reported. */
  clickArgs?: Record<string, string>
  dataFrom?: string
}
