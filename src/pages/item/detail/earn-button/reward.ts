/*
 * Turns an item's reward into text: a price, the word for a coupon, or a number of points.
 */
import {DISTRIBUTION_REWARD} from '@/constants/distribution'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import type {ItemStaticData} from '../data/records'

type Rewarded = Pick<ItemStaticData, 'distributionReward' | 'distributionRewardType' | 'employeeReward'>

/** The distributor's reward when somebody buys the item. The merchant's own staff have another reward. */
export function rewardOf({distributionReward, distributionRewardType, employeeReward}: Rewarded, isStaff: boolean) {
  // Staff without a reward of their own get 0 and don't fall back to the distributor's. With 30
  // and 45 points, staff read 45.
  const amount = isStaff ? (employeeReward ?? 0) : distributionReward
  if (distributionRewardType === DISTRIBUTION_REWARD.cash) return formatPrice({price: amount})
  if (distributionRewardType === DISTRIBUTION_REWARD.coupon) return t('user.userCenter.coupon')
  if (distributionRewardType === DISTRIBUTION_REWARD.integral) {
    return t('itemDetail.distribution.order.point', {v: amount ?? 0})
  }
  // A missing or unknown type gives no text.
  return ''
}
