import {message} from './message'

/**
 * The service filters of the search. Each sets one argument; one with `showNumber` is offered only when that list of
 * the answer has its `key`.
 */
export const SEARCH_SERVE_ITEM_LIST = [
  {fieldName: 'inStock', key: true, message: message('member.search.onlyLookHaveGoods', '仅看有货')},
  {
    fieldName: 'shopBusinessType',
    key: 'SELF_SUPPORT',
    showNumber: 'shopBusinessTypes',
    message: message('member.search.proprietaryProducts', '自营'),
  },
  {fieldName: 'shopType', key: 'O2O', showNumber: 'shopTypes', message: message('member.search.theDayOf', '当日达')},
  {
    fieldName: 'commerceType',
    key: 'CROSS_BORDER_COMMERCE_BONDED',
    showNumber: 'commerceTypes',
    message: message('member.search.crossBorderShopping', '跨境购'),
  },
]

export const LIVE_SEARCH_HISTORY_STORAGE_KEY = '@liveSearchHistory'
