/*
 * Draws the banner that invites the buyer to complete the profile for a reward. While the campaign
 * is pending, a placeholder with the same style holds its room, so the rows below don't jump when
 * the banner comes. The words follow the user in the common data, and change once a save has
 * completed the profile.
 */
import {View} from 'react-native'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {themes} from '@/constants/themes'
import {NativeLinearGradient} from '@/kit/gradient'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {isComplete} from './profile'
import {styles} from './style'

const LEFT = {x: 0, y: 0}
/**
 * Ends at 60% of the height on the right edge, which makes the gradient slant.
 */
const RIGHT = {x: 1, y: 0.6}

export function RewardBanner({isPending}: {isPending: boolean}) {
  // Stands before the early return, because React needs the same hooks in each render.
  const {user} = useCommonData()
  if (isPending) {
    return (
      <Skeleton fits>
        <SkeletonBlock style={styles.banner} />
      </Skeleton>
    )
  }
  return (
    <NativeLinearGradient
      colors={[themes.$linearStart, themes.$primaryFill]}
      locations={themes.$linearLocations}
      start={LEFT}
      end={RIGHT}
      style={styles.banner}
    >
      <View style={styles.largeDisc} />
      <View style={styles.disc}>
        <KitIcon svg={false} name="gift" size={44} color={themes.$white} />
      </View>
      <View style={styles.words}>
        <Text role="heading" style={styles.title}>
          {t(isComplete(user) ? 'user.profileReward.complete' : 'user.profileReward.title')}
        </Text>
        {!isComplete(user) && <Text style={styles.hint}>{t('user.profileReward.hint')}</Text>}
      </View>
    </NativeLinearGradient>
  )
}
