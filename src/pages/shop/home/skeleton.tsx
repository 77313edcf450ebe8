/*
 * Draws grey blocks in place of the store while it loads: a white head with a logo, two names and
 * two bars, then two large blocks as the content.
 */
import {View} from 'react-native'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {createStyle} from '@/utils/style'

/**
 * The page has no padding of its own, so the white head reaches the edges. Head and body each add
 * their own 12 points.
 */
const styles = createStyle({
  page: {padding: 0},
  head: {gap: 12, padding: 12, paddingTop: 4, backgroundColor: '$white'},
  sign: {flexDirection: 'row', alignItems: 'center', gap: 10},
  names: {flex: 1, gap: 8},
  body: {gap: 12, padding: 12},
})

export const StoreSkeleton = () => (
  <Skeleton style={styles.page}>
    <View style={styles.head}>
      <View style={styles.sign}>
        <SkeletonBlock width={44} height={44} />
        <View style={styles.names}>
          <SkeletonBlock width="70%" />
          <SkeletonBlock width="40%" />
        </View>
      </View>
      <SkeletonBlock height={20} />
      <SkeletonBlock height={36} />
    </View>
    <View style={styles.body}>
      <SkeletonBlock height={140} />
      <SkeletonBlock height={180} />
    </View>
  </Skeleton>
)
