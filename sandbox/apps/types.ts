import type {Question, Reply} from '@/platform/ask-person'
import type {Outcome} from '@/platform/other-apps'
import type {Locale} from '@/services/intl/types'
import type {Data} from '../records'
import type {Session} from '../session'

export interface AppCall<Payload> {
  /** What the shop's app hands over. */
  payload: Payload
  session: Session
  data: Data
  now: number
  /** The language of the shop's app. */
  locale: Locale
}

/** An app that the sandbox plays. */
export interface OtherApp<Payload = any> {
  /** What the person sees there. */
  question(call: AppCall<Payload>): Question
  /** Changes what the choice changes, and tells the shop's app. Null: the person has closed the other app. */
  answer(call: AppCall<Payload>, reply: Reply | null): Outcome
}
