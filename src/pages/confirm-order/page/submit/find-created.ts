import {delay} from 'es-toolkit/promise/delay'
import type {CreatedContract} from '@/api/trade/checkout'
import {postApiTradeOrderContractQueryForPay} from '@/api/trade/payment'
import type {RequestOptions} from '@/api/types'
import {isCancelledOrder} from '@/utils/order-status'

export type Send = (options?: RequestOptions) => Promise<CreatedContract>

const LONGEST_PAUSE_MS = 64_000
const unnoticed: RequestOptions = {quiet: true, preventToLogin: true}

/**
 * Looks for an order whose answer was lost, and returns that answer. The request may still be on its way, or the phone
 * may have no network, so this goes on for two minutes while `isWanted` is true. Sending again would place an order that
 * has never arrived. So this first makes sure that the order exists, and that nobody has cancelled it since.
 */
export async function findCreated(tradeContractId: number | undefined, send: Send, isWanted: () => boolean) {
  for (let pause = 1000; pause <= LONGEST_PAUSE_MS && isWanted(); pause *= 2) {
    try {
      const found = await postApiTradeOrderContractQueryForPay({tradeContractId}, unnoticed)
      const isOpen = found?.tradeOrderList?.some(({displayStatus}) => !isCancelledOrder(displayStatus))
      if (isOpen && isWanted()) return await send(unnoticed)
    } catch {
      // The next try may get an answer.
    }
    await delay(pause)
  }
  return undefined
}
