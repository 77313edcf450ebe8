import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {PaymentResult} from '@/api/trade/payment'
import {PAY_CHANNEL_ENUM, PAYMENT_RESULT_STATUS} from '@/constants/payment'
import {trackOrder} from '@/services/analytics/order'
import {getCommonData, refresh} from '@/services/common-data'
import {fetchPaymentResultInterval, stopIntervalRequest} from '@/services/payment'
import type {PaymentResultParams, PaymentResultStatus} from '@/services/payment'

const {FAILED, PENDING, SUCCESS} = PAYMENT_RESULT_STATUS

/** How the payment stands. Only the backend can say that it has succeeded. */
export function useResult({tradeId, contractId, payChannel, medicalType, ...params}: Partial<PaymentResultParams>) {
  const given = params.status ?? PENDING
  const hasIds = !!tradeId && !!contractId
  // This insurance is asked elsewhere, before the result is opened.
  const isKnown = medicalType === 'SHANGHAI_WANXU_MEDICAL'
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
    if (isKnown) return conclude(given)
    const isAppWeChat = payChannel === PAY_CHANNEL_ENUM.ALLIN_WECHATPAY
    const payment = {contractId, payUniqueKey: tradeId, isAppWeChat, onAnswer: keep}
    void fetchPaymentResultInterval(payment).then((end) => conclude(end.result))
    return stopIntervalRequest
  }, [tradeId, contractId, payChannel, isKnown, given])

  return {status: outcome ?? (given === SUCCESS ? PENDING : given), isLoading, ...result}
}
