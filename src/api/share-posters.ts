import {request} from './request'

export type SharePoster = {url?: string} | string[]

interface Poster {
  imageUrl: string
  /** The link in the poster's code. With `isSunCode`, it is the picture of a mini program's code. */
  qrUrl?: string | undefined
  isSunCode?: boolean | undefined
  price?: number | string | undefined
  originalPrc?: number | string | undefined
}

interface ItemPoster extends Poster {
  itemName?: string | undefined
  currency?: string | undefined
  /** A price that is crossed out. */
  deletePrice?: number | string
}

/** The backend draws a poster for each of `images`. */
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

// The backend draws the posters. A long list of pictures makes a long address. If that is ever refused, change the
// method to POST.
const METHOD = 'GET'

const draw =
  <Payload extends object>(url: string) =>
  (payload: Payload) =>
    request<SharePoster | null>(url, {method: METHOD, payload})

export const getShareItemImage = draw<ItemPoster>('/api/mirb/item-share/generate')
export const getShareItemImageMini = draw<RewardedItemPoster>('/api/mirb/dis-item-share/generate')
export const getShareDisShopImage = draw<ShopPoster>('/api/mirb/dis-shop-share/generate')
export const getShareDisPersonImage = draw<ShopPoster>('/api/mirb/dis-person-share/generate')
