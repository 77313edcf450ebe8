import type {Question, Reply} from '@/platform/ask-person'
import type {Outcome} from '@/platform/other-apps'
import type {Locale} from '@/services/intl/types'
import type {Data} from '../records'
import type {Session} from '../session'

export interface AppCall<Payload> {
  /** What the shop's app sends to the other app. */
  payload: Payload
  session: Session
  data: Data
  now: number
  /** The language of the shop's app. */
  locale: Locale
}

export interface OtherApp<Payload = any> {
  /** What the person sees in the other app. */
  question(call: AppCall<Payload>): Question
  /**
   * Carries out the person's choice, and answers the shop's app. `reply` is `null` if the person has closed the other
   * app.
   */
  answer(call: AppCall<Payload>, reply: Reply | null): Outcome
}
