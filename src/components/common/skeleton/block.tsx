import {View} from 'react-native'
import type {DimensionValue, StyleProp, ViewStyle} from 'react-native'
import {styles} from './style'

interface Props {
  /** As wide as its room unless given. */
  width?: DimensionValue
  /** A line of text unless given. */
  height?: DimensionValue
  /** A disc, or a capsule. */
  round?: boolean
  style?: StyleProp<ViewStyle>
}

/** One grey shape. */
export const SkeletonBlock = ({width, height = 14, round, style}: Props) => (
  <View style={[styles.block, {width, height}, round && styles.round, style]} />
)
