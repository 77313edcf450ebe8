import {useEffect, useRef} from 'react'
import {replaceEqualDeep} from '@tanstack/react-query'

/** The value, in which all that equals the last one is the very same again: so what is memoised isn't drawn anew. */
export function useSame<Value>(value: Value) {
  const last = useRef(value)
  const same = replaceEqualDeep(last.current, value)
  useEffect(() => void (last.current = same))
  return same
}
