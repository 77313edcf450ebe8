import {BackHandler} from 'react-native'
import type {BackKey} from './types'

export const backKey: BackKey = {
  take(onPress) {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      onPress()
      return true
    })
    return () => listener.remove()
  },

  guard: () => () => {},
}
