import {openLayer} from '@/kit/overlay'
import type {Question, Reply} from '@/platform/ask-person'
import {Sheet} from './sheet'

const show = (question: Question, signal?: AbortSignal) =>
  new Promise<Reply | null>((resolve) => {
    if (signal?.aborted) return resolve(null)
    const answer = (reply: Reply | null) => {
      close()
      resolve(reply)
    }
    const close = openLayer((isOpen) => <Sheet {...{question, isOpen}} onAnswer={answer} />, 500)
    signal?.addEventListener('abort', () => answer(null))
  })

let last: Promise<unknown> = Promise.resolve()

/** Asks the person in a sheet. A question that comes while another is open waits for its turn. */
export function ask(question: Question, signal?: AbortSignal) {
  const reply = last.then(() => show(question, signal))
  last = reply
  return reply
}
