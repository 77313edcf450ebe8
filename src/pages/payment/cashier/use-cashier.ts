import {useCallback, useState} from 'react'
import {pick} from 'es-toolkit/object/pick'
import {isUnanswered, withOptionsOfNow} from '@/api/request'
import {postApiTradeOrderPayResultQuery, postApiTradePayCashier} from '@/api/trade/payment'
import type {CashierDetail} from '@/api/trade/payment'
import type {RequestOptions} from '@/api/types'
import {PAYMENT_STATUS} from '@/constants/payment'
import {useAnswer} from '@/hooks/use-answer'
import {useAskAgain} from '@/hooks/use-ask-again'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useReturnToApp} from '@/hooks/use-return-to-app'
import {useStillShown} from '@/hooks/use-still-shown'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'
import type {CashierParams, PaymentResultParams} from '@/services/payment'
import {backendNow} from '@/utils/clock'

interface OpenCashier extends CashierDetail {
  /** The time at which the unpaid order is cancelled, by the backend's clock. */
  closesAt?: number
  isPaid?: boolean
}

/** What another attempt to pay needs to know. A link may have brought more than that, which must not go along. */
const FOR_NEXT_ATTEMPT = [
  'orderId',
  'orderCode',
  'shopId',
  'tradeOrderIdList',
  'needDaLianHipp',
  'medicalType',
  'outCode',
] as const

/** An order that was paid elsewhere, such as in another tab, has no cashier. Then the payment's result is checked. */
async function openCashier(
  {tradeId, contractId}: Pick<CashierParams, 'tradeId' | 'contractId'>,
  options?: RequestOptions,
): Promise<OpenCashier> {
  const findResult = withOptionsOfNow(postApiTradeOrderPayResultQuery)
  try {
    const detail = await postApiTradePayCashier({tradeId, environment: 'APP'}, options)
    const {expireDuration} = detail ?? {}
    return {...detail, ...(expireDuration && {closesAt: backendNow() + expireDuration * 1000})}
  } catch (error) {
    if (isUnanswered(error)) throw error
    const payment = {contractId, payUniqueKey: tradeId}
    const result = await findResult(payment, {quiet: true}).catch(() => null)
    if (result?.paymentRecord?.recordStatus === PAYMENT_STATUS.SUCCESS) return {isPaid: true}
    throw error
  }
}

export function useCashier(order: Partial<CashierParams>) {
  const {tradeId = '', contractId = ''} = order
  const {data, isError, error, isPending, refetch} = useAnswer(tradeId ? openCashier : null, {tradeId, contractId})
  const isStillShown = useStillShown()

  /** Replaces the cashier by the result, unless the buyer has already left. */
  const showResult = usePersistFn(async (outcome?: Partial<PaymentResultParams>, afterMs?: number) => {
    if (!(await isStillShown(afterMs))) return
    NavigationService.replace('Checkout', {tradeId, contractId, order: pick(order, FOR_NEXT_ATTEMPT), ...outcome})
  })
  // The cashier may learn of the payment while another page covers it. Then the result shows on the return.
  useScreenFocusEffect(
    useCallback(() => {
      if (data?.isPaid) void showResult()
    }, [data, showResult]),
  )

  const [isAsking, setAsking] = useState(false)
  /**
   * The order may have been paid on another phone, or the bank has confirmed a payment late. `refetch` could end in a
   * failure and close the cashier, although a wallet has yet to tell how the payment ended.
   */
  const showIfPaid = async () => {
    setAsking(true)
    const now = await openCashier({tradeId, contractId}, {quiet: true}).catch(() => undefined)
    setAsking(false)
    if (now?.isPaid) await showResult()
    return !!now?.isPaid
  }
  const detail = data?.isPaid ? undefined : data
  const closesAt = detail?.closesAt
  const [endedAt, setEndedAt] = useState<number>()
  /**
   * The time for paying is over, unless an answer gives more time. Some backends close the order only later. Their first
   * answer after the end can be 0, which otherwise stands for no limit.
   */
  const isOver = !!detail && (detail.expireDuration! < 0 || (!!endedAt && (closesAt ?? endedAt) === endedAt))
  const [mayBePaid, setMayBePaid] = useState(false)
  useAskAgain({refetch: showIfPaid, isLoading: isAsking}, mayBePaid || isOver)

  /** The time for paying is over. The backend may know of a payment in the last moment, so it is asked too. */
  const end = () => {
    setEndedAt(closesAt)
    void refetch()
  }
  const comeBack = usePersistFn(async () => {
    const isTimeOver = () => !!closesAt && closesAt <= backendNow()
    if (isTimeOver()) return end() // The countdown stands still in the background.
    if (!(await showIfPaid()) && isTimeOver()) end() // The answer has put the clock right.
  })
  useReturnToApp(comeBack)

  return {
    detail,
    isPending,
    hasFailed: isError || !(isPending || data),
    error,
    isOver,
    end,
    /** Call this when the buyer begins to pay on a web page. They may leave it before the bank confirms the payment. */
    expectPayment: () => setMayBePaid(true),
    reload: refetch,
    showResult,
  }
}
