// A browser has no wallet, no WeChat and no carrier, so the sandbox plays the phone's other apps. The page names the
// address of the sandbox for it. With another backend there is none, and then no app counts as installed.
import {askPerson} from '../ask-person'
import type {Question} from '../ask-person'
import {PlatformError} from '../error'

/** The other app's answer. With a `link` it opens the shop's app at that address. */
export type Outcome = {result: unknown} | {error: string} | {link: string}

const getAddress = () => document.querySelector('meta[name="other-apps"]')?.getAttribute('content')

export const hasOtherApps = () => !!getAddress()

async function post(body: object) {
  const response = await fetch(getAddress()!, {
    method: 'POST',
    // The carrier's login page is in the language of the app that has opened it.
    headers: {'Content-Type': 'application/json', 'design-site-locale': document.documentElement.lang},
    body: JSON.stringify(body),
  })
  return response.json()
}

async function visit(app: string, payload: unknown, question: Promise<Question>): Promise<unknown> {
  const reply = await askPerson(question)
  const outcome: Outcome = await post({app, payload, reply})
  if ('link' in outcome) {
    window.location.assign(outcome.link)
    return new Promise(() => {})
  }
  if ('error' in outcome) {
    throw new PlatformError(outcome.error === 'cancelled' ? 'cancelled' : 'failed', outcome.error)
  }
  return outcome.result
}

/**
 * Resolves when the other app shows, and `outcome` when the person is back. Closing that app without a choice rejects
 * `outcome` with the reason "cancelled".
 */
export async function openOtherApp<Result>(app: string, payload?: unknown): Promise<{outcome: Promise<Result>}> {
  if (!hasOtherApps()) throw new PlatformError('unavailable', `${app} is not installed`)
  const question = post({app, payload}).then((answer) => answer.question)
  const outcome = visit(app, payload, question) as Promise<Result>
  outcome.catch(() => {}) // If the question fails, the `await` below throws and nobody handles `outcome`.
  await question
  return {outcome}
}
