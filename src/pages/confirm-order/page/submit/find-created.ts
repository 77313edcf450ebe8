import {delay} from 'es-toolkit/promise/delay'
import {START_TIMEOUT} from '@/api/request'
import type {CreatedContract} from '@/api/trade/checkout'
import {postApiTradeOrderContractQueryForPay} from '@/api/trade/payment'
import type {RequestOptions} from '@/api/types'
import {paymentStateOf} from '@/components/order/payment-state'
import {isCancelledOrder} from '@/utils/order-status'

const LONGEST_PAUSE_MS = 64_000

/** The orders of a contract that nobody has cancelled. */
export async function findOpenOrders(tradeContractId: number | undefined, options: RequestOptions) {
  const found = await postApiTradeOrderContractQueryForPay({tradeContractId}, {timeout: START_TIMEOUT, ...options})
  return (found?.tradeOrderList ?? []).filter(({displayStatus}) => !isCancelledOrder(displayStatus))
}

/**
 * Looks for an order whose answer is missing, and returns what that answer would have said. Sending the request again
 * would place an order that has never arrived.
 */
export async function findCreated(tradeContractId: number | undefined): Promise<CreatedContract | undefined> {
  const orders = await findOpenOrders(tradeContractId, {quiet: true, preventToLogin: true})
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

/** The contracts that `keepLooking` is looking for, and whether their requests have timed out. */
const searches = new Map<number | undefined, boolean>()

/** A request that has timed out may still be carried out, although the backend doesn't have the order yet. */
export const mayStillCome = (tradeContractId: number | undefined) => !!searches.get(tradeContractId)

/** Called once the buyer knows of the order. */
export const endSearch = (tradeContractId: number | undefined) => searches.delete(tradeContractId)

/**
 * Looks for the order again and again. The request may still be on its way, or the phone may have no network, so this
 * goes on for two minutes while `isBuyerThere` is true.
 */
export async function keepLooking(
  tradeContractId: number | undefined,
  hasTimedOut: boolean,
  isBuyerThere: () => boolean,
) {
  searches.set(tradeContractId, hasTimedOut)
  const isWanted = () => searches.has(tradeContractId) && isBuyerThere()
  for (let pause = 1000; pause <= LONGEST_PAUSE_MS && isWanted(); pause *= 2) {
    const created = await findCreated(tradeContractId).catch(() => undefined) // The next try may get an answer.
    if (created && isWanted()) return created
    await delay(pause)
  }
  endSearch(tradeContractId)
  return undefined
}
