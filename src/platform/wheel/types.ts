import type {ScrollViewProps, ViewStyle} from 'react-native'

/** Makes a scrolling column stop on a row, never between two. */
interface Snapping {
  column: Pick<ScrollViewProps, 'snapToInterval' | 'decelerationRate' | 'style'>
  row: ViewStyle
}

export type SnapTo = (rowHeight: number) => Snapping
