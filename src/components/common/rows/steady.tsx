import {createContext, use} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import type {ViewProps} from 'react-native'
import {useMovedFrom} from '@/hooks/use-moved-from'

const MovedContext = createContext(Infinity)

/**
 * Keeps presses off the `SteadyRow`s that have just moved. `targets` are those of `targetOf`. Neither the list nor the
 * content of its rows is redrawn for this.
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
