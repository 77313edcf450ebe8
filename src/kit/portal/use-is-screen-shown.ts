import {NavigationContext} from '@react-navigation/native'
import {use, useCallback, useSyncExternalStore} from 'react'

/** False while another screen covers the one that this stands in. What stands in no screen is always shown. */
export function useIsScreenShown() {
  const navigation = use(NavigationContext) // `useIsFocused` throws outside a navigator
  const subscribe = useCallback(
    (onChange: () => void) => {
      const ends = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)]
      return () => ends.forEach((end) => end?.())
    },
    [navigation],
  )
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}
