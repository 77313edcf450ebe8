import {useCallback, useContext, useEffectEvent, useSyncExternalStore} from 'react'
import {NavigationContext, useFocusEffect} from '@react-navigation/native'

/** Runs when the screen is shown and on each return to it, and again when the function changes: keep it in `useCallback`. */
export const useScreenFocusEffect: (effect: () => void | (() => void)) => void = useFocusEffect

/** Runs when another screen covers this one, and when it closes. */
export function useScreenBlurEffect(effect: () => void) {
  const onBlur = useEffectEvent(effect)
  useFocusEffect(useCallback(() => () => onBlur(), []))
}

/** What stands in no screen is always shown. */
export function useIsScreenShown() {
  const screen = useContext(NavigationContext)
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stop = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)]
      return () => stop.forEach((unsubscribe) => unsubscribe?.())
    },
    [screen],
  )
  return useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true)
}
