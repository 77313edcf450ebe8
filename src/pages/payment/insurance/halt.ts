import type {InsuranceRefusal} from '@/api/trade/medical-insurance'
import {mayBeDone, RequestError} from '@/api/request'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

/** Ends the payment, because the insurance can't pay for this order. */
export class Halt extends Error {
  constructor(
    message: string,
    /** The insurer's code, if it has refused the order. */
    readonly code?: string,
  ) {
    super(message)
  }
}

/** The insurer's codes for a final refusal. */
const REFUSED = ['700', '701', '702']

const MOST_LETTERS = 99

/** The messages are half technical. Only their Chinese part is for the buyer. */
const chineseIn = (message: string) => message.replace(/[^\u4E00-\u9FA5]/g, '')

const isRecord = (answer: unknown): answer is InsuranceRefusal => typeof answer === 'object' && answer !== null

/** The insurer refuses an order either in its answer or by a failed request. Both throw a `Halt`. */
export async function unlessRefused<Answer>(request: Promise<Answer>, otherwise: MessageId) {
  const halt = (code: string, reason = '') => new Halt(reason.slice(0, MOST_LETTERS) || t(otherwise), code)
  const answer = await request.catch((error) => {
    const isRefusal = error instanceof RequestError && REFUSED.includes(error.code)
    throw isRefusal ? halt(error.code, chineseIn(error.message)) : error
  })
  if (!isRecord(answer) || !REFUSED.includes(String(answer.code))) return answer
  throw halt(String(answer.code), answer.msg ?? '')
}

/** A refusal ends the payment. After a lost answer or a status of 500, the buyer can try again. */
export const haltIfRefused = (message: string) => (error: unknown) => {
  throw error instanceof RequestError && !mayBeDone(error) ? new Halt(message) : error
}

/** The payment can't go on without the text that this request returns. */
export async function needText(request: Promise<unknown>, otherwise: MessageId) {
  const answer = await unlessRefused(request, otherwise).catch(haltIfRefused(t(otherwise)))
  if (typeof answer === 'string' && answer) return answer
  throw new Halt(t(otherwise))
}
