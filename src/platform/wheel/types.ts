import type {ScrollViewProps, ViewProps, ViewStyle} from 'react-native'

/** Makes a scrolling column stop on a row, never between two. */
interface Snapping {
  column: Pick<ScrollViewProps, 'snapToInterval' | 'decelerationRate' | 'style'>
  row: ViewStyle
}

export type SnapTo = (rowHeight: number) => Snapping

interface Wheel {
  name: string | undefined
  rows: readonly {label: string}[]
  row: number
  /** Turns the wheel by one row, forward or back. */
  turnBy: (rows: 1 | -1) => void
}

/** Lets screen readers tell and change what a wheel shows. The props are for the column and for the view around it. */
export type ForScreenReaders = (wheel: Wheel) => {around: ViewProps; column: Partial<ScrollViewProps>}
