import {useEffect} from 'react'
import {sendWith} from '@/api/request'
import {isAnythingUnderWay, onAllDone} from '@/platform/under-way'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {usePersistFn} from './use-persist-fn'
import {useReturnToApp} from './use-return-to-app'
import {useTellChange} from './use-tell-change'

/** After a longer absence, people have something else in mind. */
export const LONG_MS = 5 * 60_000

/**
 * Calls `read` when the content of this screen may be out of date:
 * - The person comes back to the app after a long time. With `isLive`, any time counts.
 * - A change is done that was still being sent when the person came to this screen.
 * - A press has failed. The backend may have done what was asked, or the record has changed elsewhere. If the rows of a
 *   list then change, people read so.
 *
 * Requests that `read` sends at once fail without a message, so it should then keep the old content. If it returns
 * a promise, that must end with the answer.
 */
export function useReadAgain(read: () => unknown, isLive = false) {
  const readQuietly = usePersistFn(() => sendWith({quiet: true}, read))
  useReturnToApp(
    usePersistFn((awayMs: number) => {
      if ((isLive || awayMs > LONG_MS) && !isAnythingUnderWay()) readQuietly()
    }),
  )
  const tellIfChanged = useTellChange()
  const isShown = useIsScreenShownDeferred()
  useEffect(() => {
    if (!isShown) return
    let hasComeEarly = false
    // A press that has only opened this screen ends at once, and then nothing has to be read again.
    const timer = setTimeout(() => (hasComeEarly = isAnythingUnderWay()))
    const stop = onAllDone(async (hasFailed) => {
      const mustRead = hasComeEarly || hasFailed
      hasComeEarly = false
      if (mustRead) await readQuietly()
      if (hasFailed) await tellIfChanged()
    })
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [isShown, readQuietly, tellIfChanged])
}
