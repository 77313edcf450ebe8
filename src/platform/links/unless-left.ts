import {PlatformError} from '../error'
import {links} from '.'

/** Another app's answer comes as the person returns. */
const ANSWER_MS = 3000

/** Some apps tell nobody that the person has simply left them: that counts as "cancelled". */
export const unlessLeft = <Answer>(answer: Promise<Answer>) =>
  new Promise<Answer>((resolve, reject) => {
    const stop = links.onReturn(() => setTimeout(reject, ANSWER_MS, new PlatformError('cancelled')))
    answer.then(resolve, reject).finally(stop)
  })
