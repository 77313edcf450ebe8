import {useEffect, useState} from 'react'
import {debounce} from 'es-toolkit/function/debounce'
import {usePersistFn} from './use-persist-fn'

const waiting = new Set<() => void>()
const runWaiting = () => waiting.forEach((run) => run())

/**
 * For quick presses and typing, of which only the last counts: the action runs once no further call has come for so many
 * milliseconds. It runs at once when the component goes, and before somebody orders (`createChanges`).
 */
export function useLater<Args extends unknown[]>(action: (...args: Args) => unknown, ms: number) {
  const run = usePersistFn(action)
  const [later] = useState(() => debounce((...args: Args) => void run(...args), ms))
  useEffect(() => {
    waiting.add(later.flush)
    return () => {
      waiting.delete(later.flush)
      later.flush()
    }
  }, [later])
  return later
}

/**
 * The changes of something that can be ordered. Whoever orders it awaits `finish` first: what `useLater` still holds back
 * is sent then, and all is answered when it ends. So what is ordered is what the screen shows.
 */
export function createChanges() {
  const underWay = new Set<Promise<void>>()
  return {
    /** Ends with the change, which must not reject. */
    async add(change: Promise<void>) {
      underWay.add(change)
      await change
      underWay.delete(change)
    },
    async finish() {
      for (runWaiting(); underWay.size; runWaiting()) await Promise.all(underWay)
    },
  }
}
