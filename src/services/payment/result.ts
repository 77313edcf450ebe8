import {postApiTradeOrderPayResultQuery} from '@/api/trade/payment'
import type {PaymentResult} from '@/api/trade/payment'
import type {RequestOptions} from '@/api/types'
import {PAYMENT_RESULT_STATUS, PAYMENT_STATUS} from '@/constants/payment'
import type {AwaitedPayment} from './types'

const ASK_AGAIN_MS = 3000

interface Outcome {
  result: 'success' | 'failed'
  data: PaymentResult
}

let stop = () => {}

/** After this call, the result of the payment is never told. */
export const stopAwaitingPayment = () => stop()

/**
 * Asks until the payment has succeeded or failed. A request that fails says neither, so it is repeated. Only one call
 * can wait at a time: the next one ends it.
 */
export function awaitPaymentResult({isAppWeChat, onAnswer, ...payment}: AwaitedPayment) {
  stop()
  return new Promise<Outcome>((resolve) => {
    let isStopped = false
    let timer: ReturnType<typeof setTimeout>
    stop = () => {
      isStopped = true
      clearTimeout(timer)
    }
    const ask = (...options: [RequestOptions?]) =>
      postApiTradeOrderPayResultQuery(payment, ...options).then(handle, () => {
        if (!isStopped) onAnswer?.()
        askAgain()
      })
    const askAgain = () => {
      // Without `quiet`, each failure would show a message.
      if (!isStopped) timer = setTimeout(() => ask({quiet: true}), ASK_AGAIN_MS)
    }
    const handle = (data: PaymentResult | null) => {
      if (!isStopped) onAnswer?.(data ?? {})
      const status = data?.paymentRecord?.recordStatus
      const {FAILED, SUCCESS} = PAYMENT_RESULT_STATUS
      if (status === PAYMENT_STATUS.PENDING || (isAppWeChat && status === PAYMENT_STATUS.UN_PAID)) askAgain()
      else if (!isStopped) resolve({result: status === PAYMENT_STATUS.SUCCESS ? SUCCESS : FAILED, data: data ?? {}})
    }
    void ask()
  })
}
