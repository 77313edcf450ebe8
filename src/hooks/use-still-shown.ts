import {useCallback, useContext, useEffect, useRef} from 'react'
import {NavigationContext} from '@react-navigation/native'
import {delay} from 'es-toolkit/promise/delay'

/**
 * For a step that comes late, after a request or a pause. It would otherwise close or replace whatever page the person
 * has moved on to. The function waits `afterMs` milliseconds, and then returns whether this page still shows.
 * `useSendOnce` returns such a function of its own.
 *
 *     await saveAddress(address)
 *     if (await isStillShown(DOUBLE_TAP_MS)) NavigationService.goBack()
 */
export function useStillShown() {
  const screen = useContext(NavigationContext)
  const isThere = useRef(false)
  useEffect(() => {
    isThere.current = true
    return () => {
      isThere.current = false
    }
  }, [])

  return useCallback(
    async (afterMs = 0) => {
      const isShown = () => isThere.current && (screen?.isFocused() ?? true)
      if (afterMs && isShown()) await delay(afterMs)
      return isShown()
    },
    [screen],
  )
}
