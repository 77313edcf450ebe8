import {NavigationContext} from '@react-navigation/native'
import {startTransition, use, useEffect, useMemo, useState, useSyncExternalStore} from 'react'

function useFocus() {
  const navigation = use(NavigationContext) // `useIsFocused` throws outside a navigator
  return useMemo(
    () => ({
      isShown: () => navigation?.isFocused() ?? true,
      subscribe(onChange: () => void) {
        const ends = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)]
        return () => ends.forEach((end) => end?.())
      },
    }),
    [navigation],
  )
}

/** False while another screen covers the one that this stands in. What stands in no screen is always shown. */
export function useIsScreenShown() {
  const {subscribe, isShown} = useFocus()
  return useSyncExternalStore(subscribe, isShown)
}

/**
 * The same for what only starts and stops work. Its reader redraws after the other screen has been drawn: a page has many
 * such readers, and the press that leaves it would wait for them all.
 */
export function useIsScreenShownDeferred() {
  const {subscribe, isShown} = useFocus()
  const [wasShown, setWasShown] = useState(isShown)
  useEffect(() => {
    const follow = () => startTransition(() => setWasShown(isShown()))
    follow()
    return subscribe(follow)
  }, [subscribe, isShown])
  return wasShown
}
