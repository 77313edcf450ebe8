/*
 * Draws the caption of the expected reward and, in the same line of text, the reward itself. The
 * reward type decides whether that is a Money element, the word for a coupon or a number of
 * points.
 */
import type {DistributionOrder} from '@/api/distribute/income'
import {Money} from '@/components/common/money'
import {DISTRIBUTION_REWARD} from '@/constants/distribution'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

export const Reward = ({order}: {order: DistributionOrder}) => (
  <Text style={styles.reward}>
    {t('distribution.order.expectedReward')}
    {drawAmount(order)}
  </Text>
)

/**
 * A missing reward counts as 0 for cash and points, and a coupon ignores it. A type that is none
 * of the three gives false, which React draws as nothing, so the caption stands alone.
 */
function drawAmount({rewardType, reward}: DistributionOrder) {
  const {cash, coupon, integral} = DISTRIBUTION_REWARD
  if (rewardType === cash) return <Money amount={reward ?? 0} sideSize={16} color={themes.$colorTextRed} />
  if (rewardType === coupon) return t('distribution.order.coupon')
  return rewardType === integral && t('distribution.common.integral', {distributionReward: reward ?? 0})
}
