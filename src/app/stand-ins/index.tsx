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
    const draw = (isOpen: boolean) => <Sheet {...{question, isOpen}} onAnswer={answer} />
    const close = openLayer(draw, 500, {ofApp: true}) // the phone and its other apps lie above all pages
    signal?.addEventListener('abort', () => answer(null))
  })

let last: Promise<unknown> = Promise.resolve()

/** Asks the person in a sheet. A question that comes while another is open waits for its turn. */
export function ask(question: Question, signal?: AbortSignal) {
  const reply = last.then(() => show(question, signal))
  last = reply
  return reply
}
