import {useEffect, useState} from 'react'
import {debounce} from 'es-toolkit/function/debounce'
import {asOfNow} from './as-of-now'
import {usePersistFn} from './use-persist-fn'

const heldBack = new Set<() => void>()

/** Runs at once what `useDebouncedAction` still holds back, on all pages. */
export const sendHeldBack = () => heldBack.forEach((run) => run())

/**
 * For quick presses and typing, where only the last call counts. The action runs `ms` milliseconds after that call. It
 * runs at once if the component goes, or if somebody orders in the meantime (see `createPendingChanges`).
 *
 * The person may have gone on by then. So the requests that the action sends at once belong to the page and the
 * shopping mode of the call.
 */
export function useDebouncedAction<Args extends unknown[]>(action: (...args: Args) => unknown, ms: number) {
  const run = usePersistFn(action)
  const [later] = useState(() => {
    const hold = debounce((act: () => unknown) => act(), ms)
    return Object.assign((...args: Args) => hold(asOfNow(() => run(...args))), {flush: hold.flush})
  })
  useEffect(() => {
    heldBack.add(later.flush)
    return () => {
      heldBack.delete(later.flush)
      later.flush()
    }
  }, [later])
  return later
}
