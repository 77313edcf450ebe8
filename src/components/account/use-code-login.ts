import {useRef} from 'react'
import {isUnanswered} from '@/api/request'
import {getApiUserWebCurrentUser} from '@/api/user/account'
import type {CheckedProof} from './phone-proof'

const isSignedIn = () =>
  getApiUserWebCurrentUser(undefined, {quiet: true, preventToLogin: true}).then(
    (user) => !!user?.id,
    () => false,
  )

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
