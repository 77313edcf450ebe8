import type {RouteName} from '@/constants/routes'
import type {CheckoutInput} from '@/services/checkout/input'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import type {Args} from '@/services/navigation/types'
import {beginCustomerOrder} from '@/services/shopping-mode'
import {change, mobiles, openPage, pass} from './open-page'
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

/** Pages open in the mode in which staff order for a customer. The cart and the cards are still those of the staff. */
export const forCustomer: Options = {
  as: mobiles.employee,
  before: ({setData}) => setData({users: {90002: {customerIds: [90001, 90003]}}}),
  stored: {customerOrder: '90001'},
}

/** Opens a page as staff who have begun to order for a customer, with the customer's cart and cards. */
export async function openForCustomer<Name extends RouteName>(
  name: Name,
  params?: Args<Name>[0],
  {also = [], ...options}: Options = {},
) {
  const page = await openPage('About', undefined, {...forCustomer, also: [name, ...also], ...options})
  await change(() => beginCustomerOrder(90001))
  await change(() => NavigationService.push(name, ...([params] as Args<Name>)))
  return page
}
