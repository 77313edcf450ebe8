import {useEffect, useRef} from 'react'
import {replaceEqualDeep} from '@tanstack/react-query'

/** Returns the value with the last one's objects wherever they are equal, so memoised components aren't drawn again. */
export function useSame<Value>(value: Value) {
  const last = useRef(value)
  const same = replaceEqualDeep(last.current, value)
  useEffect(() => void (last.current = same))
  return same
}
