import {useEffect} from 'react'
import {links} from '@/platform/links'
import {useIsScreenShownDeferred} from '@/services/navigation'

/** Calls the function whenever the person comes back from another app and sees this screen. */
export function useReturnToApp(onReturn: (awayMs: number) => unknown) {
  const isShown = useIsScreenShownDeferred()
  useEffect(() => (isShown ? links.onReturn(onReturn) : undefined), [isShown, onReturn])
}
