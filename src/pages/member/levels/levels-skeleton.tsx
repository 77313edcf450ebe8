import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {NightBand} from '@/pages/member/shared/rights/night-page'
import {styles} from './style'

export const LevelsSkeleton = () => (
  <Skeleton style={styles.skeleton}>
    <NightBand>
      <SkeletonBlock style={styles.cardSkeleton} />
    </NightBand>
    <SkeletonBlock height={140} style={styles.sectionSkeleton} />
    <SkeletonBlock height={90} style={styles.sectionSkeleton} />
  </Skeleton>
)
