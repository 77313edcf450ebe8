import {useEffect, useEffectEvent} from 'react'
import {BackHandler} from 'react-native'
import {hasNativeModules} from '@/kit/platform'

/** While it is drawn, a layer takes the phone's back key: else the page below it would go, and the layer stay. */
export function useBackKey(onBack: () => void) {
  const goBack = useEffectEvent(onBack)
  useEffect(() => {
    if (!hasNativeModules) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack()
      return true
    })
    return () => listener.remove()
  }, [])
}
