/** What is shared. It decides who draws the poster, and how the sheet shows it. */
export const SHARE_KIND = {
  ORIGIN: 'origin',
  /** Also an item's page and a page of the operator's. */
  SHOP: 'shop',
  /** An item that earns its distributor something. */
  ITEM: 'item',
  /** An invitation to become a distributor. */
  PERSON: 'person',
} as const
export type ShareKind = (typeof SHARE_KIND)[keyof typeof SHARE_KIND]

/** What a distributor earns with an item. */
export const SHARE_REWARD = {price: 'CASH', coupon: 'COUPON', integral: 'INTEGRAL'} as const

export interface ShareInfo {
  title?: string | undefined
  content?: string | undefined
  /** The second line of the card, below the title. */
  desc?: string | undefined
  image?: string | undefined
  /** Of several posters, one for each. */
  images?: string[]
  price?: number | string | undefined
  originalPrc?: number | string | undefined
  /** Struck through. */
  deletePrice?: number | string | undefined
  currency?: string | undefined
  /** The link in the poster's code; with `isSunCode` the picture of a mini program's code. */
  qrUrl?: string | undefined
  isSunCode?: boolean
  /** A poster without a code. */
  hideQrUrl?: boolean
  shareBrowserUrl?: string | undefined
  isPerson?: boolean
  /** Where the share was opened. */
  from?: string | undefined
  /** The page that a shared card opens, on the web and in the mini program. */
  url?: string | undefined
  wxPath?: string | undefined
}

export interface ShareProps {
  shareInfo: ShareInfo
  type?: ShareKind
  /** What an item earns: a `SHARE_REWARD`, and how much. */
  options?: {disType?: string; disItemPrice?: number | string} | null
  /** "itemDetail" and "distributionShop" show the poster alone. */
  from?: string
}
