import {useEffect, useState} from 'react'
import {debounce} from 'es-toolkit/function/debounce'
import {sendWith} from '@/api/request'
import type {RequestOptions} from '@/api/types'
import {NavigationService} from '@/services/navigation'
import {findMode} from '@/services/shopping-mode'
import {usePersistFn} from './use-persist-fn'

const waiting = new Set<() => void>()
const runWaiting = () => waiting.forEach((run) => run())

/** The options of a request that belongs to the page and the shopping mode in front now, whenever it is sent. */
const asOfNow = (): RequestOptions => ({
  sentFrom: NavigationService.getPage()?.key,
  situation: {route: NavigationService.getCurrentNav(), ...findMode()},
})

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
    const hold = debounce((options: RequestOptions, args: Args) => sendWith(options, () => run(...args)), ms)
    return Object.assign((...args: Args) => hold(asOfNow(), args), {flush: hold.flush})
  })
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
