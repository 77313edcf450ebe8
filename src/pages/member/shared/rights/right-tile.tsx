/*
 * Provides the tile for one member right, a golden disc above a name, and the placeholder for a
 * row of such tiles.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {NativeLinearGradient} from '@/kit/gradient'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  name: string
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

/**
 * The gradient's two colours, from light to dark.
 */
const GOLD = ['#FBEFCF', '#EBCB8B'] as const

/**
 * The name keeps to one line, so that all tiles are equally high.
 */
export const RightTile = ({name, style, onPress}: Props) => (
  <Touchable style={[styles.tile, style]} onPress={onPress}>
    <NativeLinearGradient colors={GOLD} style={styles.disc}>
      <Icon type="member" size={24} color="#7A5312" />
    </NativeLinearGradient>
    <Text numberOfLines={1} style={styles.tileText}>
      {name}
    </Text>
  </Touchable>
)

/**
 * An element, not a component: use it as a value. Its circles are as large as the tile's disc.
 */
export const rightsSkeleton = (
  <Skeleton fits style={styles.skeleton}>
    {[1, 2, 3, 4].map((key) => (
      <SkeletonBlock key={key} round width={48} height={48} />
    ))}
  </Skeleton>
)
