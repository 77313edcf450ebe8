import {delay} from 'es-toolkit/promise/delay'
import {START_TIMEOUT} from '@/api/request'
import type {CreatedContract} from '@/api/trade/checkout'
import {postApiTradeOrderContractQueryForPay} from '@/api/trade/payment'
import type {RequestOptions} from '@/api/types'
import {paymentStateOf} from '@/components/order/payment-state'
import {isCancelledOrder} from '@/utils/order-status'

const LONGEST_PAUSE_MS = 64_000

/** The orders of a contract, also those that were cancelled. */
export async function findOrders(tradeContractId: number | undefined, options: RequestOptions) {
  const found = await postApiTradeOrderContractQueryForPay({tradeContractId}, {timeout: START_TIMEOUT, ...options})
  return found?.tradeOrderList ?? []
}

export const isOpen = ({displayStatus}: {displayStatus?: string | null}) => !isCancelledOrder(displayStatus)

/**
 * Looks for an order whose answer is missing, and returns what that answer would have said. Sending the request again
 * would place an order that has never arrived. A missing login opens the login page only if the `options` allow it.
 */
export async function findCreated(
  tradeContractId: number | undefined,
  options: RequestOptions = {preventToLogin: true},
): Promise<CreatedContract | undefined> {
  const orders = (await findOrders(tradeContractId, {quiet: true, ...options})).filter(isOpen)
  const [first] = orders
  if (!first) return undefined
  const {tradeId, orderCode, medicalType, medicalInsuranceOrder} = first
  return {
    id: tradeContractId,
    isFreeTrade: paymentStateOf(first) === 'paid',
    payUniqueKey: tradeId,
    tradeOrderIdList: orders.map(({id}) => id),
    orderCode,
    medicalType,
    medicalInsuranceOrder,
  }
}

/** The contracts that `keepLooking` is looking for. */
const searches = new Set<number | undefined>()

/** Called once the buyer knows of the order. */
export const endSearch = (tradeContractId: number | undefined) => searches.delete(tradeContractId)

/**
 * Looks for the order again and again. The request may still be on its way, or the phone may have no network, so this
 * goes on for two minutes while `isBuyerThere` is true.
 */
export async function keepLooking(tradeContractId: number | undefined, isBuyerThere: () => boolean) {
  searches.add(tradeContractId)
  const isWanted = () => searches.has(tradeContractId) && isBuyerThere()
  for (let pause = 1000; pause <= LONGEST_PAUSE_MS && isWanted(); pause *= 2) {
    const created = await findCreated(tradeContractId).catch(() => undefined) // The next try may get an answer.
    if (created && isWanted()) return created
    await delay(pause)
  }
  endSearch(tradeContractId)
  return undefined
}
