import type {Question, Reply} from '@/platform/ask-person'
import type {Outcome} from '@/platform/other-apps'
import type {Locale} from '@/services/intl/types'
import type {Data} from '../records'
import type {Session} from '../session'

export interface AppCall<Payload> {
  payload: Payload
  session: Session
  data: Data
  now: number
  locale: Locale
}

export interface OtherApp<Payload = any> {
  question(call: AppCall<Payload>): Question
  /** `reply` is `null` if the person has closed the other app. */
  answer(call: AppCall<Payload>, reply: Reply | null): Outcome
}
