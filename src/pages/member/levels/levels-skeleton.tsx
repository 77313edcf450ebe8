/*
 * Draws a placeholder for the levels page while the levels load: a card on the dark band and two
 * sections below it.
 */
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {DarkBand} from '@/pages/member/shared/rights/dark-page'
import {styles} from './style'

export const LevelsSkeleton = () => (
  <Skeleton style={styles.skeleton}>
    <DarkBand>
      <SkeletonBlock style={styles.cardSkeleton} />
    </DarkBand>
    <SkeletonBlock height={140} style={styles.sectionSkeleton} />
    <SkeletonBlock height={90} style={styles.sectionSkeleton} />
  </Skeleton>
)
