/** The kind decides which endpoint draws the poster, and how the sheet shows it. */
export const SHARE_KIND = {
  ORIGIN: 'origin',
  /** Also used for an item's page and for the operator's pages. */
  SHOP: 'shop',
  /** An item that earns its distributor a commission. */
  ITEM: 'item',
  PERSON: 'person',
} as const
export type ShareKind = (typeof SHARE_KIND)[keyof typeof SHARE_KIND]

export const SHARE_REWARD = {price: 'CASH', coupon: 'COUPON', integral: 'INTEGRAL'} as const

export interface ShareInfo {
  title?: string | undefined
  content?: string | undefined
  /** The second line of a shared card. */
  desc?: string | undefined
  image?: string | undefined
  /** The pictures for several posters, one for each. */
  images?: string[]
  price?: number | string | undefined
  originalPrc?: number | string | undefined
  /** The crossed-out price. */
  deletePrice?: number | string | undefined
  currency?: string | undefined
  /** The link for the poster's code. With `isSunCode` it is the picture of a mini program's code. */
  qrUrl?: string | undefined
  isSunCode?: boolean
  hideQrUrl?: boolean
  shareBrowserUrl?: string | undefined
  isPerson?: boolean
  /** The page on which the sheet was opened. */
  from?: string | undefined
  /** The page that a shared card opens: `url` on the web, and `wxPath` in the mini program. */
  url?: string | undefined
  wxPath?: string | undefined
}

export interface ShareProps {
  shareInfo: ShareInfo
  type?: ShareKind
  /** The reward for an item: a `SHARE_REWARD` and its amount. */
  options?: {disType?: string; disItemPrice?: number | string} | null
  /** With "itemDetail" or "distributionShop" the sheet shows only the poster. */
  from?: string
}
