import {BackHandler} from 'react-native'
import {system} from '../system'
import type {BackKey} from './types'

let takers: readonly (() => void)[] = []
const listeners = new Set<() => void>()

function setTakers(next: typeof takers) {
  takers = next
  for (const listener of listeners) listener()
}

export const backKey: BackKey = {
  take(onPress) {
    setTakers([...takers, onPress])
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      onPress()
      return true
    })
    return () => {
      setTakers(takers.filter((taker) => taker !== onPress))
      listener.remove()
    }
  },

  guard: () => () => {},
}

/** An iPhone has no back key. Its swipe back goes to the same takers, by way of `platform/stack-view`. */
export const backSwipe = {
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  isTaken: () => system.isIOS && takers.length > 0,
  end: () => takers.at(-1)?.(),
}
