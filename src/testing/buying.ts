import type {PreOrderRedirectParams} from '@/services/checkout/redirect'
import {refresh} from '@/services/common-data'
import {mobiles, openPage, pass} from './open-page'
import type {Options} from './open-page'

/**
 * Opens the checkout with these shop SKUs, one of each, as an item's page would: an order from a store nearby, unless
 * `redirect` says otherwise.
 *
 *     const {sent} = await checkOut([101011])
 */
export async function checkOut(...purchase: Parameters<typeof buying>) {
  const page = await openPage('PreOrder', {from: 'itemDetail'}, buying(...purchase))
  await pass(500) // until then nothing can be ordered
  return page
}

/** The same for who has come another way. */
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
