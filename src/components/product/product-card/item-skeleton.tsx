import {View} from 'react-native'
import {SkeletonBlock} from '@/components/common/skeleton'
import type {CardProps} from '.'
import {cardStyle, skeletonStyle, smallStyle} from './style'

interface Props extends Pick<CardProps, 'wrapStyle' | 'imageStyle'> {
  /** "2" has the size of a `ProductCard`, "3" that of an `ItemSmall`. */
  itemInLine?: '2' | '3'
}

/** A grey card for a product that is loading. With the same styles it is as large as the real card. */
export function ItemSkeleton({itemInLine = '3', wrapStyle, imageStyle}: Props) {
  const isSmall = itemInLine !== '2'
  const styles = isSmall ? smallStyle : cardStyle
  return (
    <View style={[styles.card, wrapStyle]}>
      <View style={[skeletonStyle.picture, imageStyle ? [styles.picture, imageStyle] : cardStyle.square]} />
      <View style={styles.bottom}>
        <View style={isSmall ? skeletonStyle.smallTitle : cardStyle.threeLines}>
          <SkeletonBlock height={16} />
        </View>
        <SkeletonBlock width="40%" height={18} style={skeletonStyle.price} />
      </View>
    </View>
  )
}
