import {AppState, Linking} from 'react-native'
import {withReason} from '../error'
import type {Links} from './types'

export const links: Links = {
  canOpen: (url) => Linking.canOpenURL(url).catch(() => false),
  open: (url) => withReason(Linking.openURL(url), 'unavailable'),
  getFirst: () => Linking.getInitialURL().catch(() => null),
  onOpen(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url))
    return () => subscription.remove()
  },
  onReturn(listener) {
    let wasAway = false
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && wasAway) listener()
      wasAway = state === 'background' || (wasAway && state !== 'active')
    })
    return () => subscription.remove()
  },
}
