import type {ViewStyle} from 'react-native'

export interface VectorProps {
  viewBox: string
  /** Later paths are drawn over earlier ones. A path without a fill is black. */
  paths: {d: string; fill?: string | undefined}[]
  /** Must contain the width and the height. */
  style: ViewStyle
  testID?: string | undefined
}
