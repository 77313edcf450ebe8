import {request} from './request'

/** Where it lies, or, of several, where each does. */
export type SharePoster = {url?: string} | string[]

interface Poster {
  imageUrl: string
  /** A link, or with `isSunCode` the picture of a code. */
  qrUrl?: string | undefined
  isSunCode?: boolean | undefined
  price?: number | string | undefined
  originalPrc?: number | string | undefined
}

interface ItemPoster extends Poster {
  itemName?: string | undefined
  currency?: string | undefined
  /** Struck through. */
  deletePrice?: number | string
}

/** One for each of `images`. */
interface RewardedItemPoster extends ItemPoster {
  images: string[]
  hideQrUrl?: true
}

interface ShopPoster extends Poster {
  shopName?: string | undefined
  shopContent?: string | undefined
  shareBrowserUrl?: string | undefined
  isPerson?: boolean
  from?: string | undefined
}

// The backend draws them. A list of pictures makes a long address: should it ever be refused, this is where to say POST.
const METHOD = 'GET'

const draw =
  <Payload extends object>(url: string) =>
  (payload: Payload) =>
    request<SharePoster | null>(url, {method: METHOD, payload})

export const getShareItemImage = draw<ItemPoster>('/api/mirb/item-share/generate')
export const getShareItemImageMini = draw<RewardedItemPoster>('/api/mirb/dis-item-share/generate')
export const getShareDisShopImage = draw<ShopPoster>('/api/mirb/dis-shop-share/generate')
export const getShareDisPersonImage = draw<ShopPoster>('/api/mirb/dis-person-share/generate')
