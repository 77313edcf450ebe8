import {useEffect, useState} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {GLANCE_MS} from '@/kit/use-settled'
import {useCountChanges} from './use-tell-change'

/**
 * The place from which on the rows of a list have just moved, or Infinity. These rows must take no press for a moment:
 * the person has aimed at the row that was there before. `keys` are those of all rows, in their order.
 */
export function useMovedFrom(keys: readonly unknown[]) {
  const [list, setList] = useState({keys, movedFrom: Infinity})
  if (!isEqual(keys, list.keys)) {
    const place = keys.findIndex((key, index) => index < list.keys.length && key !== list.keys[index])
    setList({keys, movedFrom: place < 0 ? list.movedFrom : Math.min(place, list.movedFrom)})
  }
  useCountChanges(list.keys.length > 0 && list.keys)
  useEffect(() => {
    if (list.movedFrom === Infinity) return
    const timer = setTimeout(() => setList({...list, movedFrom: Infinity}), GLANCE_MS)
    return () => clearTimeout(timer)
  }, [list])
  return list.movedFrom
}
