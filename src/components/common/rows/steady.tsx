import {createContext, use, useEffect, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {ViewProps} from 'react-native'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {useCountChanges} from '@/hooks/use-tell-change'
import {GLANCE_MS} from '@/kit/use-settled'

/** The place from which on the rows have just moved, or Infinity. */
const MovedContext = createContext(Infinity)

function useMovedFrom(targets: readonly string[]) {
  const [list, setList] = useState({targets, movedFrom: Infinity})
  if (!isEqual(targets, list.targets)) {
    const place = targets.findIndex((target, index) => index < list.targets.length && target !== list.targets[index])
    setList({targets, movedFrom: place < 0 ? list.movedFrom : Math.min(place, list.movedFrom)})
  }
  useCountChanges(list.targets.length > 0 && list.targets)
  useEffect(() => {
    if (list.movedFrom === Infinity) return
    const timer = setTimeout(() => setList({...list, movedFrom: Infinity}), GLANCE_MS)
    return () => clearTimeout(timer)
  }, [list])
  return list.movedFrom
}

/**
 * Keeps presses off the `SteadyRow`s that have just moved, because people have aimed at the row that was there before.
 * `targets` name what the presses in each row act on, in the order of the rows. For records, `targetOf` gives the names.
 * Neither the list nor the content of its rows is redrawn for this.
 */
export const Steady = ({targets, children}: PropsWithChildren<{targets: readonly string[]}>) => (
  <MovedContext value={useMovedFrom(targets)}>{children}</MovedContext>
)

/** The view around a row. `index` is the place of its target, or of the last one if the row has several. */
export function SteadyRow({index, ...props}: ViewProps & {index: number}) {
  const hasMoved = index >= use(MovedContext)
  // Without `collapsable`, phones would build the row's views anew each time.
  return <View {...props} collapsable={false} {...(hasMoved && {pointerEvents: 'none'})} />
}
