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
    throw error // Nobody knows yet. The code may have signed them in, and would be refused if it were sent again.
  }
}

/**
 * Signs in with a code from a text message, which counts once: the backend would refuse it the second time. So unless it was
 * refused the first time, the same code first asks whether the person is signed in.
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
