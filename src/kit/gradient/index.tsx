import type {PropsWithChildren} from 'react'
import type {StyleProp, ViewProps, ViewStyle} from 'react-native'
import {LinearGradient} from 'expo-linear-gradient'

interface Point {
  x: number
  y: number
}

type GradientProps = PropsWithChildren<{
  colors: readonly [string, string, ...string[]]
  /** As a share of the box: {x: 0, y: 0} is the upper left corner. */
  start?: Point
  end?: Point
  /** From 0 to 1, one for each colour. Without this the colours are spread evenly. */
  locations?: readonly number[]
  onLayout?: ViewProps['onLayout']
  style?: StyleProp<ViewStyle>
}>

const TOP = {x: 0.5, y: 0}
const BOTTOM = {x: 0.5, y: 1}

export function NativeLinearGradient({start = TOP, end = BOTTOM, locations = [], ...props}: GradientProps) {
  const stops = locations.length ? (locations as [number, number]) : undefined
  return <LinearGradient testID="linear-gradient" {...props} {...{start, end}} locations={stops} />
}
