import {useCallback, useInsertionEffect, useRef} from 'react'

/**
 * Returns the same function on every draw. It always calls the latest `fn`. For a function that only an effect calls,
 * take React's `useEffectEvent`.
 */
export function usePersistFn<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const latest = useRef(fn)
  useInsertionEffect(() => {
    latest.current = fn
  })
  return useCallback((...args: Args) => latest.current(...args), [])
}
