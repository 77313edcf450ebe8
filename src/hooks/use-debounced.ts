import {useEffect, useState} from 'react'

/** Follows `value` once that has stayed the same for `ms` milliseconds. The first value counts at once. */
export function useDebounced<Value>(value: Value, ms: number) {
  const [settled, setSettled] = useState(value)
  if (settled === undefined && value !== undefined) setSettled(value)
  useEffect(() => {
    const timer = setTimeout(setSettled, ms, value)
    return () => clearTimeout(timer)
  }, [value, ms])
  return settled
}
