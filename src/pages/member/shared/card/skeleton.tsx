/*
 * Holds the place of a list of cards while it loads, with two blocks unless count says otherwise.
 */
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {styles} from './style'

export const CardsSkeleton = ({count = 2}: {count?: number}) => (
  <Skeleton fits style={styles.skeleton}>
    {Array.from({length: count}, (_, index) => (
      <SkeletonBlock key={index} style={styles.cardSkeleton} />
    ))}
  </Skeleton>
)
