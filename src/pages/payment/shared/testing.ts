import {checkOut} from '@/testing/buying'
import {press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

/** Orders goods from a store nearby, which opens the cashier. Without a SKU they cost ¥24.80. */
export async function openCashier(options?: Options, skuId = 101011) {
  const also: Options['also'] = ['Cashier', 'Checkout', ...(options?.also ?? [])]
  const page = await checkOut([skuId], {}, {...options, also})
  await press('提交订单')
  const [contract] = (await page.sandbox.getPlaced()).contracts
  return {...page, contract: contract!, due: contract!.dues[0]!}
}
