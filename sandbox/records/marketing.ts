import type {PageSite} from '@/api/basic/marketing'
import type {HotWord} from '@/api/item/search'

export interface SearchWord extends HotWord {
  /** Words without a merchant belong to the platform. */
  merchantId?: number
}

export interface PopUp {
  id: number
  site: PageSite
  /** A pop-up without a merchant appears wherever its page is shown. */
  merchantId?: number
  popTimes: 'EVERY_TIMES' | 'ONCE_A_DAY' | 'ONCE'
  photoInfoPOS: {image: string | null; url?: string}[]
  /** When each user last saw the pop-up, by the user's id. */
  shownAt?: Record<number, number>
}
