/*
 * Asks whether the phone offers Apple's login and runs it, loading the library only when one of
 * the two functions is called. A cancelled sign-in becomes a `PlatformError` with the reason
 * "cancelled"; the library's other errors pass unchanged.
 */
import {PlatformError} from '../error'
import type {Authorisations} from './types'

export const hasAppleLogin = async () => (await import('expo-apple-authentication')).isAvailableAsync()

export async function loginWithApple(): Promise<Authorisations['apple']> {
  const {signInAsync} = await import('expo-apple-authentication')
  const {authorizationCode, identityToken, user} = await signInAsync().catch((error) => {
    throw error.code === 'ERR_REQUEST_CANCELED' ? new PlatformError('cancelled') : error
  })
  if (!authorizationCode || !identityToken) throw new PlatformError('failed', 'Apple vouches for nobody')
  return {code: authorizationCode, accessToken: identityToken, openId: user}
}
