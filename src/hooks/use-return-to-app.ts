import {useEffect} from 'react'
import {sendWith} from '@/api/request'
import {links} from '@/platform/links'
import {isAnythingUnderWay} from '@/platform/under-way'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {usePersistFn} from './use-persist-fn'

/** Calls the function whenever the person comes back from another app and sees this screen. */
export function useReturnToApp(onReturn: (awayMs: number) => unknown) {
  const isShown = useIsScreenShownDeferred()
  useEffect(() => (isShown ? links.onReturn(onReturn) : undefined), [isShown, onReturn])
}

const LONG_MS = 5 * 60_000

/**
 * Calls `read` when the person comes back to this screen after a long time, because prices, deadlines and the like have
 * changed. With `isLive` it calls `read` on every return. Requests that `read` sends at once fail without a message, so
 * it should then keep the old content.
 */
export function useReadAgain(read: () => unknown, isLive = false) {
  useReturnToApp(
    usePersistFn((awayMs: number) => {
      if ((isLive || awayMs > LONG_MS) && !isAnythingUnderWay()) sendWith({quiet: true}, read)
    }),
  )
}
