import type {CheckoutInput} from '@/services/checkout/input'
import {refresh} from '@/services/common-data'
import {mobiles, openPage, pass} from './open-page'
import type {Options} from './open-page'

/**
 * Opens the checkout with one of each of these shop SKUs, as if they came from an item's page. The order goes to a
 * store nearby, unless `input` says otherwise.
 *
 *     const {sent} = await checkOut([101011])
 */
export async function checkOut(...purchase: Parameters<typeof buying>) {
  const page = await openPage('PreOrder', {from: 'itemDetail'}, buying(...purchase))
  await pass(500) // Before that, the order can't be placed.
  return page
}

/** The same as options for `openPage`, for tests that open the checkout in another way. */
export const buying = (
  skuIds: number[],
  input: Partial<CheckoutInput> = {},
  {before, ...options}: Options = {},
): Options => ({
  as: mobiles.shopper,
  over: ['About'],
  ...options,
  async before(sandbox) {
    const orderLineList = skuIds.map((id) => ({skuShopRelation: {id}, tradeQty: 1, orderedQty: 1}))
    await refresh('preOrderCommonData', {
      redirectParams: {tradeType: 'o2o', orderSource: 'PRODUCT_DETAIL_PAGE', orderLineList, ...input},
    })
    await before?.(sandbox)
  },
})
