/*
 * Starts the app on a simulated phone at the address of a look, after preparing the backend's
 * data.
 */
import type {Look} from '../e2e/every-route/looks'
import {SCREEN_LANGUAGE, SCREEN_WIDTH} from '../e2e/every-route/looks'
import {addressOf} from '../e2e/every-route/routes'
import {createPhone} from './phone'
import type {PhoneOptions} from './phone'

export async function openLook({route, sample, way}: Look, options?: PhoneOptions) {
  const phone = await createPhone({
    width: Number(SCREEN_WIDTH),
    language: SCREEN_LANGUAGE,
    stored: sample.stored,
    link: `pkzr:/${addressOf(route, sample)}`,
    isFailing: way === 'failing',
    ...options,
  })
  if (way !== 'guest') await phone.sandbox.signIn(sample.as)
  await phone.sandbox.setData({popUps: []})
  // Runs after the pop-ups are emptied, so a sample can set its own.
  await sample.before?.(phone.sandbox)
  await phone.start()
  return phone
}
