import {useEffect, useRef} from 'react'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {usePersistFn} from './use-persist-fn'
import {useReturnToApp} from './use-return-to-app'

/** Calls the function on each return to this screen, and on each return to the app that finds this screen in front. */
export function useOnReturn(onReturn: () => void) {
  const isShown = useIsScreenShownDeferred()
  const wasShown = useRef(isShown)
  const tell = usePersistFn(onReturn)
  useEffect(() => {
    if (isShown && !wasShown.current) tell()
    wasShown.current = isShown
  }, [isShown, tell])
  useReturnToApp(tell)
}
