import {use, useEffect, useRef} from 'react'
import type {View} from 'react-native'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {SightContext} from './sight'
import type {Sight} from './sight'

/**
 * Calls `look` with the place of a view in the `Scroller` around it, whenever the page scrolls or the view may have moved.
 * The view takes `ref`. After a change of one's own, `measure` looks again.
 */
export function usePlace(look: (top: number, sight: Sight) => void) {
  const sight = use(SightContext)
  const ref = useRef<View>(null)
  const top = useRef<number>(undefined)

  const onScroll = usePersistFn(() => {
    if (sight && ref.current && top.current !== undefined) look(top.current, sight)
  })
  const measure = usePersistFn(() =>
    sight?.locate(ref.current, (found) => {
      top.current = found
      onScroll()
    }),
  )
  useEffect(() => sight?.watch({onScroll, onShift: measure}), [sight, onScroll, measure])

  return {ref, measure}
}
