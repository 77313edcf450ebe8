import {PlatformError} from '../error'
import {links} from '.'

/** The other app's answer may arrive only some time after the person's return. */
const ANSWER_MS = 3000

/**
 * Rejects with the reason "cancelled" if the person comes back from another app and no answer follows: some apps don't
 * report that they were left.
 */
export const unlessLeft = <Answer>(answer: Promise<Answer>) =>
  new Promise<Answer>((resolve, reject) => {
    const stop = links.onReturn(() => setTimeout(reject, ANSWER_MS, new PlatformError('cancelled')))
    answer.then(resolve, reject).finally(stop)
  })
