import {useEffect} from 'react'
import {postMedicalInsuranceQueryPayResult} from '@/api/trade/medical-insurance'
import type {InsuredOrder} from '@/api/trade/medical-insurance'
import {useAnswer} from '@/hooks/use-answer'
import {useInterval} from '@/hooks/use-interval'
import type {MessageId} from '@/locales/zh-cn'
import {links} from '@/platform/links'
import {useIsScreenShownDeferred} from '@/services/navigation'

/** How a payment has ended, as the pages tell each other and the mini program that has sent the order. */
export const PAY_RESULT = {SUCCESS: 1, FAILED: 2, PAYING: 3} as const

export type PayResult = (typeof PAY_RESULT)[keyof typeof PAY_RESULT]

/** What the insurer has told the app of a payment. Being a record, it can't come from a link. */
export interface Told {
  payResult: PayResult
  /** Why it was refused. */
  errMsg?: string
}

export const resultTexts: Record<PayResult, MessageId> = {
  1: 'trade.payment.resultSuccessTip',
  2: 'trade.payment.resultFailedTip',
  3: 'trade.payment.resultWaitingTip',
}

/** Without a clear answer a payment counts as under way: whoever reads "failed" pays once more. */
export function resultOf(payStatus?: number | string | null): PayResult {
  if (String(payStatus) === '1') return PAY_RESULT.SUCCESS
  return String(payStatus) === '2' ? PAY_RESULT.FAILED : PAY_RESULT.PAYING
}

/** It asks again by itself: a failure needs no message. */
const ask = (order: InsuredOrder) => postMedicalInsuranceQueryPayResult(order, {quiet: true})

/** What the insurer has told. Without that, and while the payment is under way, it is asked until it knows. */
export function usePayResult(order: InsuredOrder, told?: PayResult) {
  const said = told ?? (order.orderId ? PAY_RESULT.PAYING : PAY_RESULT.FAILED)
  const answer = useAnswer(said === PAY_RESULT.PAYING ? ask : null, order)
  const result = answer.data ? resultOf(answer.data.payStatus) : said
  useAskAgain(answer, result === PAY_RESULT.PAYING)
  return result
}

const ASK_AGAIN_MS = 3000

/** For as long as the answer is none yet; and whenever the person is back from the insurer's app. */
export function useAskAgain({refetch, isLoading}: {refetch: () => unknown; isLoading: boolean}, isWaiting: boolean) {
  const isShown = useIsScreenShownDeferred()
  useInterval(refetch, isShown && isWaiting && !isLoading ? ASK_AGAIN_MS : null)
  useEffect(() => (isShown ? links.onReturn(refetch) : undefined), [isShown, refetch])
}
