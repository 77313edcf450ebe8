import {checkOut} from '@/testing/buying'
import {pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

/** Orders goods from stores nearby, which opens the cashier. Without SKUs they cost ¥24.80. */
export async function openCashier(options?: Options, skuIds = [101011]) {
  const also: Options['also'] = ['Cashier', 'Checkout', ...(options?.also ?? [])]
  const page = await checkOut(skuIds, {}, {...options, also})
  await press('提交订单')
  await pass(500) // Until then the button takes no press.
  const [contract] = (await page.sandbox.getPlaced()).contracts
  return {...page, contract: contract!, due: contract!.dues[0]!}
}
