import {openLayer} from '@/kit/overlay'
import type {Question, Reply} from '@/platform/ask-person'
import {Sheet} from './sheet'

const show = (question: Question) =>
  new Promise<Reply | null>((resolve) => {
    const answer = (reply: Reply | null) => {
      close()
      resolve(reply)
    }
    const close = openLayer((isOpen) => <Sheet {...{question, isOpen}} onAnswer={answer} />, 500)
  })

let last: Promise<unknown> = Promise.resolve()

/** Asks the person in a sheet. A question that comes while another is open waits for its turn. */
export function ask(question: Question) {
  const reply = last.then(() => show(question))
  last = reply
  return reply
}
