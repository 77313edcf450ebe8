import {useRef} from 'react'
import {mayBeDone} from '@/api/request'
import {findSignedInUser} from '@/services/login'
import type {CheckedProof} from './phone-proof'
import {codeOf, useOneTimeCode} from './use-one-time-code'

/**
 * Signs in with a code from a text message. The backend accepts a code only once, and its answer can get lost. So if
 * the same code is submitted again, this first asks whether the user is already signed in.
 */
export function useCodeLogin(send: (proof: CheckedProof) => Promise<unknown>) {
  const sent = useRef('')
  const submit = useOneTimeCode(send)
  return async (proof: CheckedProof) => {
    const code = codeOf(proof)
    if (sent.current === code && (await findSignedInUser())) return
    sent.current = code
    try {
      await submit(proof)
    } catch (error) {
      if (!mayBeDone(error)) sent.current = ''
      throw error
    }
  }
}
