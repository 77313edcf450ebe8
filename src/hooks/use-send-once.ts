import {useRef, useState} from 'react'
import {RequestError} from '@/api/request'
import {PlatformError} from '@/platform/error'
import {usePersistFn} from './use-persist-fn'

/** Who closes another app that the action has opened. */
const hasChangedMind = (error: unknown) => error instanceof PlatformError && error.reason === 'cancelled'

/** For an action that puts something else under the finger: it pauses so long, or a double tap would press that too. */
export const DOUBLE_TAP_MS = 500

/**
 * One press, one record: `run` does nothing while the action is under way, so the action awaits all that belongs to it,
 * also a pause before it leaves the page (`useStillShown`). Buttons that exclude each other share one.
 *
 * The action needs no `catch`: a request that fails has shown its message, ends the action and frees the button.
 * `run` never rejects, and is the same function on every draw.
 */
export function useSendOnce<Args extends unknown[]>(action: (...args: Args) => unknown) {
  const [isBusy, setBusy] = useState(false)
  const isUnderWay = useRef(false) // two presses can come before the next drawing

  const run = usePersistFn(async (...args: Args) => {
    if (isUnderWay.current) return
    isUnderWay.current = true
    setBusy(true)
    try {
      await action(...args)
    } catch (error) {
      if (!(error instanceof RequestError) && !hasChangedMind(error)) console.error(error)
    } finally {
      isUnderWay.current = false
      setBusy(false)
    }
  })

  return [run, isBusy] as const
}
