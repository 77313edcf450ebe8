/*
 * Calls `onRetry` whenever the screen changes from hidden to shown, so a screen shown from the
 * start triggers nothing.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import {useIsScreenShownDeferred} from '@/services/navigation'

export function useRetryOnReturn(onRetry: () => void) {
  const isShown = useIsScreenShownDeferred()
  const wasShown = useRef(isShown)
  const retry = useEffectEvent(onRetry)
  useEffect(() => {
    if (isShown && !wasShown.current) retry()
    wasShown.current = isShown
  }, [isShown])
}
