import type {ViewStyle} from 'react-native'

export interface VectorProps {
  viewBox: string
  /** Later ones lie over earlier ones. A path without a fill is black. */
  paths: {d: string; fill?: string | undefined}[]
  /** Gives the width and the height too. */
  style: ViewStyle
  testID?: string | undefined
}
