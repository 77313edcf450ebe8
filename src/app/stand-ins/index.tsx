import {tellNotLoaded} from '@/components/common/later-sheet'
import {openLayer} from '@/kit/overlay'
import type {Question, Reply} from '@/platform/ask-person'
import {later} from '@/platform/later'

const Sheet = later(() => import('./sheet'))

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

/**
 * If another question is open, this one waits for its turn. While the sheet's file loads, the page in front takes presses,
 * so people can leave.
 */
export async function ask(question: Question, signal?: AbortSignal) {
  const {isStillWanted = async () => true} = question
  try {
    await Sheet.preload()
  } catch (error) {
    if (await isStillWanted()) tellNotLoaded()
    throw error
  }
  const reply = last.then(async () => ((await isStillWanted()) ? show(question, signal) : null))
  last = reply
  return reply
}
