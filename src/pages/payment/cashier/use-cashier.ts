import {useEffect} from 'react'
import {postApiTradeOrderPayResultQuery, postApiTradePayCashier} from '@/api/trade/payment'
import type {CashierDetail} from '@/api/trade/payment'
import {PAYMENT_RESULT_STATUS, PAYMENT_STATUS} from '@/constants/payment'
import {useAnswer} from '@/hooks/use-answer'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useStillShown} from '@/hooks/use-still-shown'
import {NavigationService} from '@/services/navigation'
import type {CashierParams, PaymentResultParams} from '@/services/payment'

type Trade = Pick<CashierParams, 'tradeId' | 'contractId'>

/** What was paid meanwhile, say in another tab, has no cashier any more. */
async function openCashier({tradeId, contractId}: Trade): Promise<CashierDetail & {isPaid?: boolean}> {
  try {
    return (await postApiTradePayCashier({tradeId, environment: 'APP'})) ?? {}
  } catch (error) {
    const result = await postApiTradeOrderPayResultQuery({contractId, payUniqueKey: tradeId}).catch(() => null)
    if (result?.paymentRecord?.recordStatus === PAYMENT_STATUS.SUCCESS) return {isPaid: true}
    throw error
  }
}

/** What is to be paid, and the way on to the result. */
export function useCashier({tradeId = '', contractId = ''}: Partial<Trade>) {
  const {data, isError, isPending, refetch} = useAnswer(tradeId ? openCashier : null, {tradeId, contractId})
  const detail = data?.cashierChannelTOList?.length ? data : undefined
  const isStillShown = useStillShown()

  /** Leaves the cashier, unless the buyer has left it first. */
  const showResult = usePersistFn(async (outcome?: Partial<PaymentResultParams>, afterMs?: number) => {
    if (!(await isStillShown(afterMs))) return
    NavigationService.replace('Checkout', {tradeId, contractId, status: PAYMENT_RESULT_STATUS.PENDING, ...outcome})
  })
  useEffect(() => {
    if (data?.isPaid) void showResult()
  }, [data, showResult])

  return {
    detail,
    hasFailed: isError || !(isPending || detail || data?.isPaid),
    reload: refetch,
    showResult,
  }
}
