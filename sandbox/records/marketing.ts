import type {PageSite} from '@/api/basic/marketing'
import type {HotWord} from '@/api/item/search'

export interface SearchWord extends HotWord {
  /** None: the platform's own. */
  merchantId?: number
}

export interface PopUp {
  id: number
  site: PageSite
  /** None: wherever its page is shown. */
  merchantId?: number
  popTimes: 'EVERY_TIMES' | 'ONCE_A_DAY' | 'ONCE'
  photoInfoPOS: {image: string | null; url?: string}[]
  /** When it was shown last, by user. */
  shownAt?: Record<number, number>
}
