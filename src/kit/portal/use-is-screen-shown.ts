import {NavigationContext} from '@react-navigation/native'
import {startTransition, use, useEffect, useMemo, useState, useSyncExternalStore} from 'react'

function useFocus() {
  const navigation = use(NavigationContext) // `useIsFocused` would throw outside of a navigator.
  return useMemo(
    () => ({
      isShown: () => navigation?.isFocused() ?? true,
      subscribe(onChange: () => void) {
        // A tab that is left together with the whole tab bar gets no event. Only the screen with the bar does.
        const screens = [navigation, navigation?.getParent()]
        const ends = screens.flatMap((one) => [one?.addListener('focus', onChange), one?.addListener('blur', onChange)])
        return () => ends.forEach((end) => end?.())
      },
    }),
    [navigation],
  )
}

/** False while another screen covers the one that contains the component. Always true outside of all screens. */
export function useIsScreenShown() {
  const {subscribe, isShown} = useFocus()
  return useSyncExternalStore(subscribe, isShown)
}

/**
 * Like `useIsScreenShown`, for readers that only start and stop work. They redraw after the next screen has been drawn.
 * A page has many such readers, and the press that leaves the page would otherwise wait for them all.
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

/**
 * Runs the effect when the screen is shown and on each return to it. It also runs again when the function changes, so
 * keep the function in `useCallback`.
 */
export function useScreenFocusEffect(effect: () => void | (() => void)) {
  const {subscribe, isShown} = useFocus()
  useEffect(() => {
    let wasShown = false
    let end: void | (() => void)
    function follow(isNow = isShown()) {
      if (isNow === wasShown) return
      wasShown = isNow
      if (isNow) end = effect()
      else end?.()
    }
    follow()
    const stop = subscribe(() => follow())
    return () => {
      stop()
      follow(false)
    }
  }, [effect, subscribe, isShown])
}
