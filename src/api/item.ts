import {post} from './endpoint'

export interface HotWordQuery {
  pageNo: number
  pageSize: number
  key: string
  status: 'ENABLE'
  ownerType?: 'PLATFORM'
  merchantId?: number
}

/** "PREPOSITION" stands in the empty search field, "HOT_WORD" below it. */
export interface HotWord {
  type: 'PREPOSITION' | 'HOT_WORD'
  key: string
}

export const postApiItemSearchHotWord = post<{data?: HotWord[]}, HotWordQuery>('/api/item/search/hot-word', {
  ignoreMerchantId: true,
})

/** The merchant who serves an area, with the design site that its shoppers see. */
export interface DesignHost {
  id: number
  /** An empty text where nobody does. */
  merchantId: number | ''
  merchantIds: number[]
  domain?: string
  organizationCode?: string
  name: string
}
