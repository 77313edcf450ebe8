import {AppState, Linking} from 'react-native'
import {PlatformError} from '../error'
import type {Links} from './types'

export const links: Links = {
  canOpen: (url) => Linking.canOpenURL(url).catch(() => false),
  async open(url) {
    try {
      await Linking.openURL(url)
    } catch {
      // React Native's error contains the address, which may hold a customer's number or a login. Errors are logged, so
      // it is replaced.
      throw new PlatformError('unavailable')
    }
  },
  getFirst: () => Linking.getInitialURL().catch(() => null),
  isReload: () => false,
  onOpen(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url))
    return () => subscription.remove()
  },
  onReturn(listener) {
    let leftAt: number | undefined
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt ??= Date.now()
      if (state !== 'active' || leftAt === undefined) return
      const awayMs = Date.now() - leftAt
      leftAt = undefined
      listener(awayMs)
    })
    return () => subscription.remove()
  },
}
