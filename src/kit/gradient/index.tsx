import type {PropsWithChildren} from 'react'
import type {StyleProp, ViewProps, ViewStyle} from 'react-native'
import {LinearGradient} from 'expo-linear-gradient'

interface Point {
  x: number
  y: number
}

type GradientProps = PropsWithChildren<{
  colors: readonly [string, string, ...string[]]
  /** The place of the first colour, as a share of the box: {x: 0, y: 0} is the upper left corner. */
  start?: Point
  end?: Point
  /** The place of each colour, from 0 to 1. Without this the colours are spread evenly. */
  locations?: readonly number[]
  onLayout?: ViewProps['onLayout']
  style?: StyleProp<ViewStyle>
}>

const TOP = {x: 0.5, y: 0}
const BOTTOM = {x: 0.5, y: 1}

/** A background of colours that run into each other, from top to bottom by default. */
export function NativeLinearGradient({start = TOP, end = BOTTOM, locations = [], ...props}: GradientProps) {
  const stops = locations.length ? (locations as [number, number]) : undefined
  return <LinearGradient testID="linear-gradient" {...props} {...{start, end}} locations={stops} />
}
