import {useEffect, useEffectEvent} from 'react'
import {BackHandler} from 'react-native'
import {hasNativeModules} from '@/kit/platform'
import {useIsScreenShown} from '@/kit/portal/use-is-screen-shown'

/** Takes the phone's back key from the navigator, but not while another page covers the one that this belongs to. */
export function useBackKey(onBack: () => void, isWanted = true) {
  const goBack = useEffectEvent(onBack)
  const isTaken = useIsScreenShown() && isWanted && hasNativeModules
  useEffect(() => {
    if (!isTaken) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack()
      return true
    })
    return () => listener.remove()
  }, [isTaken])
}
