import {useCallback, useInsertionEffect, useRef} from 'react'

/** Returns the same function on every draw. It always calls the latest `fn`. */
export function usePersistFn<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const latest = useRef(fn)
  useInsertionEffect(() => {
    latest.current = fn
  })
  return useCallback((...args: Args) => latest.current(...args), [])
}
