import {useCallback, useInsertionEffect, useRef} from 'react'

/** The same function on every draw, which does what the latest one given does. */
export function usePersistFn<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const latest = useRef(fn)
  useInsertionEffect(() => {
    latest.current = fn
  })
  return useCallback((...args: Args) => latest.current(...args), [])
}
