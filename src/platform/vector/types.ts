import type {ViewStyle} from 'react-native'

export interface VectorProps {
  viewBox: string
  paths: {d: string; fill?: string | undefined}[]
  /** Must contain the width and the height. */
  style: ViewStyle
  testID?: string | undefined
}
