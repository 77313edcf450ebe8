/*
 * Draws placeholder blocks for cards that are still loading, two unless the caller asks for
 * another count.
 */
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {styles} from './style'

export const CardsToCome = ({count = 2}: {count?: number}) => (
  <Skeleton fits style={styles.toCome}>
    {Array.from({length: count}, (_, index) => (
      <SkeletonBlock key={index} style={styles.cardToCome} />
    ))}
  </Skeleton>
)
