import type {FrontItem} from '@/api/item/search'
import {DISTRIBUTION_REWARD} from '@/constants/distribution'
import {t} from '@/services/intl'
import {needsPrescription} from '@/utils/medicine'
import {formatPrice} from '@/utils/price'

/** The distributor's earnings for a sale of the item, as a text. It is empty if they earn nothing. */
export function rewardOf(item: Partial<FrontItem>, isStaff: boolean) {
  const distributionReward = cut((isStaff ? item.employeeReward : item.distributionReward) || 0)
  const {distributionRewardType: type} = item
  if (type === DISTRIBUTION_REWARD.coupon) return t('distribution.common.coupon')
  if (type === DISTRIBUTION_REWARD.integral) return t('distribution.common.integral', {distributionReward})
  if (type === DISTRIBUTION_REWARD.cash) return formatPrice({price: distributionReward})
  return ''
}

/** Cuts an amount to two decimals. Rounding could promise people more than they get. */
function cut(amount: number) {
  if (!amount) return '0'
  const [whole, decimals = ''] = String(amount).split('.')
  return `${whole}.${decimals.slice(0, 2).padEnd(2, '0')}`
}

/**
 * The price that is named when an item is shared. `originalPrc` is set only if the price was lowered, and never for a
 * prescription medicine.
 */
export function offerOf({lowPrc, salePrc, discountPrice, medicineType}: Partial<FrontItem>) {
  const price = lowPrc || salePrc
  if (discountPrice == null || !price || discountPrice >= price) return {price}
  return {price: discountPrice, ...(!needsPrescription(medicineType) && {originalPrc: price})}
}
