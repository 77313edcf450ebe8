import {useEffect, useEffectEvent, useRef} from 'react'
import {useIsScreenShownDeferred} from '@/services/navigation'

/** What has failed on a screen is tried again when the person comes back to it. */
export function useRetryOnReturn(onRetry: () => void) {
  const isShown = useIsScreenShownDeferred()
  const wasShown = useRef(isShown)
  const retry = useEffectEvent(onRetry)
  useEffect(() => {
    if (isShown && !wasShown.current) retry()
    wasShown.current = isShown
  }, [isShown])
}
