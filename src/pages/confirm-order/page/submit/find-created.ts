import {delay} from 'es-toolkit/promise/delay'
import type {CreatedContract} from '@/api/trade/checkout'
import {postApiTradeOrderContractQueryForPay} from '@/api/trade/payment'
import type {RequestOptions} from '@/api/types'
import {isCancelledOrder} from '@/utils/order-status'

export type Send = (options?: RequestOptions) => Promise<CreatedContract | null>

const LONGEST_PAUSE_MS = 64_000
const unnoticed: RequestOptions = {quiet: true, preventToLogin: true}

/** The orders of a contract that nobody has cancelled. */
export async function findOpenOrders(tradeContractId: number | undefined, options: RequestOptions) {
  const found = await postApiTradeOrderContractQueryForPay({tradeContractId}, options)
  return (found?.tradeOrderList ?? []).filter(({displayStatus}) => !isCancelledOrder(displayStatus))
}

/** The contracts that `findCreated` is looking for. */
const searches = new Set<number | undefined>()

/** Called once the buyer knows of the order. */
export const endSearch = (tradeContractId: number | undefined) => searches.delete(tradeContractId)

/**
 * Looks for an order whose answer was lost, and returns that answer. The request may still be on its way, or the phone
 * may have no network, so this goes on for two minutes while `isBuyerThere` is true. Sending again would place an order
 * that has never arrived. So this first makes sure that the order exists, and that nobody has cancelled it since.
 */
export async function findCreated(tradeContractId: number | undefined, send: Send, isBuyerThere: () => boolean) {
  searches.add(tradeContractId)
  const isWanted = () => searches.has(tradeContractId) && isBuyerThere()
  for (let pause = 1000; pause <= LONGEST_PAUSE_MS && isWanted(); pause *= 2) {
    try {
      const orders = await findOpenOrders(tradeContractId, unnoticed)
      if (orders.length && isWanted()) return await send(unnoticed)
    } catch {
      // The next try may get an answer.
    }
    await delay(pause)
  }
  return undefined
}
