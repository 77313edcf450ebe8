import {useRef} from 'react'
import {mayBeDone} from '@/api/request'
import {tellMore} from '@/services/failures'
import {t} from '@/services/intl'
import type {CheckedProof} from './phone-proof'

export const codeOf = ({prefix, mobile, smsCode}: CheckedProof) => `${prefix} ${mobile} ${smsCode}`

/**
 * Submits a code from a text message. The backend accepts each code only once, and its answer can get lost. So if the
 * same code is submitted again, `findResult` first asks whether the code has already worked.
 *
 * If the backend refuses the code then, people read that they may need a new one. The backend's own message may only say
 * that no code was sent.
 */
export function useOneTimeCode<Answer, Found = never>(
  send: (proof: CheckedProof) => Promise<Answer>,
  findResult?: () => Promise<Found | undefined>,
) {
  /** The last code, unless the backend has refused it at once. */
  const last = useRef('')
  return async (proof: CheckedProof) => {
    const code = codeOf(proof)
    const isRepeated = last.current === code
    const found = isRepeated ? await findResult?.() : undefined
    if (found) return found
    last.current = code
    try {
      return await send(proof)
    } catch (error) {
      if (mayBeDone(error)) throw error
      if (isRepeated) tellMore(t('common.sms.mayBeUsed'))
      else last.current = ''
      throw error
    }
  }
}
