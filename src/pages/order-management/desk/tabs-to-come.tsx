import {View} from 'react-native'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {styles} from './style'

/** Keeps the place of the tabs and their orders. */
export const TabsToCome = () => (
  <>
    <View style={styles.tabsToCome}>
      <SkeletonBlock height={30} />
      <SkeletonBlock height={20} />
    </View>
    <Skeleton kind="cards" />
  </>
)
