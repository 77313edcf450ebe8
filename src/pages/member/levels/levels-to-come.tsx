/*
 * Draws a placeholder with a card on the night band and two blocks of 140 and 90 below it.
 */
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {NightBand} from '@/pages/member/shared/rights/night-page'
import {styles} from './style'

export const LevelsToCome = () => (
  <Skeleton style={styles.toCome}>
    <NightBand>
      <SkeletonBlock style={styles.cardToCome} />
    </NightBand>
    <SkeletonBlock height={140} style={styles.sectionToCome} />
    <SkeletonBlock height={90} style={styles.sectionToCome} />
  </Skeleton>
)
