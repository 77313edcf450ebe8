import type {ReactNode} from 'react'
import {View} from 'react-native'
import {useMovedFrom} from '@/hooks/use-moved-from'

interface Props<Row> {
  rows: readonly Row[]
  /** Draws a row. This is a plain function and not a component, so it must not call hooks. */
  children: (row: Row, index: number) => ReactNode
}

/**
 * Draws the rows of a short list that comes in one answer, such as the cards in `Sections`. Like those of a
 * `PagedList`, rows that have just moved take no press.
 */
export function Rows<Row extends {id: string | number}>({rows, children}: Props<Row>) {
  const movedFrom = useMovedFrom(rows.map(({id}) => id))
  return rows.map((row, index) => (
    <View key={row.id} collapsable={false} pointerEvents={index >= movedFrom ? 'none' : undefined}>
      {children(row, index)}
    </View>
  ))
}
