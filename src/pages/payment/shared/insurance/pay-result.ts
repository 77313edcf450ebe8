import {postMedicalInsuranceQueryPayResult} from '@/api/trade/medical-insurance'
import type {InsuredOrder} from '@/api/trade/medical-insurance'
import {useAnswer} from '@/hooks/use-answer'
import {useAskAgain} from '@/hooks/use-ask-again'
import type {MessageId} from '@/locales/zh-cn'

/** How a payment has ended. The mini program that has sent the order gets these codes too. */
export const PAY_RESULT = {SUCCESS: 1, FAILED: 2, PAYING: 3} as const

type PayResult = (typeof PAY_RESULT)[keyof typeof PAY_RESULT]

/** The insurer's own report about a payment. It is an object, so that no link can bring one. */
export interface ReportedResult {
  payResult: PayResult
  errMsg?: string
}

export const resultTexts: Record<PayResult, MessageId> = {
  1: 'trade.payment.resultSuccessTip',
  2: 'trade.payment.resultFailedTip',
  3: 'trade.payment.resultWaitingTip',
}

/** An unclear answer counts as "paying", because a buyer who reads "failed" pays once more. */
export function resultOf(payStatus?: number | string | null): PayResult {
  if (Number(payStatus) === 1) return PAY_RESULT.SUCCESS
  return Number(payStatus) === 2 ? PAY_RESULT.FAILED : PAY_RESULT.PAYING
}

/** The page asks again by itself, so a failure shows no message. */
const ask = (order: InsuredOrder) => postMedicalInsuranceQueryPayResult(order, {quiet: true})

/**
 * The result that the insurer has told the app. Without one, or while the payment is under way, the insurer is asked
 * until the result is clear.
 */
export function usePayResult(order: InsuredOrder, told?: PayResult) {
  const knownResult = told ?? (order.orderId ? PAY_RESULT.PAYING : PAY_RESULT.FAILED)
  const answer = useAnswer(knownResult === PAY_RESULT.PAYING ? ask : null, order, {isLive: true})
  const result = answer.data ? resultOf(answer.data.payStatus) : knownResult
  useAskAgain(answer, result === PAY_RESULT.PAYING)
  return result
}
