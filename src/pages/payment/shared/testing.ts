import {checkOut} from '@/testing/buying'
import {press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

/** Orders goods for ¥24.80 from a store nearby, which opens the cashier. */
export async function openCashier(options?: Options) {
  const also: Options['also'] = ['Cashier', 'Checkout', ...(options?.also ?? [])]
  const page = await checkOut([101011], {}, {...options, also})
  await press('提交订单')
  const [contract] = (await page.sandbox.getPlaced()).contracts
  return {...page, contract: contract!, due: contract!.dues[0]!}
}
