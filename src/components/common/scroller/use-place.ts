import {use, useEffect, useRef} from 'react'
import type {ViewInstance} from 'react-native'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {SightContext} from './sight'
import type {Sight} from './sight'

/**
 * Calls `look` with the position of a view in the `Scroller` around it, whenever the page scrolls or the view may have
 * moved. Give `ref` to the view. Call `measure` after changing something that the `Scroller` doesn't notice.
 */
export function usePlace(look: (top: number, sight: Sight) => void) {
  const sight = use(SightContext)
  const ref = useRef<ViewInstance>(null)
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
