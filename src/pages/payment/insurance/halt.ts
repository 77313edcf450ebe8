import type {InsuranceRefusal} from '@/api/trade/medical-insurance'
import {RequestError} from '@/api/request'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

/** Ends the payment: this order can't be paid by the insurance. */
export class Halt extends Error {
  constructor(
    message: string,
    /** The insurer's, if it has refused. */
    readonly code?: string,
  ) {
    super(message)
  }
}

/** With these codes the insurer refuses an order for good. */
const REFUSED = ['700', '701', '702']

const MOST_LETTERS = 99

/** A failure's message is half technical: only its Chinese is for the buyer. */
const chineseIn = (message: string) => message.replace(/[^\u4E00-\u9FA5]/g, '')

const isRecord = (answer: unknown): answer is InsuranceRefusal => typeof answer === 'object' && answer !== null

/** The insurer's answer. It refuses in one, or by a failed request. */
export async function unlessRefused<Answer>(request: Promise<Answer>, otherwise: MessageId) {
  const halt = (code: string, reason = '') => new Halt(reason.slice(0, MOST_LETTERS) || t(otherwise), code)
  const answer = await request.catch((error) => {
    const isRefusal = error instanceof RequestError && REFUSED.includes(error.code)
    throw isRefusal ? halt(error.code, chineseIn(error.message)) : error
  })
  if (!isRecord(answer) || !REFUSED.includes(String(answer.code))) return answer
  throw halt(String(answer.code), answer.msg ?? '')
}

/** Without this answer, a text, there is no going on. */
export async function needText(request: Promise<unknown>, otherwise: MessageId) {
  const answer = await unlessRefused(request, otherwise).catch((error) => {
    throw error instanceof RequestError ? new Halt(t(otherwise)) : error
  })
  if (typeof answer === 'string' && answer) return answer
  throw new Halt(t(otherwise))
}
