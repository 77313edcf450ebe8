/*
 * Draws a single shape of a skeleton, 14 high by default. `style` comes last, so it wins over the
 * size and the rounding.
 */
import {View} from 'react-native'
import type {DimensionValue, StyleProp, ViewStyle} from 'react-native'
import {styles} from './style'

interface Props {
  width?: DimensionValue
  height?: DimensionValue
  round?: boolean
  style?: StyleProp<ViewStyle>
}

export const SkeletonBlock = ({width, height = 14, round, style}: Props) => (
  <View style={[styles.block, {width, height}, round && styles.round, style]} />
)
