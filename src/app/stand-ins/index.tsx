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
    // The questions stand for the phone and its other apps, so they lie above all pages.
    const close = openLayer(draw, 500, {ofApp: true})
    signal?.addEventListener('abort', () => answer(null))
  })

let last: Promise<unknown> = Promise.resolve()

/** If another question is open, this one waits for its turn. */
export function ask(question: Question, signal?: AbortSignal) {
  const reply = last.then(() => show(question, signal))
  last = reply
  return reply
}
