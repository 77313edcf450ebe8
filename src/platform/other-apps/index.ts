// For the browser alone, which has no wallet, no chat and no carrier: the sandbox plays the phone's other apps. A page
// that comes with another backend names nobody who does, and then none is installed.
import {askPerson} from '../ask-person'
import type {Question} from '../ask-person'
import {PlatformError} from '../error'

/** What comes of a visit to another app. A link opens the shop's app anew, as a phone would. */
export type Outcome = {result: unknown} | {error: string} | {link: string}

const getAddress = () => document.querySelector('meta[name="other-apps"]')?.getAttribute('content')

export const hasOtherApps = () => !!getAddress()

async function post(body: object) {
  const response = await fetch(getAddress()!, {
    method: 'POST',
    // The carrier's login page speaks the language of the app that has opened it.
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
 * Hands the person over to an app that `sandbox/apps` plays. It ends when that app shows; `outcome` when the person is
 * back. Who closes the other app without a choice gets the reason "cancelled".
 */
export async function openOtherApp<Result>(app: string, payload?: unknown): Promise<{outcome: Promise<Result>}> {
  if (!hasOtherApps()) throw new PlatformError('unavailable', `${app} is not installed`)
  const question = post({app, payload}).then((answer) => answer.question)
  const outcome = visit(app, payload, question) as Promise<Result>
  outcome.catch(() => {}) // also fails if the question does, and then nobody hears of it
  await question
  return {outcome}
}
