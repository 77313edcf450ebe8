import {useEffect, useState} from 'react'
import {debounce} from 'es-toolkit/function/debounce'
import {usePersistFn} from './use-persist-fn'

const waiting = new Set<() => void>()
const runWaiting = () => waiting.forEach((run) => run())

/**
 * For quick presses and typing, where only the last call counts. The action runs `ms` milliseconds after that call. It
 * runs at once if the component goes, or if somebody orders in the meantime (see `createPendingChanges`).
 */
export function useDebouncedAction<Args extends unknown[]>(action: (...args: Args) => unknown, ms: number) {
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
 * Collects the changes to something that can be ordered, such as a cart. Code that places an order first awaits
 * `finish`, which sends everything that `useDebouncedAction` still holds back, and waits for all answers. So the order
 * is what the screen shows.
 */
export function createPendingChanges() {
  const underWay = new Set<Promise<void>>()
  return {
    /** Resolves when the change is done. The change must not reject. */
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
