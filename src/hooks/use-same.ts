import {useEffect, useRef} from 'react'
import {replaceEqualDeep} from '@tanstack/react-query'

/**
 * Returns `value`, but keeps the objects of the last draw wherever they are equal. So memoised components aren't drawn
 * again.
 */
export function useSame<Value>(value: Value) {
  const last = useRef(value)
  const same = replaceEqualDeep(last.current, value)
  useEffect(() => void (last.current = same))
  return same
}
