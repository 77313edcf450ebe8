import {useEffect, useEffectEvent, useState} from 'react'
import {postApiTradeOrderPayResultQuery} from '@/api/trade/payment'
import type {PaymentResult, TradePayment} from '@/api/trade/payment'
import {PAY_CHANNEL_ENUM, PAYMENT_RESULT_STATUS, PAYMENT_STATUS} from '@/constants/payment'
import {useAnswer} from '@/hooks/use-answer'
import {useAskAgain} from '@/hooks/use-ask-again'
import {trackOrder} from '@/services/analytics/order'
import {getCommonData, isBackendOut, refresh} from '@/services/common-data'
import {forgetPresses} from '@/services/navigation'
import {endOf} from '@/services/payment'
import type {PaymentResultParams} from '@/services/payment'

const {FAILED, PENDING, SUCCESS} = PAYMENT_RESULT_STATUS

/**
 * The first request can hang without a network. Whoever has just paid shouldn't wait a minute to learn what goes on. The
 * next ones take their time, or a slow network would never bring an answer.
 */
const FIRST_TIMEOUT = 10_000

interface Payment extends TradePayment {
  /** In a WeChat mini program a payment counts as unpaid until the buyer has finished there. */
  isInWechat: boolean
}

interface Known extends PaymentResult {
  /** Missing while the payment is under way. */
  end?: typeof FAILED | typeof SUCCESS | undefined
  /** A refusal is an answer too. */
  isAnswered?: boolean
}

/** The function that it returns never fails: without a new answer, what was known before still holds. */
function createAsk() {
  let known: Known | undefined
  return async ({isInWechat, ...payment}: Payment): Promise<Known> => {
    if (known?.end === SUCCESS) return known // A later refund doesn't make it a failed payment.
    // Only the first failure shows a message. It must be a toast, because the page goes on as if nothing had failed.
    const options = known ? {quiet: true} : {timeout: FIRST_TIMEOUT, failsOnPage: false}
    try {
      const result = (await postApiTradeOrderPayResultQuery(payment, options)) ?? {}
      const status = result.paymentRecord?.recordStatus
      const isOpen = isInWechat && status === PAYMENT_STATUS.UN_PAID
      known = {...result, end: isOpen ? undefined : endOf(status), isAnswered: true}
    } catch (error) {
      known = {...known, isAnswered: known?.isAnswered || !isBackendOut(error)}
    }
    return known
  }
}

/** The status of a payment. The backend decides, unless an insurance has already told the app that all is paid. */
export function useResult({tradeId = '', contractId = '', payChannel, told}: Partial<PaymentResultParams>) {
  const hasIds = !!tradeId && !!contractId
  const isAsked = hasIds && told?.status !== SUCCESS
  const [ask] = useState(createAsk)
  const isInWechat = payChannel === PAY_CHANNEL_ENUM.ALLIN_WECHATPAY
  const answer = useAnswer(isAsked ? ask : null, {contractId, payUniqueKey: tradeId, isInWechat}, {isLive: true})
  const {end, isAnswered, ...result} = answer.data ?? {}
  // A failed payment can still succeed: the bank may confirm it late, or the buyer pays on another phone.
  useAskAgain(answer, isAsked && end !== SUCCESS)

  const status = hasIds ? (end ?? told?.status ?? PENDING) : FAILED
  const report = useEffectEvent(() => {
    forgetPresses() // Whoever has just pressed "pay again" doesn't get to the cashier any more.
    trackOrder('Um_Event_OrderPay', contractId)
    if (getCommonData().user.id) void refresh(['memberInfo'])
  })
  useEffect(() => {
    if (status === SUCCESS) report()
  }, [status])

  return {status, isLoading: isAsked && !answer.data, isAnswered, ...result}
}
