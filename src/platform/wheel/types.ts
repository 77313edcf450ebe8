import type {ScrollViewProps, ViewStyle} from 'react-native'

/** What makes a scrolling column come to rest on a row, and never between two. */
export interface Snapping {
  column: Pick<ScrollViewProps, 'snapToInterval' | 'decelerationRate' | 'style'>
  row: ViewStyle
}

export type SnapTo = (rowHeight: number) => Snapping
