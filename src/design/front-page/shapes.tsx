/*
 * Draws the placeholder of the front page from plain blocks: one tall, one low, two rows of five
 * circles on a panel, and one large.
 */
import {View} from 'react-native'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {scaleSize} from '@/utils/scale'
import {styles} from './style'

const ROW = [1, 2, 3, 4, 5]

/**
 * Built once and placed twice in the grid, so both rows share this single element.
 */
const entrances = (
  <View style={styles.row}>
    {ROW.map((key) => (
      <SkeletonBlock key={key} round width={48} height={48} />
    ))}
  </View>
)

/** Grey shapes in place of the banner, the news and the entrances. */
export const Shapes = () => (
  <Skeleton style={styles.page}>
    <SkeletonBlock height={scaleSize(136)} style={styles.block} />
    <SkeletonBlock height={40} style={styles.block} />
    <View style={styles.grid}>
      {entrances}
      {entrances}
    </View>
    <SkeletonBlock height={220} style={styles.block} />
  </Skeleton>
)
