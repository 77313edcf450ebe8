import type {PreOrderRedirectParams} from '@/services/checkout/redirect'
import {refresh} from '@/services/common-data'
import {mobiles} from './open-page'
import type {Options} from './open-page'

/**
 * Opens the checkout with these shop SKUs, one of each, as an item's page would: an order from a store nearby, unless
 * `redirect` says otherwise.
 *
 *     await openPage('PreOrder', {from: 'itemDetail'}, buying([101011]))
 */
export const buying = (
  skuIds: number[],
  redirect: Partial<PreOrderRedirectParams> = {},
  {before, ...options}: Options = {},
): Options => ({
  as: mobiles.shopper,
  over: ['About'],
  ...options,
  async before(sandbox) {
    const orderLineList = skuIds.map((id) => ({skuShopRelation: {id}, tradeQty: 1, orderedQty: 1}))
    await refresh('preOrderCommonData', {
      redirectParams: {tradeType: 'o2o', orderSource: 'PRODUCT_DETAIL_PAGE', orderLineList, ...redirect},
    })
    await before?.(sandbox)
  },
})
