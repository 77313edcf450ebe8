import {Linking} from 'react-native'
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
}
