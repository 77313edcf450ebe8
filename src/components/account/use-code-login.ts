import {useRef} from 'react'
import {isUnanswered} from '@/api/request'
import {findSignedInUser} from '@/services/login'
import type {CheckedProof} from './phone-proof'

/**
 * Signs in with a code from a text message. The backend accepts a code only once, and its answer can get lost. So if
 * the same code is submitted again, this first asks whether the user is already signed in.
 */
export function useCodeLogin(send: (proof: CheckedProof) => Promise<unknown>) {
  const sent = useRef('')
  return async (proof: CheckedProof) => {
    const code = `${proof.prefix} ${proof.mobile} ${proof.smsCode}`
    if (sent.current === code && (await findSignedInUser())) return
    sent.current = code
    try {
      await send(proof)
    } catch (error) {
      if (!isUnanswered(error)) sent.current = ''
      throw error
    }
  }
}
