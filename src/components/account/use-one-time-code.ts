import {useRef} from 'react'
import {getMessage, mayBeDone} from '@/api/request'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import type {CheckedProof} from './phone-proof'

export const codeOf = ({prefix, mobile, smsCode}: CheckedProof) => `${prefix} ${mobile} ${smsCode}`

/**
 * The backend accepts each code from a text message only once, and its answer can get lost. If it refuses the same code
 * after that, people read that they may need a new one. The backend's own message may only say that no code was sent.
 */
export function useOneTimeCode<Answer>(send: (proof: CheckedProof) => Promise<Answer>) {
  const unsure = useRef('')
  return async (proof: CheckedProof) => {
    const code = codeOf(proof)
    try {
      return await send(proof)
    } catch (error) {
      if (mayBeDone(error)) unsure.current = code
      else if (unsure.current === code) {
        Toast.hide() // The new message repeats this one.
        Toast.info(`${getMessage(error, '')}\n${t('common.sms.mayBeUsed')}`)
      }
      throw error
    }
  }
}
