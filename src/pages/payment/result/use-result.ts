import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {PaymentResult} from '@/api/trade/payment'
import {PAY_CHANNEL_ENUM, PAYMENT_RESULT_STATUS} from '@/constants/payment'
import {trackOrder} from '@/services/analytics/order'
import {getCommonData, refresh} from '@/services/common-data'
import {awaitPaymentResult, stopAwaitingPayment} from '@/services/payment'
import type {PaymentResultParams, PaymentResultStatus} from '@/services/payment'

const {FAILED, PENDING, SUCCESS} = PAYMENT_RESULT_STATUS

/** The status of a payment. The backend decides, unless an insurance has already told the app that all is paid. */
export function useResult({tradeId, contractId, payChannel, told}: Partial<PaymentResultParams>) {
  const hasIds = !!tradeId && !!contractId
  const isKnown = told?.status === SUCCESS
  const [outcome, setOutcome] = useState<PaymentResultStatus>()
  const [result, setResult] = useState<PaymentResult>()
  const [isLoading, setLoading] = useState(hasIds && !isKnown)

  const hasReported = useRef(false)
  const conclude = useEffectEvent((status: PaymentResultStatus) => {
    setOutcome(status)
    if (status !== SUCCESS || hasReported.current) return
    hasReported.current = true
    trackOrder('Um_Event_OrderPay', contractId)
    if (getCommonData().user.id) void refresh(['memberInfo'])
  })
  const keep = useEffectEvent((answer?: PaymentResult) => {
    setLoading(false)
    if (answer) setResult(answer)
  })

  useEffect(() => {
    if (!tradeId || !contractId) return conclude(FAILED)
    if (isKnown) return conclude(SUCCESS)
    const isAppWeChat = payChannel === PAY_CHANNEL_ENUM.ALLIN_WECHATPAY
    const payment = {contractId, payUniqueKey: tradeId, isAppWeChat, onAnswer: keep}
    void awaitPaymentResult(payment).then((end) => conclude(end.result))
    return stopAwaitingPayment
  }, [tradeId, contractId, payChannel, isKnown])

  return {status: outcome ?? told?.status ?? PENDING, isLoading, ...result}
}
