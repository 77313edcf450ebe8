import type {MessageId} from '@/locales/zh-cn'

/**
 * The service filters of the search. Each sets the argument `fieldName` to its `key`. A filter with `showNumber` is
 * only offered if that list of the answer contains its `key`.
 */
export const SEARCH_SERVE_ITEM_LIST = [
  {fieldName: 'inStock', key: true, message: 'member.search.onlyLookHaveGoods'},
  {
    fieldName: 'shopBusinessType',
    key: 'SELF_SUPPORT',
    showNumber: 'shopBusinessTypes',
    message: 'member.search.proprietaryProducts',
  },
  {fieldName: 'shopType', key: 'O2O', showNumber: 'shopTypes', message: 'member.search.theDayOf'},
  {
    fieldName: 'commerceType',
    key: 'CROSS_BORDER_COMMERCE_BONDED',
    showNumber: 'commerceTypes',
    message: 'member.search.crossBorderShopping',
  },
] as const satisfies {fieldName: string; key: string | boolean; showNumber?: string; message: MessageId}[]

/** Also used by the search for stores. */
export const SEARCH_HISTORY_STORAGE_KEY = 'primary_search_history'
export const LIVE_SEARCH_HISTORY_STORAGE_KEY = '@liveSearchHistory'

export const MAX_RECENT_WORDS = 5
