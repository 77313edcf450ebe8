import {useRef} from 'react'
import {isUnanswered} from '@/api/request'
import {getApiUserWebCurrentUser} from '@/api/user/account'
import {isSignedOutError} from '@/services/common-data/slots'
import type {CheckedProof} from './phone-proof'

async function isSignedIn() {
  try {
    return !!(await getApiUserWebCurrentUser(undefined, {preventToLogin: true}))?.id
  } catch (error) {
    if (isSignedOutError(error)) return false
    throw error // Without an answer, the user may be signed in. Sending the code again would only be refused.
  }
}

/**
 * Signs in with a code from a text message. The backend accepts a code only once, and its answer can get lost. So if
 * the same code is submitted again, this first asks whether the user is already signed in.
 */
export function useCodeLogin(send: (proof: CheckedProof) => Promise<unknown>) {
  const sent = useRef('')
  return async (proof: CheckedProof) => {
    const code = `${proof.prefix} ${proof.mobile} ${proof.smsCode}`
    if (sent.current === code && (await isSignedIn())) return
    sent.current = code
    try {
      await send(proof)
    } catch (error) {
      if (!isUnanswered(error)) sent.current = ''
      throw error
    }
  }
}
