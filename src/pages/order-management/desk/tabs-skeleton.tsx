/*
 * Holds the place of the two rows of tabs and the cards below while the counts load.
 */
import {View} from 'react-native'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {styles} from './style'

export const TabsSkeleton = () => (
  <>
    <View style={styles.tabsSkeleton}>
      <SkeletonBlock height={30} />
      <SkeletonBlock height={20} />
    </View>
    <Skeleton kind="cards" />
  </>
)
