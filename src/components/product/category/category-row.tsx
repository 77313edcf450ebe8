/*
 * Fits the general horizontal product card into a narrow column by overriding its styles, and
 * offers grey rows with the same padding and picture size for loading. Because of `memo`, a
 * changed product must come as a new object to be drawn again.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {range} from 'es-toolkit/math/range'
import type {FrontItem} from '@/api/item/search'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {ProductHorizontal} from '@/components/product/product-horizontal'
import {rowStyle as styles} from './style'

/** A product card for the narrow space beside the categories. */
export const CategoryRow = memo(function CategoryRow({item}: {item: FrontItem}) {
  return (
    <ProductHorizontal
      item={item}
      isShowTag={false}
      wrapStyle={styles.row}
      imageStyle={styles.picture}
      rightWrapStyle={styles.words}
      topWrapStyle={styles.names}
    />
  )
})

/**
 * With a picture of 88, each row is at least 112 high, so seven cover at least 784.
 */
export const CategoryRowsSkeleton = () => (
  <Skeleton>
    {range(7).map((row) => (
      <View key={row} style={[styles.row, styles.greyRow]}>
        <SkeletonBlock style={styles.picture} />
        <View style={styles.greyWords}>
          <SkeletonBlock />
          <SkeletonBlock width="56%" />
          <SkeletonBlock width="36%" height={18} style={styles.greyPrice} />
        </View>
      </View>
    ))}
  </Skeleton>
)
