/*
 * Draws ten placeholder comments.
 */
import {View} from 'react-native'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {styles} from './style'

/**
 * Borrows the styles and the avatar size of real comments, so that the rows keep their places when
 * those arrive.
 */
export const CommentSkeleton = () => (
  <Skeleton style={styles.skeleton}>
    {Array.from({length: 10}, (_, index) => (
      <View key={index} style={[styles.face, styles.first]}>
        <SkeletonBlock round width={36} height={36} />
        <View style={styles.words}>
          <SkeletonBlock width="24%" />
          <SkeletonBlock width="80%" />
        </View>
      </View>
    ))}
  </Skeleton>
)
