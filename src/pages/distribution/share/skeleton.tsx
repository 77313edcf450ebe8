/*
 * Holds the place of the share page's content while it loads. It borrows the styles and
 * `usePosterSize` from the real section, so both keep the same measures.
 */
import {View} from 'react-native'
import {Section} from '@/components/common/section'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {usePosterSize} from './poster-size'
import {styles} from './style'

/**
 * The small blocks are 64 wide because a thumbnail is a picture of 60 with a border of 2 on either
 * side.
 */
export const MaterialSkeleton = () => (
  <Skeleton>
    <Section>
      <SkeletonBlock width="40%" height={22} />
      <View style={styles.stage}>
        <View style={usePosterSize()} />
      </View>
      <View style={styles.buttons}>
        <SkeletonBlock round height={36} style={styles.button} />
        <SkeletonBlock round height={36} style={styles.button} />
      </View>
      <View style={styles.strip}>
        <SkeletonBlock width={64} height={64} />
        <SkeletonBlock width={64} height={64} />
      </View>
    </Section>
    <Section>
      <SkeletonBlock width="28%" height={22} />
    </Section>
  </Skeleton>
)
