import {NavigationContext} from '@react-navigation/native'
import {startTransition, use, useEffect, useMemo, useState, useSyncExternalStore} from 'react'

function useFocus() {
  const navigation = use(NavigationContext) // `useIsFocused` throws outside a navigator
  return useMemo(
    () => ({
      isShown: () => navigation?.isFocused() ?? true,
      subscribe(onChange: () => void) {
        // A tab that is left in the same moment as all tabs together hears of nothing: only the tabs' own screen does.
        const screens = [navigation, navigation?.getParent()]
        const ends = screens.flatMap((one) => [one?.addListener('focus', onChange), one?.addListener('blur', onChange)])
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

/** Runs when the screen is shown and on each return to it, and again when the function changes: keep it in `useCallback`. */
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
